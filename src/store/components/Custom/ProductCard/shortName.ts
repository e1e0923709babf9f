import { truncate } from '@/framework/utilities/truncate';

/** The size at the end of a product's name, such as "x 330 ml", "x libra" or "500 g". */
const sizeAtEnd = /\s(x\s?\S+|\d\S*)(\s\S{1,10})?$/i;

/** Cuts a name after so many characters, but keeps the size at its end. */
export function shortName(name = '', maxCharts = Infinity): string {
  if (name.length <= maxCharts) return name;
  const size = sizeAtEnd.exec(name)?.[0] ?? '';
  return truncate(name.slice(0, name.length - size.length), maxCharts) + size;
}
