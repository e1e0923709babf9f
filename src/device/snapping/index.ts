/** Has a list come to rest at multiples of `interval` points, as soon as it is let go. */
export const snapping = (interval: number): object => ({
  snapToInterval: interval,
  decelerationRate: 0,
});
