import { formatNumber } from './formatNumber';

/** Pesos without cents. The sign and the amount stay on one line. */
export const formatPesos = (amount: number): string => `$\u00a0${formatNumber(amount, 0)}`;
