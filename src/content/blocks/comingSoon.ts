/*
 * Gives each open route a placeholder screen that shows the route's title.
 */
import { openRoutes } from '../openNames';
import { notifyOnMessage } from './furniture';
import type { ContentBlock } from './types';

/** Says that the screen is still being built. */
const later = (title: string): ContentBlock => ({
  children: [{ componentName: 'placeholder', props: { title } }, notifyOnMessage],
});

/**
 * The cast restores the exact keys, which Object.fromEntries widens to plain strings.
 */
export const comingSoon = Object.fromEntries(
  Object.entries(openRoutes).map(([route, title]) => [`store.${route}`, later(title)]),
) as Record<`store.${keyof typeof openRoutes}`, ContentBlock>;
