/** Where a picture lies for a caller who reaches this server at `origin`. */
export const pictureAddress = (name: string, origin: string): string =>
  `${origin}/_pictures/${encodeURIComponent(name)}.svg`;
