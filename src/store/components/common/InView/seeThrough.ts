import type { View } from 'react-native';

import { type Box, measure } from './measure';
import { createSight, type Sight } from './Sight';

/** What can be seen through a scrolling container that lies within another sight. `attach` takes its view. */
export function seeThrough(around: Sight) {
  let view: Pick<View, 'measureInWindow'> | null | undefined;
  const sight = createSight(async () => {
    const [own, outer] = await Promise.all([measure(view), around.visiblePart()]);
    return own && outer && overlap(own, outer);
  });
  return { sight, attach: (container: typeof view) => void (view = container) };
}

function overlap(one: Box, other: Box): Box {
  const x = Math.max(one.x, other.x);
  const y = Math.max(one.y, other.y);
  return {
    x,
    y,
    width: Math.min(one.x + one.width, other.x + other.width) - x,
    height: Math.min(one.y + one.height, other.y + other.height) - y,
  };
}
