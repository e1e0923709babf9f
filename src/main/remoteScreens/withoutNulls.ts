/**
 * A part of a document without the fields and entries that are null. Two of these say something and stay: that there are
 * no stories, and that a place of a carousel is empty.
 *
 * It is called for records and lists alone, since a document has thousands of texts and numbers.
 */
export function withoutNulls(part: any, name?: string): any {
  if (Array.isArray(part)) {
    const entries = [];
    for (const entry of part) {
      if (entry === null && name !== 'data') continue;
      entries.push(typeof entry === 'object' && entry ? withoutNulls(entry) : entry);
    }
    return entries;
  }
  const fields: Record<string, unknown> = {};
  for (const field in part) {
    const content = part[field];
    if (content === null && field !== 'storylyId') continue;
    fields[field] = typeof content === 'object' && content ? withoutNulls(content, field) : content;
  }
  return fields;
}
