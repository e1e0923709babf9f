import { ActivityIndicator, Text, View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { Logo } from '@/store/components/common/Icons/Logo';

export function OfflineScreen({ styles }: { styles: Sheet }) {
  return (
    <View style={styles.viewContainer}>
      <Logo width={96} height={96} />
      <Text style={styles.textOffline} accessibilityLiveRegion="polite">
        No tienes acceso a internet, Por favor, comprueba tu conexion.
      </Text>
      <ActivityIndicator size="large" color="#fff" />
    </View>
  );
}
