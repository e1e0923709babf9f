import { useWindowDimensions } from 'react-native';

import type { Sheet } from '@/framework/documents';

import { CodeBoxes, type CodeProps } from '../primitives/CodeBoxes';

/** The boxes for a one-time code, drawn by the sheet alone, which has a size for each width of phones. */
export function OtpCode({ styles, ...props }: CodeProps & { styles: Sheet }) {
  const { width } = useWindowDimensions();
  const size = width <= 320 ? 'Zoom' : width < 380 ? 'Small' : '';
  return (
    <CodeBoxes
      {...props}
      styles={{
        container: styles.OTPInputContainer,
        row: styles.SplitOTPBoxesContainer,
        box: styles[`SplitBoxes${size}`],
        focusedBox: styles[`SplitBoxesFocused${size}`],
        digit: styles.SplitBoxText,
        input: styles.TextInputHidden,
      }}
    />
  );
}
