import type { SettingsStoreContext } from '../../store/types';
import type { CartProduct } from '../types';
import { checkUnits, type UnitCheck } from './checkUnits';
import { readSettings } from './readSettings';

/** Whether the cart may hold these lines, by the given settings or the present ones. */
export const canAddItemsToCart = async (
  lines: CartProduct[],
  context?: SettingsStoreContext,
): Promise<UnitCheck> => checkUnits(lines, context ?? (await readSettings()));
