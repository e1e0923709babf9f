export { prefersLessMotion } from './prefersLessMotion';

/** Phones run an animation beside the app's own thread, so that it goes on while the app is busy. */
export const useNativeDriver = true;
