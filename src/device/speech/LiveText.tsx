import { Text, type TextProps } from 'react-native';

import { useSpoken } from './useSpoken';

interface LiveTextProps extends TextProps {
  /** Screen readers say only its changes, not the text that it begins with: the quantity in a row, for example. */
  startsSilent?: boolean;
}

/** A text that screen readers say by themselves when it comes or changes. */
export function LiveText({ startsSilent, ...props }: LiveTextProps) {
  useSpoken(props.children, startsSilent);
  // eslint-disable-next-line no-restricted-syntax
  return <Text accessibilityLiveRegion="polite" {...props} />;
}
