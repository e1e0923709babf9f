import type { SettingsStoreContext, StoreSetting } from '../../store/types';
import type { CartProduct } from '../types';

export interface UnitCheck {
  canAdd: boolean;
  totalAfterAdd: number;
  globalLimit: number;
}

/** Whether the store where the customer shops takes a cart of these lines. */
export function checkUnits(lines: CartProduct[], { settings }: SettingsStoreContext): UnitCheck {
  const globalLimit = unitLimit(settings.find(({ active }) => active));
  const totalAfterAdd = lines.reduce((total, { quantity = 0 }) => total + quantity, 0);
  return { canAdd: totalAfterAdd <= globalLimit, totalAfterAdd, globalLimit };
}

function unitLimit(store?: StoreSetting): number {
  if (store?.name === 'norvanta') return Infinity;
  return store?.name === 'vrumo' ? (store.limitProducts ?? Infinity) : 0;
}
