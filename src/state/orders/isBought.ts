import type { OrderLine } from './OrderDocument';

/** Whether the customer has chosen this line themselves: bags and gifts are added by the store. */
export const isBought = ({ name, isGift }: Pick<OrderLine, 'name' | 'isGift'>): boolean =>
  !isGift && !name.toLowerCase().includes('bolsa compostable');
