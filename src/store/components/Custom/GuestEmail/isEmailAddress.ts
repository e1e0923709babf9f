const mailbox = '[\\w.-]+';
/** The web store takes no shorter labels. */
const host = '(?:[a-z\\d-]{2,}\\.)+[a-z]{2,}';
const numbers = '\\[\\d{1,3}(?:\\.\\d{1,3}){3}\\]';
const address = new RegExp(`^${mailbox}@(?:${host}|${numbers})$`, 'i');

export const isEmailAddress = (text: string): boolean => address.test(text);
