/** What a screen reader says for the cart: the units as its badge shows them. */
export const cartName = (units: number | string) =>
  units === 0 ? 'Carrito vacío' : `Carrito, ${units} ${units === 1 ? 'unidad' : 'unidades'}`;
