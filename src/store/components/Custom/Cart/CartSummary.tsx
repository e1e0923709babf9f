import { useState } from 'react';
import { View } from 'react-native';

import { useStyles } from '@/framework/styles/useStyles';
import { useCartStore } from '@/state/cart/useCartStore';
import { openCheckout } from '@/state/checkout/openCheckout';
import type { CartRestrictions, LastCravingSettings } from '@/state/checkout/types';
import { useIsExpress } from '@/state/store/useIsExpress';
import { Button, Text } from '@/store/components/common/primitives';
import { mainButton, mainButtonText } from '@/theme/looks';

import { ModalValidationAge } from '../AgeValidation/ModalValidationAge';
import { ModalGuestEmail } from '../GuestEmail/ModalGuestEmail';
import { ModalLastCraving } from '../LastCraving/ModalLastCraving';
import { PdpRestrictionBanner } from '../ProductDetail/PdpRestrictionBanner';

export interface CartSummaryProps {
  restrictedMessages: CartRestrictions;
  modalLastCravingProps?: LastCravingSettings;
  /** The collection that the cart's goods belong to; empty for others. */
  modalProductListQuery: number | '';
  stylesProductList?: string;
  /** The screen is busy with the cart. */
  loading: boolean;
}

/** What opens on the way to the checkout. */
type Dialog = 'age' | 'email' | 'offer';

/** What the cart costs, and the button that leads to the checkout. */
export function CartSummary(props: CartSummaryProps) {
  const { restrictedMessages, modalLastCravingProps, modalProductListQuery, loading } = props;
  const style = useIsExpress() ? 'vrumo-cartSummary' : 'default-cartSummary';
  const sheet = useStyles(style);
  const total = useCartStore((cart) => cart.getTotalPrice());
  const [dialog, setDialog] = useState<Dialog>();
  const show = (which: Dialog) => (isShown: boolean) => setDialog(isShown ? which : undefined);
  return (
    <>
      <PdpRestrictionBanner
        restrictedMessagesCart={restrictedMessages}
        restrictedProductsInCart={false}
      />
      <View style={sheet.container}>
        <Text>{total}</Text>
        <Text>Subtotal</Text>
        <Button style={mainButton} onPress={openCheckout}>
          <Text style={mainButtonText}>Ir a pagar</Text>
        </Button>
      </View>
      {dialog === 'age' && (
        <ModalValidationAge
          isVisible
          onSuccessValidationAge={() => setDialog(undefined)}
          onCancel={() => setDialog(undefined)}
        />
      )}
      <ModalGuestEmail
        showModalGuestEmail={dialog === 'email'}
        setShowModalGuestEmail={show('email')}
        setModalLastCraving={show('offer')}
        style={style}
        modalLastCravingProps={modalLastCravingProps}
        modalProductListQuery={modalProductListQuery}
      />
      <ModalLastCraving
        showModalLastCraving={dialog === 'offer'}
        setModalLastCraving={show('offer')}
        style={style}
        modalLastCravingProps={modalLastCravingProps}
        loading={loading}
      />
    </>
  );
}
