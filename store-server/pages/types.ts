/** A page's text, and by which classes apps know the parts that they hide or keep. */
export interface PageText {
  title: string;
  titleClass?: string;
  /** The text: under each heading a paragraph, or a list. */
  sections: Record<string, string | string[]>;
  textClass?: string;
  /** Whether the headings are questions that open their answers. */
  asks?: boolean;
  /** What this page alone has above its text, by its class. */
  extras?: Record<string, string>;
}

/** Pages by their paths. */
export type Pages = Record<`/${string}`, PageText>;
