import { NavigationContext } from '@react-navigation/native';
import { isValidElement, type ReactNode, use, useEffect, useEffectEvent, useRef } from 'react';

import { useIsCovered } from '../modal/Coverable';
import { speak } from './speak';
import type { useSpoken as onOtherSystems } from './useSpoken';

export const useSpoken: typeof onOtherSystems = (text, startsSilent) => {
  const words = wordsOf(text).trim();
  const known = useRef(startsSilent ? words : '');
  const screen = use(NavigationContext);
  const isCovered = useIsCovered();
  const isSeen = useEffectEvent(() => !isCovered && (screen?.isFocused() ?? true));
  useEffect(() => {
    if (words === known.current) return undefined;
    known.current = words;
    return words && isSeen() ? speak(words) : undefined;
  }, [words]);
};

/** The words of a text and of the texts in it. */
function wordsOf(text: ReactNode): string {
  if (Array.isArray(text)) return text.map(wordsOf).join('');
  if (isValidElement<{ children?: ReactNode }>(text)) return wordsOf(text.props.children);
  return typeof text === 'string' || typeof text === 'number' ? String(text) : '';
}
