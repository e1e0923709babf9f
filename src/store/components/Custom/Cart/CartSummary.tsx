import { NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect, useState } from 'react';
import { View } from 'react-native';

import { useCommons } from '@/framework/commerce/useCommons';
import { useEngine } from '@/framework/screens/EngineProvider';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { hasNode } from '@/framework/screens/hasContent';
import { useStyles } from '@/framework/styles/useStyles';
import { isMissingGoods } from '@/state/cart/lines/isMissingGoods';
import { useCartStore } from '@/state/cart/useCartStore';
import { type Dialog, pay } from '@/state/checkout/pay';
import type { CartRestrictions, LastCravingSettings } from '@/state/checkout/types';
import { isSignedIn } from '@/state/session/isSignedIn';
import { useIsExpress } from '@/state/store/useIsExpress';
import { FootRoom } from '@/store/components/common/Layout/FootRoom';
import { Button, LiveText, Text } from '@/store/components/common/primitives';
import { useBusy } from '@/store/components/common/useBusy';

import { ModalValidationAge } from '../AgeValidation/ModalValidationAge';
import { ModalGuestEmail } from '../GuestEmail/ModalGuestEmail';
import { ModalLastCraving } from '../LastCraving/ModalLastCraving';
import { AgeNote } from './AgeNote';

interface CartSummaryProps {
  restrictedMessages: CartRestrictions;
  modalLastCravingProps?: LastCravingSettings;
  /** The collection that the cart's goods belong to; empty for others. */
  modalProductListQuery: number | '';
  stylesProductList?: string;
  /** The screen is busy with the cart. */
  loading: boolean;
  context?: { loading?: boolean };
  /** The cart has more than may be bought. */
  hasReachedLimit?: boolean;
  /** The screen says elsewhere what the law asks for. */
  hasAgeNoteAbove?: boolean;
}

/** The summary as a node of a document. The cart's list brings its own. */
export function CartSummaryNode({ props }: { props: CartSummaryProps }) {
  const { blocks } = useEngine();
  const route = use(NavigationRouteContext);
  const hasList = hasNode(blocks[`store.${route?.name}`]?.children, 'cart-list');
  return hasList ? null : <CartSummary {...props} />;
}

/** What the cart costs, and the button that leads to the checkout. */
export function CartSummary(props: CartSummaryProps) {
  const { restrictedMessages, modalLastCravingProps, modalProductListQuery, loading } = props;
  const { hooks } = useExtension();
  const style = useIsExpress() ? 'vrumo-cartSummary' : 'default-cartSummary';
  const hasUnits = useCartStore((cart) => cart.getTotalQuantity() > 0);
  const [dialog, setDialog] = useState<Dialog>();
  /** A dialog may open the next one before it closes itself, which mustn't close that one. */
  const show = (which: Dialog) => (isShown: boolean) =>
    setDialog((now) => (isShown ? which : now === which ? undefined : now));
  useAskedQuestion(setDialog);
  const goToCheckout = async () =>
    setDialog(await pay({ hooks, restrictions: restrictedMessages, offer: modalLastCravingProps }));

  return (
    <>
      {!props.hasAgeNoteAbove && <AgeNote restrictions={restrictedMessages} />}
      {hasUnits && (
        <>
          <Totals
            style={style}
            isHeld={!!props.context?.loading || !!props.hasReachedLimit}
            goToCheckout={goToCheckout}
          />
          {dialog === 'age' && (
            <ModalValidationAge
              isVisible
              onSuccessValidationAge={() => show('age')(false)}
              onCancel={() => show('age')(false)}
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
            restrictedMessages={restrictedMessages}
            loading={loading}
          />
        </>
      )}
    </>
  );
}

/** A guest can come back from the checkout to correct their e-mail address. */
function useAskedQuestion(ask: (dialog: Dialog) => void) {
  const params: { question?: string } | undefined = use(NavigationRouteContext)?.params;
  useEffect(() => {
    if (params?.question === 'email' && !isSignedIn()) ask('email');
  }, [params, ask]);
}

interface TotalsProps {
  style: string;
  /** The screen around the summary doesn't let the cart be paid now. */
  isHeld: boolean;
  goToCheckout: () => Promise<void>;
}

const busy = 'Cargando...';

function Totals({ style, isHeld, goToCheckout }: TotalsProps) {
  const sheet = useStyles(style);
  const { StateMachine } = useCommons();
  const isLoading = StateMachine.getData('cartManager')?.context.loading;
  const total = useCartStore((cart) => cart.getTotalPrice());
  const isMissing = useCartStore(isMissingGoods);
  const [isPaying, run] = useBusy();
  const isDisabled = isMissing || isHeld || !total;
  return (
    <FootRoom style={sheet.container}>
      {isMissing && (
        <LiveText style={sheet.notice}>
          Quita los productos no disponibles para poder pagar.
        </LiveText>
      )}
      <View style={sheet.row}>
        <View style={sheet.totals}>
          <Text style={sheet.total} maxFontSizeMultiplier={1.3}>
            {isLoading ? busy : total}
          </Text>
          <Text style={sheet.label}>Subtotal</Text>
        </View>
        <Button
          style={[sheet.button, isDisabled && sheet.buttonDisabled]}
          // Not disabled while it is busy: a browser couldn't give it the focus back after a dialog.
          disabled={isDisabled}
          aria-busy={isPaying}
          onPress={() => run(goToCheckout)}
        >
          <Text
            style={[sheet.textButton, isDisabled && sheet.textButtonDisabled]}
            maxFontSizeMultiplier={1.3}
          >
            {isPaying || isLoading ? busy : 'Ir a pagar'}
          </Text>
        </Button>
      </View>
    </FootRoom>
  );
}
