import { formatNumber } from './formatNumber';

/** Pesos without cents. The sign and the amount stay on one line. */
export const formatPesos = (amount: number): string =>
  formatNumber(amount, 0).replace(/^-?/, (minus) => `${minus}$\u00a0`);
