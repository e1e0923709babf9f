import { useState } from 'react';
import { Text, View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { truncate } from '@/framework/utilities/truncate';
import type { CartItem } from '@/state/cart/types';
import { icons } from '@/store/components/common/Icons/icons';
import { Button } from '@/store/components/common/primitives';

/** Says that the platform sells fewer units than the cart holds, until the customer has closed it. */
export function LimitNotice({ line, sheet }: { line: CartItem; sheet: Sheet }) {
  const [isClosed, setIsClosed] = useState(false);
  const { quantityCartSimulation: limit = Infinity, quantity } = line;
  if (isClosed || limit >= quantity) return null;
  return (
    <View style={sheet.containerMaximumQuantity}>
      <View style={sheet.containerTextMaximumQuantity}>
        <Text style={sheet.textMaximumQuantity}>
          {`La compra esta limitada a ${limit} unidades del producto \n${truncate(line.name, 18)} en tu carrito de compra.`}
        </Text>
      </View>
      <Button accessibilityLabel="Cerrar aviso" hitSlop={15} onPress={() => setIsClosed(true)}>
        <icons.ExitIconAddress width={14} height={14} />
      </Button>
    </View>
  );
}
