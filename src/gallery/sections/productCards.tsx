/*
 * Shows product cards on a shelf, in two columns and in the cart. Products are variations spread
 * from one bag of rice, so a field not named in a variation keeps the value it has there. Cart
 * lines have a shape of their own and need the cart to be filled before they are drawn. Some
 * products are exported, so changing them also changes what other modules import.
 */
import { StyleSheet, View } from 'react-native';

import { testPicture } from '@/content/pictures';
import type { CartItem } from '@/state/cart/types';
import { priceOf, rice as withoutPicture } from '@/state/catalog/cardFixtures';
import type { NormalizedProduct } from '@/state/catalog/types';
import { normalizeFlagsFiltered } from '@/state/machines/cmsManager/normalizeFlagsFiltered';
import { ProductCard } from '@/store/components/Custom/ProductCard/ProductCard';
import type { CardSettings } from '@/store/components/Custom/AddToCart/types';
import { ShelfCards } from '@/store/components/Custom/ProductShowcase/ShelfCards';

import type { Section } from '../Section';
import { useCartLines } from '../useCartLines';
import { WithContent } from '../WithContent';

const imgProps = { width: 130, height: 130 };

export const rice = {
  ...withoutPicture,
  images: [{ url: testPicture('arroz-blanco-premium-granavera-x-1-kg') }],
};
const stove: NormalizedProduct = {
  ...rice,
  id: '9002',
  brand: 'Electrodomésticos Hogarix',
  name: 'Sanduchera antiadherente Hogarix con parrilla intercambiable, 4 puestos',
  images: [{ url: testPicture('sanduchera-antiadherente-hogarix') }],
  price: priceOf(3899900, { listPrice: 4599900, discountPercentage: 15 }),
  unitMeasurement: undefined,
  vendor: 'Hogarix Colombia S.A.S.',
  categories: ['/Electrodomésticos y Tecnología/Electrohogar/'],
};
/**
 * Carries three prices and an offer at once: 19900 is the list price, 17910 is ten per cent less,
 * and the tcDiscount value of 15920 is the twenty per cent discount.
 */
export const egg: NormalizedProduct = {
  ...rice,
  id: '9003',
  brand: 'Gallinita Azul',
  name: 'Huevo rojo AA Gallinita Azul x 30 un',
  images: [{ url: testPicture('huevo-rojo-aa-gallinita-azul-x-30-un') }],
  price: priceOf(17910, {
    listPrice: 19900,
    discountPercentage: 20,
    tcDiscount: { id: 'tcnPrice', value: 15920 },
  }),
  payXGetYFlagItem: { buyOneGetOne: { name: 'Paga 2 - Lleva 3', payX: '2', getY: '3' } },
};
export const soldOut = { ...rice, price: priceOf(5450, { AvailableQuantity: 0 }) };
/**
 * The price is copied as well as the product, because the spread is shallow: setting the quantity
 * on egg.price itself would sell out the egg too.
 */
const eggSoldOut = { ...egg, price: { ...egg.price!, AvailableQuantity: 0 } };
const sponsored = { ...rice, isSponsored: true };
/**
 * Naming brand and pum as undefined clears the values that the spread brought in, which leaves a
 * card with no picture, brand or measure.
 */
const plain = { ...withoutPicture, brand: undefined, name: 'Panela', pum: undefined };

/**
 * The dates run from 2020 to 2999 so that the flag is in force whenever the gallery is opened.
 */
const flag = (position: string) => ({
  id: '9001',
  type: 'skus',
  imgUrl: testPicture('tarjeta-norvanta'),
  position,
  dateStart: '2020-01-01',
  dateEnd: '2999-01-01',
  status: true,
});
const flagsFiltered = normalizeFlagsFiltered(
  ['top-left', 'top-rigth', 'bottom-left', 'bottom-rigth'].map(flag),
);

interface PairProps extends CardSettings {
  products: NormalizedProduct[];
}
/**
 * Keys are positions because rice, sponsored and soldOut share one id, and the list never changes
 * order. Settings are spread last, so a piece can override the style or the picture size.
 */
const Pairs = ({ products, ...settings }: PairProps) => (
  <View style={styles.columns}>
    {products.map((product, index) => (
      <View key={index} style={styles.column}>
        <ProductCard product={product} imgProps={imgProps} style="plp-product-list" {...settings} />
      </View>
    ))}
  </View>
);

/**
 * Two scales meet here: price.value is the whole line in pesos, 2 x 3899900 = 7799800, while
 * unitPrice is one unit in hundredths, 389990000.
 */
const line: CartItem = {
  id: '9004',
  uniqueId: 'A1',
  quantity: 2,
  name: 'Sanduchera antiadherente Hogarix con parrilla',
  path: '/sanduchera-antiadherente-hogarix/p',
  images: [{ url: testPicture('sanduchera-antiadherente-hogarix') }],
  price: { value: 7799800, listPrice: 4599900, discountPercentage: 15 },
  unitPrice: 389990000,
  selectedSku: [
    { displayName: 'Color', value: 'Rojo' },
    { displayName: 'Talla', value: 'M' },
  ],
};
const offerings = [
  { id: '1', name: 'Instalación', price: 8990000 },
  { id: '2', name: 'Instalación con mangueras y desagüe nuevos', price: 123490000 },
];
/**
 * Replacing price as a whole also drops the list price and the discount of the line it copies.
 */
const gift = { ...line, unitPrice: 0, isFree: true, price: { value: 0 }, selectedSku: [] };

const Line = ({ product, unavailable }: { product: CartItem; unavailable?: boolean }) => (
  <ProductCard
    product={product}
    imgProps={imgProps}
    variant="cart"
    style="product-list-cart"
    unavailable={unavailable}
  />
);

/**
 * Belongs to the line through parentItemId and has the same quantity. Its figures follow the same
 * scales: 2 x 329900 = 659800, and 32990000 for one.
 */
const warranty: CartItem = {
  id: '9900',
  uniqueId: 'W1',
  quantity: 2,
  name: 'Garantía extendida 24 meses',
  images: [{ url: testPicture('garantia-extendida') }],
  price: { value: 659800 },
  unitPrice: 32990000,
  isWarranty: true,
  parentItemId: line.uniqueId,
};

/**
 * Kept outside the component so that useCartLines gets the same array at each render.
 */
const inCart = [line, warranty];
/**
 * Only the line and its warranty are put in the cart. The cards after them are variants drawn from
 * props, and those made from line still carry its uniqueId; one has a simulated quantity of 1
 * against the 2 asked for.
 */
const InCart = () => {
  useCartLines(inCart);
  return (
    <>
      <Line product={line} />
      <Line product={warranty} />
      <Line product={gift} />
      <Line product={{ ...line, quantityCartSimulation: 1 }} />
      <Line product={line} unavailable />
      <Line product={{ ...line, offerings }} />
      <Line product={{ ...line, offerings, selectedOffering: offerings[1] }} />
    </>
  );
};

/** Lists know their products by their ids. */
const numbered = (product: NormalizedProduct, id: number) => ({ ...product, id: String(id) });

/**
 * The position that map passes becomes the id, from 0 to 4. Without it, rice, plain and soldOut
 * would share an id and the list could not tell them apart.
 */
const Shelf = () => (
  <WithContent>
    <ShelfCards
      products={[rice, egg, stove, plain, soldOut].map(numbered)}
      style="home-product-list-slider"
    />
  </WithContent>
);

const inExpress = (product: NormalizedProduct) => ({ ...product, isVrumo: true });

/**
 * The stove is left out of inExpress on purpose in the Vrumo piece, so that marked and unmarked
 * cards appear side by side.
 */
export const productCards: Section = {
  title: 'Tarjetas de producto',
  pieces: {
    'En un estante': Shelf,
    'En dos columnas': () => <Pairs products={[rice, stove, egg, sponsored, soldOut, plain]} />,
    'En la tienda Vrumo también': () => (
      <WithContent>
        <Pairs
          products={[inExpress(rice), stove, inExpress(egg), inExpress(sponsored)]}
          besideExpress
        />
      </WithContent>
    ),
    'Con marcas': () => <Pairs products={[sponsored, egg]} flagsFiltered={flagsFiltered} />,
    'Nombre cortado': () => <Pairs products={[stove]} maxCharts={30} />,
    Relacionados: () => <Pairs products={[stove, eggSoldOut]} variant="related" />,
    'En el carrito': InCart,
  },
};

/**
 * Half the width for each card, with wrapping, is what makes the two columns; an odd last card
 * stays on the left.
 */
const styles = StyleSheet.create({
  columns: { flexDirection: 'row', flexWrap: 'wrap' },
  column: { width: '50%' },
});
