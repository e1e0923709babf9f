import type { StyleProp, TextStyle } from 'react-native';

import { Text } from '@/store/components/common/primitives';

interface LinesProps {
  of: (string | false | undefined)[];
  style?: StyleProp<TextStyle>;
}

/** A line for each text that there is. */
export const Lines = ({ of: lines, style }: LinesProps) =>
  lines.map((text, index) =>
    text ? (
      <Text key={index} style={style}>
        {text}
      </Text>
    ) : null,
  );
