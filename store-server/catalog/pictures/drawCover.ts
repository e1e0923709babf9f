import { drawIcon } from './drawIcon';
import { writeText } from './drawLabel';

interface Cover {
  title: string;
  author: string;
  icon: string;
}

const serif = 'fill="#fff" font-family="Georgia,Times New Roman,serif"';

/** A book that stands and shows its front: the title above, its drawing, and who wrote it. */
export function drawCover(colour: string, { title, author, icon }: Cover): string {
  const line = (text: string, y: number, height: number, weight: number) =>
    writeText(text, { x: 84, y, width: 176, height }, `${serif} font-weight="${weight}"`);
  // The place that a book is about has a line of its own.
  const [, head = title, place = ''] = /^(.+?) (del? .+)$/.exec(title) ?? [];

  return (
    `<path fill="#f4efe4" d="M262 30h8v266h-8z"/><path fill="${colour}" d="M54 20h212v282H54z"/>` +
    `<path fill="#0003" d="M54 20h16v282H54z"/><path fill="#fff3" d="M70 20h3v282h-3z"/>` +
    line(head, 34, 46, 700) +
    line(place, 76, 30, 700) +
    `<circle cx="172" cy="184" r="70" fill="#fff" fill-opacity=".9"/>` +
    drawIcon(icon, { x: 122, y: 134, width: 100, height: 100 }) +
    line(author, 264, 26, 400)
  );
}
