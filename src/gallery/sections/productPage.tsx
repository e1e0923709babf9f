/*
 * Shows the price area, the purchase bar and the whole-page states of a product page. Small
 * factories turn a price or a failure flag into a component, and each component fetches the same
 * style sheet as it renders.
 */
import { View } from 'react-native';

import { useStyles } from '@/framework/styles/useStyles';
import { priceOf } from '@/state/catalog/cardFixtures';
import type { ProductPrice } from '@/state/catalog/types';
import { BarNote } from '@/store/components/Custom/ProductDetail/BarNote';
import { PageProblem } from '@/store/components/Custom/ProductDetail/notes';
import { PageWaiting } from '@/store/components/Custom/ProductDetail/PageWaiting';
import {
  AwaitedPrices,
  ProductPrices,
} from '@/store/components/Custom/ProductDetail/ProductPrices';

import type { Section } from '../Section';

/**
 * This is a hook, so it is called inside the components that the factories return and not in the
 * factories, which run at module load.
 */
const usePageSheet = () => useStyles('default-product-detail');
const retry = () => {};

/**
 * `fields` states what differs from a plain price. In the card example the 28 percent leads from
 * 14999900 to the card price of 10799900; the ordinary price of 12345600 is only about 18 percent
 * lower.
 */
const costing = (value: number, fields?: Partial<ProductPrice>) =>
  function Prices() {
    return <ProductPrices product={{ price: priceOf(value, fields) }} sheet={usePageSheet()} />;
  };

const bar = (hasFailed: boolean) =>
  function Bar() {
    return <BarNote sheet={usePageSheet()} hasFailed={hasFailed} retry={retry} />;
  };

const Waiting = () => (
  <View style={{ height: 560 }}>
    <PageWaiting sheet={usePageSheet()} />
  </View>
);

export const productPage: Section = {
  title: 'Página de un producto',
  pieces: {
    'Un precio': costing(5450),
    'Con descuento': costing(1124900, { listPrice: 1499900, discountPercentage: 25 }),
    'Más barato con tarjeta': costing(12345600, {
      listPrice: 14999900,
      discountPercentage: 28,
      tcDiscount: { id: 'tcnPrice', value: 10799900 },
      sellerName: 'Electrodomésticos y Tecnología del Valle de Aburrá',
    }),
    Agotado: costing(5450, { AvailableQuantity: 0 }),
    'Mientras llega el precio': AwaitedPrices,
    'Mientras llega lo que se compra': bar(false),
    'Si no llega': bar(true),
    'Mientras llega todo': Waiting,
    'Un producto que no existe': () => (
      <PageProblem isExpress={false} problem="missing" retry={retry} />
    ),
    'Un producto que no llega': () => (
      <PageProblem isExpress={false} problem="failure" retry={retry} />
    ),
  },
};
