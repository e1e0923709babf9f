/** Cuts a text that is longer than the limit, and says so with three dots. No emoji is cut in two. */
export function truncate<Text extends string | null | undefined>(text: Text, limit?: number) {
  return text && limit !== undefined && text.length > limit
    ? `${text.slice(0, limit).replace(/[\uD800-\uDBFF]$/, '')}...`
    : text;
}
