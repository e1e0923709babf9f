/** What a page of the web store goes without inside the app, as its screen's document names it. */
export type PageParts = {
  /** By their ids. */
  elements?: string[];
  /** Of each class the first. */
  classes?: string[];
};
