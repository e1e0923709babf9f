let rule = (path: string): string | undefined => path;

/** Has links open another path than they name, or none, where that one can't be opened yet. */
export function leadLinks(by: typeof rule): void {
  rule = by;
}

export const placeOfLink = (path: string): string | undefined => rule(path);

let pageRule = (_url: string): string | undefined => undefined;

/** Has links that no route takes open the path that this gives for them, if any. */
export function leadPages(by: typeof pageRule): void {
  pageRule = by;
}

export const placeOfPage = (url: string): string | undefined => pageRule(url);
