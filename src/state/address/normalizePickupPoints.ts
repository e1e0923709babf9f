/** The points themselves, out of what the platform tells of each. */
export const normalizePickupPoints = (list?: { pickupPoint?: unknown }[]) =>
  list?.map(({ pickupPoint }) => pickupPoint);
