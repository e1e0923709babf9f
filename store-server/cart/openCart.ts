import { newId } from './newId';
import type { Cart } from './types';

export const openCart = (salesChannel: string): Cart => ({
  id: newId(),
  salesChannel,
  lines: [],
  addresses: [],
  note: '',
  customData: {},
});
