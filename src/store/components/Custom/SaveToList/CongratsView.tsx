import { View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { icons } from '@/store/components/common/Icons/icons';
import { Text } from '@/store/components/common/primitives';

/** Says in the sheet itself that the product is saved. Nothing opens this view now, since a toast says it. */
export const CongratsView = ({ sheet }: { sheet: Sheet }) => (
  <View style={sheet.congrats}>
    <icons.IconCheckAddress />
    <Text style={sheet.titleCongrats} accessibilityRole="header">
      Producto añadido exitosamente
    </Text>
    <Text style={sheet.textCongrats}>
      Recuerda, tu producto puede tomar un promedio de 5 minutos en agregarse
    </Text>
  </View>
);
