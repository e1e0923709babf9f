/** An amount that a service tells as a number or as its text; nothing for anything else. */
export function amountOf(told: unknown): number | undefined {
  const amount = typeof told === 'string' && told.trim() ? Number(told) : told;
  return typeof amount === 'number' && Number.isFinite(amount) ? amount : undefined;
}
