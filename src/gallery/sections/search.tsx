/*
 * Shows the search field, the card of a suggested product and the matches of the express store.
 * The search fields are block nodes described by data, while the other pieces are components. For
 * the matches, the term given to a piece also picks its outcome: the section's `useSearch` hook
 * looks the term up in `found`, so no real search is needed.
 */
import { StyleSheet, View } from 'react-native';

import { testPicture } from '@/content/pictures';
import type { BlockNode } from '@/framework/documents';
import { useStyles } from '@/framework/styles/useStyles';
import { priceOf, rice } from '@/state/catalog/cardFixtures';
import type { NormalizedProduct } from '@/state/catalog/types';
import { ChipsItems } from '@/store/components/Custom/SearchInput/ChipsItems';
import { ExpressMatches } from '@/store/components/Custom/SearchInput/ExpressMatches';
import { SearchRelatedProductCard } from '@/store/components/Custom/SearchInput/SearchRelatedProductCard';

import type { Section } from '../Section';

/**
 * `props` is spread last, so a piece can replace a default, as the menu piece does with `style`.
 */
const bar = (props: object): BlockNode => ({
  componentName: 'search-input',
  props: { redirectTo: '/plp-search/?term={term}', style: 'input-search-plp', ...props },
});

/**
 * `pum` is cleared before the overrides are spread, so a piece can put it back. `{ price:
 * undefined, pum: 12 }` gives the rice without a price but with that `pum`, because an explicit
 * undefined also replaces the fixture's value.
 */
const suggested = (product: Partial<NormalizedProduct>) =>
  function Suggested() {
    return (
      <SearchRelatedProductCard
        product={{ ...rice, pum: undefined, ...product }}
        onSubmit={() => {}}
      />
    );
  };

/** What the express store finds for a term. Without an answer, the search has failed. */
const found: Record<string, NormalizedProduct[]> = {
  arroz: [rice, { ...rice, id: '2', price: priceOf(5290, { listPrice: 6900 }) }],
  'leche de almendras sin azúcar añadida': [],
};

/**
 * The term must match a key of `found` exactly to get an answer; `panela` has no entry and so
 * shows the failure.
 */
const matches = (term: string) =>
  function Matches() {
    // The sheet comes after `styles.panel` in the style list, so it wins wherever both set the
    // same property.
    const sheet = useStyles('header-search-vrumo');
    return (
      <View style={[styles.panel, sheet.containerModal]}>
        <ExpressMatches sheet={sheet} term={term} onSubmit={() => {}} />
      </View>
    );
  };

/**
 * The 24 percent of the suggested offer leads from 4599900 to the card price of 3499900; the price
 * of 3899900 is only about 15 percent lower.
 */
export const search: Section = {
  title: 'Búsqueda',
  pieces: {
    'search-input': bar({}),
    'search-input, en el menú': bar({
      style: 'categories-search',
      text: 'Busca por producto, subcategoría…',
      isMenuPage: true,
    }),
    'search-input, un botón': bar({ singleButton: true, colorButton: '#005CA9' }),
    'Producto sugerido, con tarjeta y oferta': suggested({
      name: 'Sanduchera antiadherente Hogarix con parrilla intercambiable, 4 puestos',
      images: [{ url: testPicture('sanduchera-antiadherente-hogarix') }],
      price: priceOf(3899900, {
        listPrice: 4599900,
        discountPercentage: 24,
        tcDiscount: { id: 'tcnPrice', value: 3499900 },
      }),
      payXGetYFlagItem: { buyOneGetOne: { name: 'Paga 2 - Lleva 3', payX: '2', getY: '3' } },
    }),
    'Producto sugerido, agotado y sin imagen': suggested({ price: undefined, pum: 12 }),
    'Vrumo, un término muy buscado': () => (
      <View style={styles.chips}>
        <ChipsItems name="galletas de avena" onSubmitRecentSearches={() => {}} />
      </View>
    ),
    'Vrumo, con coincidencias': matches('arroz'),
    'Vrumo, sin coincidencias': matches('leche de almendras sin azúcar añadida'),
    'Vrumo, sin conexión': matches('panela'),
  },
  hooks: {
    // An empty list is truthy and gives a page with `recordsFiltered` 0, meaning nothing was
    // found. An unknown term gives undefined, which is passed on as a missing answer, so the two
    // cases stay distinct.
    async useSearch(asked) {
      const products = found[(asked?.input as { term: string }).term];
      return {
        useSearch: products && { products: [{ recordsFiltered: products.length, products }] },
      };
    },
  },
};

const styles = StyleSheet.create({
  chips: { flexDirection: 'row' },
  panel: { height: 440, flexGrow: 0, flexBasis: 'auto' },
});
