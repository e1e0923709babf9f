import { useState } from 'react';
import { View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { formatPrice } from '@/state/catalog/prices';
import { shownPrices } from '@/state/catalog/shownPrices';
import type { NormalizedProduct } from '@/state/catalog/types';
import { useChatProduct } from '@/state/chat/useChatProduct';
import type { SkuSelection } from '@/state/product/skuChoice';
import { RetryNote } from '@/store/components/common/Failure/RetryNote';
import { InView } from '@/store/components/common/InView/InView';
import { Button, Text } from '@/store/components/common/primitives';

import { CardLogo } from '../ProductCard/CardLogo';
import { ProductPicture } from '../ProductCard/ProductPicture';
import { ChatAddToCart } from './ChatAddToCart';
import { ChatSkuSelector } from './ChatSkuSelector';

interface ProductItemProps {
  item: NormalizedProduct;
  /** What the customer has chosen of it in this chat. */
  chosen?: SkuSelection;
  onChangeSku: (slug: string, choices: SkuSelection) => void;
  openProductDetail: (shown: NormalizedProduct) => void;
  styles: Sheet;
}

/** A product that the assistant suggests. Only one that comes in several kinds is read whole, once it is seen. */
export function ProductItem(props: ProductItemProps) {
  const { item, chosen, onChangeSku, openProductDetail, styles: sheet } = props;
  const [isSeen, setIsSeen] = useState(false);
  const hasChoice =
    !!item.slug && !!item.skuSpecifications?.some(({ values }) => values.length > 1);
  const product = useChatProduct(item, chosen, hasChoice && isSeen);
  const { shown } = product;

  return (
    <View>
      <View style={sheet.productsContainer}>
        <View style={sheet.productImageContainer}>
          <ProductPicture
            src={shown.images?.[0]?.url ?? item.images?.[0]?.url}
            style={sheet.productImage}
          />
        </View>
        <View style={sheet.infoProductContainer}>
          <Prices product={shown} sheet={sheet} />
          <Text style={sheet.productName} numberOfLines={2}>
            {item.name}
          </Text>
          <Text style={sheet.productBrand} numberOfLines={1}>
            {item.brand}
          </Text>
        </View>
      </View>
      {hasChoice && (
        <InView onView={() => setIsSeen(true)}>
          <ChatSkuSelector
            view="productSuggestions"
            style="nua-suggested-product"
            fields={product.fields}
            product={product.product}
            selectedSku={product.selectedSku}
            sku={product.sku}
            onStateChangeSelectedSku={(choices) => onChangeSku(item.slug ?? '', choices)}
          />
          {product.reading === 'failed' && (
            <RetryNote text="No pudimos cargar las opciones" retry={product.readAgain} />
          )}
        </InView>
      )}
      <View style={sheet.buttonsContainer}>
        <ChatAddToCart product={shown} />
        {!!item.slug && (
          <Button
            style={sheet.showMoreButton}
            accessibilityLabel={`Más info de ${item.name}`}
            onPress={() => openProductDetail(shown)}
          >
            <Text style={sheet.showMoreButtonText}>Más info</Text>
          </Button>
        )}
      </View>
    </View>
  );
}

function Prices({ product, sheet }: { product: NormalizedProduct; sheet: Sheet }) {
  const { before, card, price } = shownPrices(product);
  const line = <View style={sheet.priceSeparator} />;
  return (
    <View style={sheet.containerProductPrices}>
      {before !== undefined && (
        <Text style={sheet.productInitialPrice}>{`${formatPrice(before)} Antes`}</Text>
      )}
      {/* Where a row begins, the line before its price is cut off. */}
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
