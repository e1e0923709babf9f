import type { ComponentType } from 'react';
import { View } from 'react-native';

import { windowSize } from '@/device/window';
import type { IconProps } from '@/framework/documents';
import { useStyles } from '@/framework/styles/useStyles';
import { LiveText, Text } from '@/store/components/common/primitives';

interface EmptyScreenProps {
  Drawing?: ComponentType<IconProps>;
  title?: string;
  description?: string;
  /** How much of the window's height it takes. */
  share?: number;
}

/** Stands in the place of a list that has nothing to show. */
export function EmptyScreen({ Drawing, title, description, share = 0.65 }: EmptyScreenProps) {
  const sheet = useStyles('empty-screen-transactions');
  return (
    <View style={[sheet.emptyContainer, { minHeight: windowSize().height * share }]}>
      {Drawing && <Drawing />}
      {title && (
        <LiveText style={sheet.emptyTitle} accessibilityRole="header">
          {title}
        </LiveText>
      )}
      {description && <Text style={sheet.emptyDescription}>{description}</Text>}
    </View>
  );
}
