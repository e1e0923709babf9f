import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { openProduct } from '@/state/catalog/openProduct';
import type { ShownProduct } from '@/state/catalog/types';
import { isExpressOffered } from '@/state/store/admitToExpress';
import { useValidateVrumoByTime } from '@/state/store/useValidateVrumoByTime';
import { VrumoLogo } from '@/store/components/common/Icons/storeLogos';
import { Button, Text } from '@/store/components/common/primitives';

import { useWayToExpress } from '../StoreSwitch/useWayToExpress';

interface ButtonPDPVrumoProps {
  /** The page's sheet. */
  Style: Sheet;
  product: ShownProduct;
}

/** Leads from the page of a product that the express store sells too to the same SKU there, while it is open. */
export function ButtonPDPVrumo({ Style, product }: ButtonPDPVrumoProps) {
  const isSelling = useSellsAtFocus();
  const { isOffered, take, cover } = useWayToExpress(() =>
    openProduct(product, { from: 'norvanta' }),
  );
  if (!isOffered || !isSelling) return null;
  return (
    <>
      <View style={[Style.containerTextEnvio, styles.text]}>
        <Text style={Style.textEnvio}>
          Opción de <Text style={Style.textEnvioTwo}>envío rápido en 15 minutos</Text>
        </Text>
      </View>
      <Button
        style={[Style.buttonVrumo, styles.button]}
        accessibilityLabel="Ver en Vrumo"
        onPress={take}
      >
        <Text style={Style.textButtonVrumo}>Ver en</Text>
        <View style={Style.containerIconVrumo}>
          <VrumoLogo width={70.285} height={26} />
        </View>
      </Button>
      {cover}
    </>
  );
}

/**
 * Whether the express store sells, as of the last time that the page came to the front: a change while somebody looks
 * would move things under their finger.
 */
function useSellsAtFocus(): boolean {
  const isOpen = useValidateVrumoByTime();
  const decide = useCallback(() => isExpressOffered() && isOpen(), [isOpen]);
  const [isSelling, setSelling] = useState(decide);
  useFocusEffect(useCallback(() => setSelling(decide()), [decide]));
  return isSelling;
}

/** As far from what stands above and below it as the page's other parts. */
const styles = StyleSheet.create({ text: { marginTop: 12 }, button: { marginBottom: 12 } });
