import type { CartItem } from '@/state/cart/types';

import type { CardModeProps } from './types';

export function CartMode(_: Omit<CardModeProps<CartItem>, 'image' | 'onOpen'>) {
  return null;
}
