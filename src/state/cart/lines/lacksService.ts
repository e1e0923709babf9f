import type { CartItem } from '../types';

/** Whether the platform has a line without the service that the customer sees with it. */
export function lacksService(platform: CartItem[], seen: CartItem[]): boolean {
  const services = new Map(
    platform.map(({ uniqueId, selectedOffering }) => [uniqueId, selectedOffering?.id]),
  );
  return seen.some(
    ({ uniqueId, selectedOffering }) =>
      selectedOffering && services.has(uniqueId) && services.get(uniqueId) !== selectedOffering.id,
  );
}
