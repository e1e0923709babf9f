import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, View } from 'react-native';

import { nestedList } from '@/device/nestedList';
import { useStyles } from '@/framework/styles/useStyles';
import { takeOutMissing } from '@/state/cart/takeOutMissing';
import { useCartStore } from '@/state/cart/useCartStore';
import { Button, Text } from '@/store/components/common/primitives';

import { RemovalNotice } from './RemovalNotice';
import { UnavailableCardItems } from './UnavailableCardItems';

interface ModalDeleteUnavailableProductsProps {
  showModalUnavailableProducts: boolean;
  setShowModalUnavailableProducts: (isShown: boolean) => void;
}

/**
 * Tells which lines can't be bought any more, and takes them out. When it is closed without that, it opens again for
 * other lines, and when the customer comes back to the cart.
 */
export function ModalDeleteUnavailableProducts(props: ModalDeleteUnavailableProductsProps) {
  const { showModalUnavailableProducts, setShowModalUnavailableProducts: setIsShown } = props;
  const sheet = useStyles('modal-removeUnavailableProducts');
  const lines = useCartStore(({ unavailableChangedItems }) => unavailableChangedItems);
  const isFocused = useIsFocused();
  const [known, setKnown] = useState<string[]>([]);

  // The cart is also read while another screen lies over it.
  const decide = useEffectEvent(() =>
    setIsShown(isFocused && lines.some(({ uniqueId }) => !known.includes(uniqueId))),
  );
  useEffect(() => decide(), [lines]);
  useEffect(() => () => setKnown([]), [isFocused]);

  function close() {
    setKnown(lines.map(({ uniqueId }) => uniqueId));
    setIsShown(false);
  }
  function takeOut() {
    takeOutMissing(lines);
    setIsShown(false);
  }

  const title =
    lines.length > 1
      ? 'Lo sentimos, los siguientes productos no se encuentran disponibles'
      : 'Lo sentimos, el siguiente producto no se encuentra disponible';
  const isElsewhere = lines.some(({ availability }) => availability !== 'withoutStock');
  return (
    <RemovalNotice
      isShown={showModalUnavailableProducts && isFocused}
      title={title}
      sheet={sheet}
      onClose={close}
    >
      <ScrollView {...nestedList} style={sheet.listModalRemoveProducts}>
        {lines.map(({ uniqueId, name, images }) => (
          <UnavailableCardItems key={uniqueId} image={images?.[0]?.url} name={name} />
        ))}
      </ScrollView>
      <Text style={sheet.descriptionModalRemoveProducts}>
        Al tocar &quot;Entendido&quot; dejamos las unidades disponibles y quitamos el resto.
        {isElsewhere && ' Lo que no llega a tu dirección quizá sí llegue a otra.'}
      </Text>
      <View style={sheet.containerButtonsModalRemoveProducts}>
        <Button style={sheet.affirmativeButtonsModalRemoveProducts} onPress={takeOut}>
          <Text style={sheet.textAffirmativeButtonsModalRemoveProducts}>Entendido</Text>
        </Button>
      </View>
    </RemovalNotice>
  );
}
