/** Pesos without cents, in groups of three: phones differ in how they write them. */
export const formatPesos = (amount: number): string =>
  `$ ${Math.round(amount)
    .toString()
    .replace(/\B(?=(\d{3})+$)/g, '.')}`;
