import { hash } from '../hash';
import { widthOf, write, writeWithin } from './lettering';
import type { Box } from './shapes';

const facts = ['Calorías', 'Grasa', 'Azúcares', 'Proteína', 'Sodio'];
const ink = '#1d1d1b';

/** The back of a package: what is in it, and the bars for the till. */
export function drawFacts(good: string, { x, y, width, height }: Box): string {
  const row = height / (facts.length + 3.5);
  const [left, right] = [x + 8, x + width - 8];
  const lines = facts.map((fact, index) => {
    const bottom = y + row * (index + 2.6);
    const amount = String(hash(good + fact) % 90);
    const style = { size: Math.min(row * 0.62, width / 9), weight: 'medium', ink } as const;
    return (
      write(fact, left, bottom, style) +
      write(amount, right - widthOf(amount, style.weight) * style.size, bottom, style) +
      `<path fill="#0003" d="M${left} ${bottom + row * 0.22}H${right}v1H${left}z"/>`
    );
  });
  const bars = Array.from({ length: 24 }, (_, index) => {
    const thick = 1 + (hash(good + index) % 3);
    const start = x + width * (0.2 + index * 0.025);
    return `M${start} ${y + height - row * 1.5}h${thick}v${row * 1.2}h${-thick}z`;
  });
  return (
    `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="6" fill="#fff"/>` +
    writeWithin('Información nutricional', { x, y, width, height: row * 1.7 }, ink) +
    lines.join('') +
    `<path fill="${ink}" d="${bars.join('')}"/>`
  );
}
