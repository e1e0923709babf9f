/** "$ 12.900" for an amount in cents. */
export const pesos = (cents: number): string => {
  const whole = String(Math.round(Math.abs(cents) / 100));
  return `${cents < 0 ? '-' : ''}$ ${whole.replace(/\B(?=(\d{3})+$)/g, '.')}`;
};
