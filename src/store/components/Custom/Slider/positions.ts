/** The position that the strip turns to: a step may end between two banners, and after the last one comes the first. */
export function nextPosition(position: number, count: number, step?: number): number {
  // Newer content may have fewer banners than were passed.
  return position + 1 === count ? 0 : (position + (step || 1)) % count;
}

interface Strip {
  offset: number;
  width: number;
  bannerWidth: number;
  count: number;
}

/** The first banner that is seen whole, or that fills half of the strip. */
export function firstInView({ offset, width, bannerWidth, count }: Strip): number | undefined {
  // Phones round places to their own pixels.
  const tolerance = 1;
  for (let index = 0; index < count; index++) {
    const start = index * bannerWidth;
    const seen = Math.min(start + bannerWidth, offset + width) - Math.max(start, offset);
    if (seen + tolerance >= Math.min(bannerWidth, width / 2)) return index;
  }
  return undefined;
}
