import type { Box } from './measure';

/** Whether half of a box stands in the visible part, or as much of it as there is room for. */
export const isInView = (box: Box, visible: Box): boolean =>
  isSeenAlong(box.x, box.width, visible.x, visible.width) &&
  isSeenAlong(box.y, box.height, visible.y, visible.height);

function isSeenAlong(start: number, length: number, from: number, room: number): boolean {
  const seen = Math.min(start + length, from + room) - Math.max(start, from);
  // Phones round places to their own pixels.
  const tolerance = 1;
  return seen > 0 && seen + tolerance >= Math.min(length / 2, room);
}
