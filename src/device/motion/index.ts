import { AccessibilityInfo } from 'react-native';

let prefersLess = false;
const learn = (asked: boolean) => {
  prefersLess = asked;
};

// The answer takes a moment: the app loads this module before anything moves.
AccessibilityInfo.isReduceMotionEnabled().then(learn, () => {});
AccessibilityInfo.addEventListener('reduceMotionChanged', learn);

/** Whether the system asks for less motion. */
export const prefersLessMotion = (): boolean => prefersLess;

/**
 * Whether an animation runs beside the app's own thread, as phones let it, so that it goes on while the app is busy.
 */
export const useNativeDriver = true;
