/** A number as Colombians write it: dots in groups of three, a comma, and no more decimals than it needs. */
export function formatNumber(value: number, mostDecimals = 3): string {
  const [whole = '', decimals] = String(Number(value.toFixed(mostDecimals))).split('.');
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, '.');
  return decimals ? `${grouped},${decimals}` : grouped;
}
