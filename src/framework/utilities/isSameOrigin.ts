/** Whether two URLs lead to the same server over the same protocol. */
export function isSameOrigin(url: string, other: string): boolean {
  return new URL(url).origin === new URL(other).origin;
}
