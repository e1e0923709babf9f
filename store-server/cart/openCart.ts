import type { SalesChannel } from '../catalog/types';
import { newId } from './newId';
import type { Cart } from './types';

export const openCart = (salesChannel: SalesChannel): Cart => ({
  id: newId(),
  salesChannel,
  lines: [],
  addresses: [],
  note: '',
  customData: {},
});
