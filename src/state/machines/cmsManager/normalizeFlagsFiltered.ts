import type { CustomFlag, FlagsByPosition } from './types';

/** The flags that are switched on and in their time, both ends included, by corner and in their order. */
export function normalizeFlagsFiltered(flags: CustomFlag[] = []): FlagsByPosition {
  const now = Date.now();
  const shown = flags.filter(
    ({ status, dateStart, dateEnd }) =>
      status === true && Date.parse(dateStart) <= now && now <= Date.parse(dateEnd),
  );
  const inCorner = (corner: keyof FlagsByPosition) =>
    shown.filter(({ position }) => position === corner);

  return {
    'top-left': inCorner('top-left'),
    'bottom-rigth': inCorner('bottom-rigth'),
    'bottom-left': inCorner('bottom-left'),
    'top-rigth': inCorner('top-rigth'),
  };
}
