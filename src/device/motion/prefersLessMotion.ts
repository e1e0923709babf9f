import { AccessibilityInfo } from 'react-native';

let prefersLess = false;
const learn = (asked: boolean) => {
  prefersLess = asked;
};

AccessibilityInfo.isReduceMotionEnabled().then(learn, () => {});
AccessibilityInfo.addEventListener('reduceMotionChanged', learn);

/** Whether the system, or the browser, asks for less motion. */
export const prefersLessMotion = () => prefersLess;
