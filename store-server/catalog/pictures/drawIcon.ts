import { findIcon } from './findIcon';
import type { Box } from './shapes';
import { tint } from './tint';

/** A drawing out of the icon set, as in "fish" or "fish#ff8a65", so large that it covers the box. */
export function drawIcon(motif: string, { x, y, width, height }: Box): string {
  const [name = '', colour] = motif.split('#');
  const icon = findIcon(name);
  return (
    `<svg x="${x}" y="${y}" width="${width}" height="${height}" viewBox="0 0 32 32" preserveAspectRatio="xMidYMid slice">` +
    `${colour ? tint(icon, `#${colour}`) : icon}</svg>`
  );
}
