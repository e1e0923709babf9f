import { View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { Text } from '@/store/components/common/primitives';

interface MyAvailablePointsProps {
  availablePoints?: number;
  styles: Sheet;
}

export const MyAvailablePoints = ({ availablePoints, styles }: MyAvailablePointsProps) => (
  <View style={styles.pointsContainer}>
    <Text style={styles.totalPointsText}>
      {availablePoints || 0}
      <Text style={styles.descriptionPointsText}> Puntos disponibles</Text>
    </Text>
  </View>
);
