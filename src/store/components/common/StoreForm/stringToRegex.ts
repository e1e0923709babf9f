/** The expression that a text such as "/^\d+$/i" writes. Throws when it writes none. */
export function stringToRegex(text: string): RegExp {
  const end = text.lastIndexOf('/');
  if (end < 1 || !text.startsWith('/')) throw new Error(`${text} lacks the slashes of a pattern`);
  return new RegExp(text.slice(1, end), text.slice(end + 1));
}
