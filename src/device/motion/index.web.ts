const wish = window.matchMedia?.('(prefers-reduced-motion: reduce)');

/** Whether the browser asks for less motion. */
export const prefersLessMotion = (): boolean => !!wish?.matches;

/** With it a browser would run a loop only once. */
export const useNativeDriver = false;
