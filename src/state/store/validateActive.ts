import type { StoreSetting } from './types';

/** Whether the customer shops in the express store. Nothing without the settings. */
export const validateActive = (settings?: StoreSetting[] | null): boolean | undefined =>
  settings?.reduce((isExpress, { active }, index) => (active ? index > 0 : isExpress), false);
