/** A side of a picture as content gives it: in points. What is no size, such as "full", is nine tenths of the whole. */
export const sideOf = (side: unknown, whole: number): number =>
  Number(side) > 0 ? Number(side) : whole * 0.9;
