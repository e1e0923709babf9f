import { storageHelper } from '@/framework/storage/storageHelper';
import { watchForSignOut } from '@/framework/storage/sessionCookies';
import { isRecord } from '@/framework/utilities/isRecord';

import type { NormalizedProduct } from '../catalog/types';
import { onSignOut } from '../session/onSignOut';
import type { Shopper } from './readShopper';

const record = 'recommended-products-storage';

/** What shelves have shown in this run of the app. */
const shown = new Map<string, NormalizedProduct[]>();
/** The shelves that have left something for the next run. */
const settled = new Set<string>();
onSignOut(() => {
  shown.clear();
  settled.clear();
  // A shelf may have stored something while the sign-out removed the other records.
  storageHelper.removeValue(record);
});

/** What a shelf of recommendations shows to this customer at this place. */
export function shelfMemory({ user, address }: Shopper, shelf: string) {
  const { postalCode, geoCoordinates } = address ?? {};
  const place = JSON.stringify([user?.email || user?.id, postalCode, geoCoordinates]);
  const key = place + shelf;
  const hasSignedOut = watchForSignOut();

  /** The stored ids by shelf. Empty if they are of another customer or place. */
  async function read(): Promise<Record<string, unknown>> {
    const stored = await storageHelper.getData(record);
    return stored?.place === place && isRecord(stored.shelves) ? stored.shelves : {};
  }

  return {
    /** What the shelf has shown in this run, if nobody has signed out since. */
    shown: shown.get(key),
    keep(products: NormalizedProduct[]): void {
      if (products.length > 0 && !hasSignedOut()) shown.set(key, products);
    },
    /** The products that an earlier run has left for this one. */
    async recall(): Promise<string[]> {
      const { [shelf]: ids } = await read();
      return Array.isArray(ids) ? ids.filter((id) => typeof id === 'string') : [];
    },
    /** Leaves products for the next run, once: a home can be drawn anew while it still loads. */
    async remember(ids: string[]): Promise<void> {
      if (ids.length === 0 || settled.has(key)) return;
      settled.add(key);
      const shelves = await read();
      if (hasSignedOut()) return;
      await storageHelper.storeData(record, { place, shelves: { ...shelves, [shelf]: ids } });
    },
  };
}
