/** Whether the customer has chosen this line themselves: bags and gifts are added by the store. */
export const isBought = ({ name = '', isGift }: { name?: string; isGift?: boolean }): boolean =>
  !isGift && !name.toLowerCase().includes('bolsa compostable');
