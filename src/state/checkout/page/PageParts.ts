/** What a page of the web store goes without inside the app, as its screen's document names it. */
export type PageParts = {
  /** The ids of elements that are taken out. */
  elements?: string[];
  /** Classes, of each of which the first element is taken out. */
  classes?: string[];
};
