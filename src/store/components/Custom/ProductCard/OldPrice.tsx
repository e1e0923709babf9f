import type { TextProps } from 'react-native';

import { ownWords } from '@/device/speech/ownWords';
import { Text } from '@/store/components/common/primitives';

/** What a product cost before. The eye sees it struck through, a screen reader has to say it. */
export const OldPrice = (props: TextProps & { children: string }) => (
  <Text {...props} {...ownWords} accessibilityLabel={`Antes: ${props.children}`} />
);
