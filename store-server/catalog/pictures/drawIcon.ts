import { readFileSync } from 'node:fs';

import type { Box } from './shapes';
import { tint } from './tint';

let icons: Record<string, { body: string }> | undefined;

/** A drawing out of the icon set, as in "fish" or "fish#ff8a65", so large that it covers the box. */
export function drawIcon(motif: string, { x, y, width, height }: Box): string {
  // The set is large, so nobody waits for it who looks at no pictures.
  icons ??= JSON.parse(
    readFileSync(require.resolve('@iconify-json/fluent-emoji/icons.json'), 'utf8'),
  ).icons as Record<string, { body: string }>;

  const [name = '', colour] = motif.split('#');
  const icon = icons[name];
  if (!icon) throw new Error(`The icon set has no "${name}"`);
  return (
    `<svg x="${x}" y="${y}" width="${width}" height="${height}" viewBox="0 0 32 32" preserveAspectRatio="xMidYMid slice">` +
    `${colour ? tint(icon.body, `#${colour}`) : icon.body}</svg>`
  );
}
