import type { OrderLine } from './OrderDocument';

/** Whether the customer has chosen this line. Bags come with every order, and gifts with what they are given for. */
export const isBought = ({ name, isGift }: Pick<OrderLine, 'name' | 'isGift'>): boolean =>
  !isGift && !name.toLowerCase().includes('bolsa compostable');
