import { Text, type TextProps } from 'react-native';

import { useSpoken } from './useSpoken';

interface LiveTextProps extends TextProps {
  /** Screen readers say only its changes, not the text that it begins with: the quantity in a row, for example. */
  startsSilent?: boolean;
}

/** A text that screen readers say by themselves when it comes or changes. */
export function LiveText({ startsSilent, ...props }: LiveTextProps) {
  const { children } = props;
  useSpoken(children, startsSilent);
  // An iPhone's screen reader stops at empty texts too, which keep the room for an error.
  const accessible = children || children === 0 ? undefined : false;
  // eslint-disable-next-line no-restricted-syntax
  return <Text accessibilityLiveRegion="polite" accessible={accessible} {...props} />;
}
