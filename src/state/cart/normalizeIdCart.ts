/** A cart's id as its cookie and the address machine hold it, with "__ofid=" before it. */
export function normalizeIdCart(id: string): string {
  return id.includes('ofi') ? id : `__ofid=${id}`;
}
