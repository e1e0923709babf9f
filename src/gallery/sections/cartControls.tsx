/*
 * Shows the cart's buttons and quantity selectors beside stock and cart states chosen to differ:
 * no line, some units, all the stock, sold out, free, a large number. Two small factories make the
 * products and the cart lines, and the two sides meet through equal ids. OnCards hands the whole
 * set of lines to useCartLines, while OnLine receives a cart line directly as its product. The
 * exported section names each group and points to the component that draws it.
 */
import { StyleSheet, View } from 'react-native';

import { useStyles } from '@/framework/styles/useStyles';
import type { CartItem } from '@/state/cart/types';
import { priceOf, rice } from '@/state/catalog/cardFixtures';
import { seller } from '@/state/catalog/catalogFixtures';
import type { CatalogSku, NormalizedProduct, NormalizedProductDetail } from '@/state/catalog/types';
import { kitParts } from '@/state/product/kitParts';
import { AddToCartButton } from '@/store/components/Custom/AddToCart/AddToCartButton';
import { AddToCartOrSelector } from '@/store/components/Custom/AddToCart/AddToCartOrSelector';
import { QuantitySelector } from '@/store/components/Custom/AddToCart/QuantitySelector';
import { RemoveButton } from '@/store/components/Custom/AddToCart/RemoveButton';
import { FractionalProducts } from '@/store/components/Custom/KitProducts/FractionalProducts';

import type { Section } from '../Section';
import { useCartLines } from '../useCartLines';

/**
 * The spread comes first so that id and price replace those of rice. An undefined stock falls back
 * to 7, but 0 is kept, which is what lets the soldOut card have none.
 */
const product = (itemId: string, AvailableQuantity = 7): NormalizedProduct => ({
  ...rice,
  id: itemId,
  price: priceOf(5450, { itemId, AvailableQuantity }),
});
/**
 * Facts are spread last, so they can replace any default, as isFree does for the gift. The id also
 * makes the uniqueId: 'some' becomes 'line-some'.
 */
const line = (id: string, quantity: number, facts: Partial<CartItem> = {}): CartItem => ({
  id,
  uniqueId: `line-${id}`,
  quantity,
  name: rice.name,
  price: { value: 5450, AvailableQuantity: 7 },
  ...facts,
});

const some = line('some', 3);
/**
 * Seven units match the AvailableQuantity of 7 that lines and products get by default, so this
 * line already holds all there is.
 */
const full = line('full', 7);
const gift = line('gift', 1, { isFree: true });
/**
 * The ids 'new', 'kit' and 'other' have no line here on purpose of contrast: their products are
 * the ones not yet in this cart.
 */
const items = [some, full, gift, line('soldOut', 1), line('onPage', 2), line('last', 128)];

/**
 * The sku 'last' gets a stock of 500 so that its 128 units stay below the limit; the other mapped
 * cards keep 7.
 */
const OnCards = () => {
  useCartLines(items);
  return (
    <View style={styles.cards}>
      {['new', 'some', 'full', 'last'].map((sku) => (
        <View key={sku} style={styles.card}>
          <AddToCartOrSelector product={product(sku, sku === 'last' ? 500 : 7)} style={card} />
        </View>
      ))}
      <View style={styles.card}>
        <AddToCartOrSelector product={product('soldOut', 0)} style={card} />
      </View>
      <View style={styles.card}>
        <AddToCartButton product={product('kit')} style={card} isFractional />
      </View>
    </View>
  );
};
const card = 'plp-product-list';
const page = 'default-product-detail';

/**
 * Leaving stock out passes undefined on, and the product then gets 7. Both controls must receive
 * the same sku to speak of the same product.
 */
const OnPage = ({ sku, stock }: { sku: string; stock?: number }) => (
  <View style={styles.row}>
    <QuantitySelector variant="detailMode" style={page} product={product(sku, stock)} />
    <AddToCartButton variant="detailMode" style={page} product={product(sku, stock)} />
  </View>
);

const sku = (itemId: string, name: string, AvailableQuantity: number): CatalogSku => ({
  itemId,
  name,
  sellers: [seller({ Price: 2399900, AvailableQuantity })],
});
/**
 * The parts differ in stock: 'some' has 7 and shares its id with a cart line, while 'none' has 0.
 * The items written here replace any that come with rice.
 */
const kit: NormalizedProductDetail = {
  ...rice,
  skuSpecifications: [],
  items: [
    {
      ...sku('whole', 'Kit completo', 7),
      kitItems: [
        { sku: sku('some', 'Computador portátil 15,6 pulgadas 512 GB SSD 16 GB RAM', 7) },
        { sku: sku('none', 'Resma de papel carta', 0) },
      ],
    },
  ],
};

/**
 * useStyles is a hook called inside the JSX, so it has to stay unconditional. The button gets rice
 * as its product and learns the parts from kitParts(kit).
 */
const Kit = () => (
  <>
    <FractionalProducts product={kit} styles={useStyles(page)} />
    <AddToCartButton product={rice} style={page} isFractional productsFractional={kitParts(kit)} />
  </>
);

const OnLine = ({ product }: { product: CartItem }) => (
  <View style={styles.row}>
    <QuantitySelector variant="cart" style="product-list-cart" product={product} />
    <RemoveButton style="product-list-cart" product={product} />
  </View>
);

export const cartControls: Section = {
  title: 'Botones del carrito',
  pieces: {
    'En tarjetas': OnCards,
    'En la página de un producto': () => (
      <>
        <OnPage sku="onPage" />
        <OnPage sku="other" />
      </>
    ),
    'De un kit': Kit,
    'En líneas del carrito': () => (
      <>
        <OnLine product={some} />
        <OnLine product={full} />
        <OnLine product={gift} />
      </>
    ),
  },
};

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  card: { width: 130 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
});
