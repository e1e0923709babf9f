import type { StoriesStripProps } from './types';

/** The service has nothing for browsers. */
export const hasStories = false;
export const StoriesStrip = (_props: StoriesStripProps) => null;
