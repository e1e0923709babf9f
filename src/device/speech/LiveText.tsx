import { Text, type TextProps } from 'react-native';

import { useSpoken } from './useSpoken';

interface LiveTextProps extends TextProps {
  /** Only its changes are news, not what it comes with: the quantity in a row, for example. */
  startsSilent?: boolean;
}

/** A text that screen readers say by themselves when it comes or changes. */
export function LiveText({ startsSilent, ...props }: LiveTextProps) {
  useSpoken(props.children, startsSilent);
  const isEmpty = !props.children && props.children !== 0;
  return (
    // An iPhone's screen reader would stop at an empty text, and say nothing.
    // eslint-disable-next-line no-restricted-syntax
    <Text accessibilityLiveRegion="polite" accessible={isEmpty ? false : undefined} {...props} />
  );
}
