let rule = (path: string): string => path;

/** Has links open another path than they name, where that one can't be opened yet. */
export function leadLinks(by: typeof rule): void {
  rule = by;
}

export const placeOfLink = (path: string): string => rule(path);

let pageRule = (_url: string): string | undefined => undefined;

/** Has links that no route takes open the path that this gives for them, if any. */
export function leadPages(by: typeof pageRule): void {
  pageRule = by;
}

export const placeOfPage = (url: string): string | undefined => pageRule(url);
