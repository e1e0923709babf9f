import { memo } from 'react';
import { Text as PlainText, type TextProps } from 'react-native';

import { keyboardPress } from '@/device/keyboardPress';
import { isEqual } from '@/framework/utilities/isEqual';

/** A text; with `onPress` it is a button. */
export const Text = memo(function Text({ onPress, ...props }: TextProps) {
  if (!onPress) return <PlainText {...props} />;
  return (
    <PlainText
      accessibilityRole="button"
      {...keyboardPress(onPress)}
      {...props}
      onPress={onPress}
    />
  );
}, isEqual);
