/** A browser's lists scroll as its other pages do, and would take these for attributes. */
export const snapping = (_interval: number): object => ({});
