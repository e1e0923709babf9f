import type { movingTime as onOtherSystems } from './movingTime';

export const movingTime: typeof onOtherSystems = 400;
