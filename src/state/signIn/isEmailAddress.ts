const mailbox = '[\\w.-]+';
const host = '(?:[a-z\\d-]{2,}\\.)+[a-z]{2,}';
const numbers = '\\[\\d{1,3}(?:\\.\\d{1,3}){3}\\]';

/** The services behind the steps of a sign-in differ in what they take for an e-mail address. */
const rules = {
  /** The web store's: no sign but "_", "." and "-", and no label of one character. */
  webStore: new RegExp(`^${mailbox}@(?:${host}|${numbers})$`, 'i'),
  account: /^(?!.*\.\.)[a-z\d][a-z\d._%+-]*@[a-z\d.-]+\.[a-z]{2,}$/i,
  /** The loyalty programme's: its last part has four letters at the most. */
  loyalty: /^[a-z\d._%+-]+@[a-z\d.-]+\.[a-z]{2,4}$/i,
};

/**
 * What somebody has typed as accounts have it. Keyboards put a blank behind a word that they complete, and begin it with
 * a capital letter. A blank within a name stays, and is a mistake: it can stand for any sign.
 */
export const asEmailAddress = (typed: string): string =>
  typed
    .trim()
    .replace(/\s*@\s*/, '@')
    .toLowerCase();

export type EmailRule = keyof typeof rules;

export const isEmailAddress = (text: string, rule: EmailRule): boolean => rules[rule].test(text);
