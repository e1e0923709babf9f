/*
 * Draws a product from two sources: the card that the conversation already has, and the full
 * product that `useChatProduct` reads. Brand and name come from the card, and pictures, price and
 * reference from `shown`, so there is something to see before the reading ends, while parts and
 * description wait for `product`. A choice goes up through `onChangeSku` and returns in
 * `selectedSku`, so it isn't lost when this view closes. The footer stands outside the scrolled
 * part and is told how the reading went.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useOwnFocus } from '@/device/modal/useOwnFocus';
import { useStyles } from '@/framework/styles/useStyles';
import { skuOf } from '@/state/cart/productLine';
import type { NormalizedProduct } from '@/state/catalog/types';
import { unitPriceText } from '@/state/catalog/unitPrice';
import { useProductFlags } from '@/state/catalog/useProductFlags';
import { useChatProduct } from '@/state/chat/useChatProduct';
import { icons } from '@/store/components/common/Icons/icons';
import {
  InViewScroll,
  type InViewScrollHandle,
} from '@/store/components/common/InView/InViewScroll';
import { grey, GreyShapes } from '@/store/components/common/Loading/GreyShapes';
import { Button, Text } from '@/store/components/common/primitives';
import { colours, frameless, touchSize } from '@/theme/looks';

import { FractionalProducts } from '../KitProducts/FractionalProducts';
import { KeptHeight } from '../ProductDetail/KeptHeight';
import { ProductPrices, SoldBy } from '../ProductDetail/ProductPrices';
import { TabsDescription } from '../ProductDetail/TabsDescription';
import type { ChatProductSlotProps } from './ChatProductSlot';
import { ChatQuantityAddToCartDetail } from './ChatQuantityAddToCartDetail';
import { ChatSkuSelector } from './ChatSkuSelector';
import { NUASliderImage } from './NUASliderImage';

/**
 * Taken from the slot's props, so that a choice has the same shape on the card and here.
 */
export interface ChatProductDetailProps extends Pick<
  ChatProductSlotProps,
  'selectedSku' | 'onChangeSku'
> {
  product: NormalizedProduct;
  /** The key of the message that suggests it. */
  messageKey: string;
  /** Leads back to the conversation. */
  onClose: () => void;
}

/** Everything about a product, in the place of the conversation. */
export function ChatProductDetail(props: ChatProductDetailProps) {
  // Renamed to `card`, because `product` below is the full one, which is undefined until it has
  // been read.
  const { product: card, messageKey, selectedSku: chosen, onChangeSku, onClose } = props;
  // The key under which choices are kept: the same slug reads the choice here and writes it in
  // `onChangeSku`.
  const { slug = '' } = card;
  const sheet = useStyles('nua-product-detail');
  const flagSheet = useStyles('home-product-list-slider');
  const flagsFiltered = useProductFlags();
  // `isReadAnew` asks for the product at each opening, even if it is known. What is known stays on
  // the screen meanwhile, so a changed price replaces the old one in place.
  const { product, shown, fields, selectedSku, sku, reading, readAgain } = useChatProduct(
    card,
    messageKey,
    chosen[slug],
    { isReadAnew: true },
  );
  // Both follow `shown` and not `card`: when the customer goes from large to small, the reference
  // changes with the price.
  const unitPrice = unitPriceText(shown);
  const reference = skuOf(shown);
  // Lets the footer, which lies outside the scrolled part, bring the parts into view through
  // `showParts`.
  const scroll = useRef<InViewScrollHandle>(null);
  // Null until `product` is there, since the parts are mounted only then. It is therefore read at
  // the time of the call and not while drawing.
  const parts = useRef<View>(null);

  return (
    <View
      ref={useOwnFocus()}
      tabIndex={-1}
      style={styles.detail}
      role="group"
      aria-label={card.name}
    >
      <Button
        style={styles.close}
        activeOpacity={1}
        accessibilityLabel="Volver al chat"
        onPress={onClose}
      >
        <icons.ExitLastCravingIcon />
      </Button>
      <InViewScroll
        ref={scroll}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <NUASliderImage
          images={(shown.images ?? []).map(({ url }) => url)}
          style="nua-product-detail"
          infoProduct={shown}
          flagsFiltered={flagsFiltered}
          Style={flagSheet}
        />
        <View style={sheet.infoContainer}>
          <Text style={sheet.textBrand}>{card.brand}</Text>
          <Text style={sheet.textName} numberOfLines={2} accessibilityRole="header">
            {card.name}
          </Text>
          <KeptHeight>
            {unitPrice && <Text style={sheet.textPum}>{unitPrice}</Text>}
            <ProductPrices product={shown} sheet={sheet} inWords />
            {reference !== '' && (
              <Text style={sheet.textSkuIdTitle}>
                Referencia: <Text style={sheet.textSkuId}>{reference}</Text>
              </Text>
            )}
            <SoldBy product={shown} sheet={sheet} />
          </KeptHeight>
          {fields.length > 0 && (
            <ChatSkuSelector
              view="productDetail"
              style="nua-product-detail"
              fields={fields}
              product={product}
              selectedSku={selectedSku}
              sku={sku}
              onStateChangeSelectedSku={(choices) => onChangeSku(slug, choices)}
            />
          )}
          {product ? (
            <>
              <FractionalProducts ref={parts} product={product} styles={sheet} />
              <TabsDescription product={product} styles={sheet} />
            </>
          ) : (
            reading === 'running' && <AwaitedDescription />
          )}
        </View>
      </InViewScroll>
      <ChatQuantityAddToCartDetail
        page={{
          product,
          infoProduct: shown,
          selectedSku,
          problem: reading === 'failed' ? 'failure' : undefined,
          retry: readAgain,
        }}
        sheet={sheet}
        showParts={() => scroll.current?.show(parts.current)}
      />
    </View>
  );
}

/**
 * Grey lines in the place of the description. They are drawn only while the reading runs: after a
 * failure they would promise text that isn't coming, and the footer offers the retry instead.
 */
const AwaitedDescription = () => (
  <GreyShapes style={styles.awaited}>
    <View style={[grey, { height: 14 }]} />
    <View style={[grey, { height: 14 }]} />
    <View style={[grey, { height: 14, width: '70%' }]} />
  </GreyShapes>
);

/**
 * In `detail` the shared look is spread first, so the values after it win. `flex: 1` gives the
 * view the height that is left, within which the content scrolls above the footer.
 */
const styles = StyleSheet.create({
  detail: { ...frameless, flex: 1, backgroundColor: colours.grouped },
  content: { paddingBottom: 16 },
  /** The style sheet's own `closeButton` would cover the flags on the pictures. */
  close: {
    alignSelf: 'flex-end',
    alignItems: 'center',
    justifyContent: 'center',
    width: touchSize,
    height: touchSize,
    marginRight: 4,
  },
  awaited: { gap: 12, marginTop: 32 },
});
