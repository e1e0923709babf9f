import type { View } from 'react-native';

/** A place in the window. */
export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Where a view stands now; nothing once it has gone. */
export const measure = (
  view: Pick<View, 'measureInWindow'> | null | undefined,
): Promise<Box | undefined> =>
  new Promise((resolve) => {
    if (!view) return resolve(undefined);
    view.measureInWindow((x, y, width, height) => resolve({ x, y, width, height }));
  });
