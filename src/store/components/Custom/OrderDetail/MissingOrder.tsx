import { View } from 'react-native';

import { useStyles } from '@/framework/styles/useStyles';
import { icons } from '@/store/components/common/Icons/icons';
import { Link, Text } from '@/store/components/common/primitives';

/** The platform knows only what was bought in the app or the web store, and tells it to its customer alone. */
export function MissingOrder() {
  const sheet = useStyles('order-detail');
  return (
    <View style={sheet.containerMissing}>
      <icons.OrderIcon width={56} height={56} />
      <Text style={sheet.titleMissing} accessibilityRole="header">
        No tenemos el detalle de este pedido
      </Text>
      <Text style={sheet.textMissing}>
        Puede que lo hayas comprado en una tienda o por teléfono, o que sea de otra cuenta.
      </Text>
      <Link href="/orders" style={{ container: sheet.buttonMissing }}>
        <Text style={sheet.textButtonMissing}>Ver mis pedidos</Text>
      </Link>
    </View>
  );
}
