export { prefersLessMotion } from './prefersLessMotion';

/** With it a browser would run a loop only once. */
export const useNativeDriver = false;
