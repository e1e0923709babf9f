import { StyleSheet } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { texts } from '@/theme/looks';

import { CodeBoxes, type CodeProps } from './CodeBoxes';

/** The boxes for a one-time code, with a look of their own that a sheet can change. */
export function OtpCode({ styles, ...props }: CodeProps & { styles?: Sheet }) {
  return (
    <CodeBoxes
      {...props}
      styles={{
        row: [own.OTPInputContainer, styles?.OTPInputContainer],
        box: [own.SplitBoxes, styles?.SplitBoxes],
        focusedBox: [own.SplitBoxesFocused, styles?.SplitBoxesFocused],
        digit: [own.SplitBoxText, styles?.SplitBoxText],
      }}
    />
  );
}

const box = {
  width: 54,
  flexShrink: 1,
  height: 50,
  margin: 1,
  alignItems: 'center',
  justifyContent: 'center',
  borderWidth: 1,
  borderColor: '#e5e5e5',
  borderRadius: 16,
} as const;

const own = StyleSheet.create({
  OTPInputContainer: { flexDirection: 'row', justifyContent: 'space-evenly' },
  SplitBoxes: box,
  SplitBoxesFocused: { ...box, borderColor: '#390052' },
  SplitBoxText: { ...texts.body, fontSize: 20, textAlign: 'center', color: '#390052' },
});
