export const cartPath = '/cart/customer';

/** What a screen reader says for the cart. */
export const cartName = (count: number) =>
  count === 0 ? 'Carrito vacío' : `Carrito, ${count} ${count === 1 ? 'unidad' : 'unidades'}`;
