/*
 * Shows the products that a chat message names as one of four things: a note to try again, grey
 * cards, a sold-out text or the product cards. useSuggestedProducts takes the message's key and
 * ids and gives the products, the number awaited and the means to show more. Choices aren't kept
 * here: they come in by slug and go back out through onChangeSku. The cart is watched only to
 * decide whether the button that leads to it stands below the cards.
 */
import { Fragment } from 'react';
import { View } from 'react-native';

import { linkTo } from '@/framework/navigation/linkTo';
import { FailureBoundary } from '@/framework/screens/FailureBoundary';
import { useStyles } from '@/framework/styles/useStyles';
import { logMarketingEvent } from '@/framework/telemetry/logMarketingEvent';
import { cartPath } from '@/state/cart/cartPath';
import { useCartStore } from '@/state/cart/useCartStore';
import type { NormalizedProduct } from '@/state/catalog/types';
import { useSuggestedProducts } from '@/state/chat/useSuggestedProducts';
import type { SkuSelection } from '@/state/product/skuChoice';
import { RetryNote } from '@/store/components/common/Failure/RetryNote';
import { DividerLine } from '@/store/components/common/Layout/DividerLine';
import { grey, GreyShapes } from '@/store/components/common/Loading/GreyShapes';
import { Button, Text } from '@/store/components/common/primitives';

import { ProductItem } from './ProductItem';

export interface ChatProductSlotProps {
  /** The key of the message. */
  messageKey: string;
  productIds: string[];
  /** What was chosen of the products in this chat, by their slugs: the detail shares it. */
  selectedSku: Record<string, SkuSelection>;
  /**
   * Gets the slug under which the choice is to be kept. The parent has to hand the new choices
   * back in selectedSku, or the card won't show them.
   */
  onChangeSku: (slug: string, choices: SkuSelection) => void;
  /**
   * The product is the one shown for the present choice, so its id may be empty. The key tells
   * from which message it was opened.
   */
  onOpenProductDetail: (product: NormalizedProduct, messageKey: string) => void;
  /** Called before the cart is opened. */
  onProceedToCheckout: () => void;
}

/** The products that a message of the assistant names. */
export function ChatProductSlot(props: ChatProductSlotProps) {
  const { messageKey, productIds, selectedSku, onChangeSku, onProceedToCheckout } = props;
  const sheet = useStyles('nua-chat');
  const { reading, readAgain, products, awaited, hasMore, showMore } = useSuggestedProducts(
    messageKey,
    productIds,
  );
  // The selector gives a boolean, not the quantity: going from 2 to 3 pieces yields true both
  // times, and only the step between an empty and a filled cart changes what is shown.
  const hasCart = useCartStore((cart) => cart.getTotalQuantity() > 0);

  // Failure is asked about first. A failed reading that left no products would otherwise fall
  // through to the grey cards and never offer the retry.
  if (reading === 'failed') {
    return (
      <RetryNote
        style={sheet.productsNote}
        text="No pudimos cargar los productos"
        retry={readAgain}
      />
    );
  }
  // Missing products mean that the answer is still awaited. An empty array is truthy, passes this
  // line and means that there is nothing to sell.
  if (!products) return <AwaitedCards count={awaited} />;
  if (products.length === 0) {
    return (
      <Text style={[sheet.productsNote, sheet.productsNoteText]}>
        Estos productos están agotados.
      </Text>
    );
  }
  // Each card has a boundary of its own, so that one that fails to render is kept apart from its
  // neighbours. A product without a slug looks up its choice under '', the same key that
  // ProductItem reports it with.
  return (
    <View style={sheet.containerProducts}>
      {products.map((product) => (
        <FailureBoundary key={product.id} part="producto del chat">
          <ProductItem
            item={product}
            messageKey={messageKey}
            chosen={selectedSku[product.slug ?? '']}
            onChangeSku={onChangeSku}
            openProductDetail={(shown) => {
              // The detail gets the shown product as it is, even without an id. Only the logged
              // event falls back on the listed one: with shown.id '' and product.id '12' it
              // carries '12'.
              props.onOpenProductDetail(shown, messageKey);
              // A combination that nobody sells has no id.
              logMoreInfo({ ...shown, id: shown.id || product.id });
            }}
            styles={sheet}
          />
          <DividerLine style="nua-suggested-product" />
        </FailureBoundary>
      ))}
      {hasMore && (
        <Button style={sheet.showMoreProducts} onPress={showMore}>
          <Text style={sheet.showMoreProductsText}>Cargar más</Text>
        </Button>
      )}
      {hasCart && (
        <Button
          style={sheet.proceedToPaymentButton}
          onPress={() => {
            onProceedToCheckout();
            linkTo(cartPath);
          }}
        >
          <Text style={sheet.proceedToPaymentButtonText}>Ir a pagar</Text>
        </Button>
      )}
    </View>
  );
}

/**
 * Stands in with the same sheet and the same containers as a real card, so a change to the layout
 * of ProductItem belongs here too. A count of 3 gives the places 0, 1 and 2; they can serve as
 * keys because the shapes hold no state.
 */
function AwaitedCards({ count }: { count: number }) {
  const sheet = useStyles('nua-chat');
  return (
    <GreyShapes style={sheet.containerProducts}>
      {Array.from({ length: count }, (_, place) => (
        <Fragment key={place}>
          <View style={sheet.productsContainer}>
            <View style={[sheet.productImageContainer, grey]} />
            <View style={sheet.infoProductContainer}>
              <View style={[grey, { width: '45%', height: 20, marginVertical: 9 }]} />
              <View style={[grey, { width: '90%', height: 14 }]} />
            </View>
          </View>
          <View style={sheet.buttonsContainer}>
            <View style={[grey, sheet.showMoreButton]} />
            <View style={sheet.chatActionsContainer} />
          </View>
          <DividerLine style="nua-suggested-product" />
        </Fragment>
      ))}
    </GreyShapes>
  );
}

/**
 * Reports the press on "Más info". A price of 0 is sent as 0, since ?? puts '' only where there is
 * no price at all.
 */
const logMoreInfo = ({ id, name, brand, categories, price }: NormalizedProduct) =>
  logMarketingEvent(
    'ps_view_more_click',
    {
      af_content_id: id,
      af_content_type: 'product',
      product_name: name,
      product_brand: brand,
      product_category: categories,
      product_price: price?.value ?? '',
      source: 'personal_shopper_recommendation',
      screen_name: 'ps_chat',
      action: 'view_more_click',
      timestamp: new Date().toISOString(),
    },
    { sent: 'Evento enviado:' },
  );
