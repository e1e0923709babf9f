import { View } from 'react-native';

import { useExtension } from '@/framework/screens/ExtensionProvider';
import { useStyles } from '@/framework/styles/useStyles';
import { emptyWholeCart } from '@/state/cart/emptyWholeCart';
import { Button, Text } from '@/store/components/common/primitives';

import { RemovalNotice } from './RemovalNotice';

interface ModalDeleteProductsProps {
  showModalDelete: boolean;
  setShowModalDelete: (isShown: boolean) => void;
}

const question = '¿Seguro que deseas vaciar\n Tu carrito de compra?';
const warning =
  'Recuerda que esta acción no\n se puede deshacer y se eliminaran\n todos los productos agregados.';

/** Asks before the cart is emptied. */
export function ModalDeleteProducts(props: ModalDeleteProductsProps) {
  const { showModalDelete, setShowModalDelete } = props;
  const sheet = useStyles('modal-removeProducts');
  const { hooks } = useExtension();
  const close = () => setShowModalDelete(false);
  function empty() {
    emptyWholeCart(hooks);
    close();
  }

  return (
    <RemovalNotice isShown={showModalDelete} title={question} sheet={sheet} onClose={close}>
      <Text style={sheet.descriptionModalRemoveProducts}>{warning}</Text>
      <View style={sheet.containerButtonsModalRemoveProducts}>
        <Button style={sheet.negativeButtonsModalRemoveProducts} onPress={close}>
          <Text style={sheet.textNegativeButtonsModalRemoveProducts}>No</Text>
        </Button>
        <Button style={sheet.affirmativeButtonsModalRemoveProducts} onPress={empty}>
          <Text style={sheet.textAffirmativeButtonsModalRemoveProducts}>Si</Text>
        </Button>
      </View>
    </RemovalNotice>
  );
}
