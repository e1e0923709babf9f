/** A tab of what there is to know about the loyalty programme. */
export interface ProgrammeMenuItem {
  id: number;
  button: string;
  title: string;
  content?: string;
}

/** The sentences of a tab, each of which is a paragraph. An abbreviation such as "1.ª" divides none. */
export const diferentTexts = (item?: ProgrammeMenuItem): string[] | undefined =>
  item?.content
    ?.split(/\b\. /)
    .map((sentence) => sentence.trim())
    .filter((sentence) => sentence !== '')
    .map((sentence) => (sentence.endsWith('.') ? sentence : `${sentence}.`));
