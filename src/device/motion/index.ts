import { AccessibilityInfo } from 'react-native';

const reasons = { setting: false, screenReader: false };
const learn = (reason: keyof typeof reasons) => (holds: boolean) => {
  reasons[reason] = holds;
};

// The answers take a moment: the app loads this module before anything moves.
AccessibilityInfo.isReduceMotionEnabled().then(learn('setting'), () => {});
AccessibilityInfo.addEventListener('reduceMotionChanged', learn('setting'));
AccessibilityInfo.isScreenReaderEnabled().then(learn('screenReader'), () => {});
AccessibilityInfo.addEventListener('screenReaderChanged', learn('screenReader'));

/** Whether less motion is wished. With a screen reader it is: that begins to read what comes by itself. */
export const prefersLessMotion = (): boolean => reasons.setting || reasons.screenReader;

/**
 * Whether an animation runs beside the app's own thread, as phones let it, so that it goes on while the app is busy.
 */
export const useNativeDriver = true;
