/*
 * Shows one suggested product with picture, prices, options and buttons. InView reports when the
 * card is seen, and only then may useChatProduct read the whole product. The hook joins item and
 * choice into the product shown, from which picture, prices, cart button and detail all take their
 * data. A new choice goes up through onChangeSku and comes back as chosen, so the card holds no
 * choice of its own.
 */
import { useState } from 'react';
import { View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { formatPrice } from '@/state/catalog/prices';
import { shownPrices } from '@/state/catalog/shownPrices';
import type { NormalizedProduct } from '@/state/catalog/types';
import { useChatProduct } from '@/state/chat/useChatProduct';
import { fieldsOnCard, type SkuSelection } from '@/state/product/skuChoice';
import { RetryNote } from '@/store/components/common/Failure/RetryNote';
import { InView } from '@/store/components/common/InView/InView';
import { Button, Text } from '@/store/components/common/primitives';

import { CardLogo } from '../ProductCard/CardLogo';
import { ProductPicture } from '../ProductCard/ProductPicture';
import { ChatAddToCart } from './ChatAddToCart';
import { ChatSkuSelector } from './ChatSkuSelector';

interface ProductItemProps {
  item: NormalizedProduct;
  messageKey: string;
  /** What the customer has chosen of it in this chat. */
  chosen?: SkuSelection;
  /**
   * Called with the item's slug, or '' where it has none. ChatProductSlot looks the choice up by
   * the same key, so the two must change together.
   */
  onChangeSku: (slug: string, choices: SkuSelection) => void;
  /**
   * Gets the product as shown for the present choice, not the item that came in.
   */
  openProductDetail: (shown: NormalizedProduct) => void;
  styles: Sheet;
}

/** A product that the assistant suggests. It is read whole once it is seen, if there may be something to choose of it. */
export function ProductItem(props: ProductItemProps) {
  const { item, messageKey, chosen, onChangeSku, openProductDetail, styles: sheet } = props;
  // Goes from false to true and never back, so a card that is scrolled away still wants its
  // product.
  const [isSeen, setIsSeen] = useState(false);
  // Some answers of the catalogue don't tell what there is to choose.
  const mayHaveChoice =
    !item.skuSpecifications || fieldsOnCard(item).some(({ values }) => values.length > 1);
  // Two sizes, or missing specifications, make the product wanted once the card is seen. One size
  // and one colour leave nothing to choose, so the item is used without asking for the reading.
  const product = useChatProduct(item, messageKey, chosen, { isWanted: mayHaveChoice && isSeen });
  // The shown product follows the choice. Name and brand below are taken from the item instead, so
  // they stay the same whichever combination is picked.
  const { shown, fields } = product;

  // The visible name is hidden from screen readers because the picture's label already says it.
  // Removing one of the two without the other would have the name read twice or not at all. A
  // failed reading adds only a retry note: the card and its buttons remain.
  return (
    <InView onView={() => setIsSeen(true)}>
      <View style={sheet.productsContainer}>
        {/* Screen readers find the name here, before the prices. */}
        <View style={sheet.productImageContainer} accessible role="img" aria-label={item.name}>
          <ProductPicture src={shown.images?.[0]?.url} style={sheet.productImage} />
        </View>
        <View style={sheet.infoProductContainer}>
          <Prices product={shown} sheet={sheet} />
          <Text style={sheet.productName} numberOfLines={2} aria-hidden>
            {item.name}
          </Text>
          <Text style={sheet.productBrand} numberOfLines={1}>
            {item.brand}
          </Text>
        </View>
      </View>
      {fields.length > 0 && (
        <ChatSkuSelector
          view="productSuggestions"
          style="nua-suggested-product"
          fields={fields}
          product={product.product}
          selectedSku={product.selectedSku}
          sku={product.sku}
          onStateChangeSelectedSku={(choices) => onChangeSku(item.slug ?? '', choices)}
        />
      )}
      {product.reading === 'failed' && (
        <RetryNote text="No pudimos cargar las opciones" retry={product.readAgain} />
      )}
      <View style={sheet.buttonsContainer}>
        <ChatAddToCart product={shown} />
        <Button
          style={sheet.showMoreButton}
          accessibilityLabel={`Más info de ${item.name}`}
          onPress={() => openProductDetail(shown)}
        >
          <Text style={sheet.showMoreButtonText}>Más info</Text>
        </Button>
      </View>
    </InView>
  );
}

/**
 * Puts the earlier price, if there is one, above a row with the current price and, where it
 * exists, the card price.
 */
function Prices({ product, sheet }: { product: NormalizedProduct; sheet: Sheet }) {
  // The prices are compared with undefined and not tested for truth, so a 0 would still be
  // printed. An undefined price is what makes the row say "Agotado".
  const { before, card, price } = shownPrices(product);
  // One element placed twice: React elements are mere descriptions, so both prices can use it.
  const line = <View style={sheet.priceSeparator} />;
  return (
    <View style={sheet.containerProductPrices}>
      {before !== undefined && (
        <Text style={sheet.productInitialPrice}>{`${formatPrice(before)} Antes`}</Text>
      )}
      {/* Each price has a line before it. The row cuts off that of the first. */}
      <View style={sheet.rowStyles}>
        <View style={sheet.priceWithSeparator}>
          {line}
          <Text style={sheet.productCurrentPrice} numberOfLines={1}>
            {price === undefined ? 'Agotado' : formatPrice(price)}
          </Text>
        </View>
        {card && (
          <View style={sheet.priceWithSeparator}>
            {line}
            <Text style={sheet.productTCNPrice} numberOfLines={1}>
              {formatPrice(card.price)}
            </Text>
            <CardLogo isOwn={card.isOwn} style={sheet.TCNCard} />
          </View>
        )}
      </View>
    </View>
  );
}
