import { truncate } from '@/framework/utilities/truncate';

/** How names tell what customers choose by: "x 330 ml", "x libra", "500 g". */
const sizeAtEnd = /\s(x\s?\S+|\d\S*)(\s\S{1,10})?$/i;

/** A name of which that many characters are shown, and the size that it ends with. */
export function shortName(name = '', maxCharts = Infinity): string {
  if (name.length <= maxCharts) return name;
  const size = sizeAtEnd.exec(name)?.[0] ?? '';
  return truncate(name.slice(0, name.length - size.length), maxCharts) + size;
}
