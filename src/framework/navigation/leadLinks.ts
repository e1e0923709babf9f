let rule = (path: string): string => path;

/** Has links open another path than they name, where that one can't be opened yet. */
export function leadLinks(by: typeof rule): void {
  rule = by;
}

export const placeOfLink = (path: string): string => rule(path);
