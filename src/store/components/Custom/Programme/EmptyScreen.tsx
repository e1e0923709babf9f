import { View } from 'react-native';

import { windowSize } from '@/device/window';
import { useStyles } from '@/framework/styles/useStyles';
import { Text } from '@/store/components/common/primitives';

/** In the place of a list that has nothing to show. */
export function EmptyScreen({ title, description }: { title?: string; description?: string }) {
  const sheet = useStyles('empty-screen-transactions');
  return (
    <View style={[sheet.emptyContainer, { height: windowSize().height * 0.65 }]}>
      {title && (
        <Text style={sheet.emptyTitle} accessibilityRole="header" accessibilityLiveRegion="polite">
          {title}
        </Text>
      )}
      {description && <Text style={sheet.emptyDescription}>{description}</Text>}
    </View>
  );
}
