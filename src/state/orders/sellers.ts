/** Whether one of the chain's own shops sells and delivers an order, and not a partner. */
export const isOfChain = (seller?: string | null): boolean =>
  !!seller?.toLowerCase().includes('norvantaswl');

/** The seller's id of the express store. */
export const expressSeller = 'norvantaswl1013vrumo';

/** Whether an order's customer can write to who puts it together. Nobody has time for that in the express store. */
export const hasPicker = (seller?: string | null): boolean =>
  isOfChain(seller) && seller !== expressSeller;
