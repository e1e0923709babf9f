/** Cuts a text that is longer than the limit, and says so with three dots. */
export function truncate<Text extends string | null | undefined>(text: Text, limit?: number) {
  return text && limit !== undefined && text.length > limit ? `${text.slice(0, limit)}...` : text;
}
