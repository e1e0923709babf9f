/*
 * Shows product shelves and the personalised recommenders, fed by one small catalogue instead of a
 * server. `goods` is expanded once into raw catalogue products, which the hooks then return,
 * either normalised for searches or raw for lookups by id. A shelf picks its outcome through its
 * `collection` prop, which `useSearch` checks against `answers`. The recommender for the signed-in
 * user also needs a machine host that starts out authorised.
 */
import { assetPicture, testPicture } from '@/content/pictures';
import type { BlockNode, HookInput } from '@/framework/documents';
import { createMachineHost } from '@/framework/machines/createMachineHost';
import { GlobalStateContext } from '@/framework/machines/GlobalStateContext';
import { NormalizeProduct } from '@/state/catalog/normalizers/NormalizeProduct';
import type { CatalogProduct } from '@/state/catalog/types';
import { machine } from '@/state/machines/machine';
import { machineActions } from '@/state/machines/machineActions';
import { ProductPersonalizeCrosselling } from '@/store/components/Custom/ProductShowcase/ProductPersonalizeCrosselling';
import { ProductPersonalizeRecommender } from '@/store/components/Custom/ProductShowcase/ProductPersonalizeRecommender';
import { ProductPersonalizeUpselling } from '@/store/components/Custom/ProductShowcase/ProductPersonalizeUpselling';

import type { Section } from '../Section';

/**
 * The fields are read by position when `products` is built, so their order matters, above all for
 * the two prices.
 */
type Good = [name: string, picture: string, price: number, listPrice: number];

/**
 * Equal prices, as in the last two rows, mean no reduction. The first and last rows share a name
 * and picture and differ in price.
 */
const goods: Good[] = [
  ['Arroz blanco premium Granavera', 'arroz-blanco-premium-granavera-x-1-kg', 3810, 5450],
  ['Sanduchera antiadherente Hogarix', 'sanduchera-antiadherente-hogarix', 3899900, 4599900],
  ['Huevo rojo AA Gallinita Azul x 30', 'huevo-rojo-aa-gallinita-azul-x-30-un', 17910, 17910],
  ['Arroz blanco premium Granavera', 'arroz-blanco-premium-granavera-x-1-kg', 5450, 5450],
];

const products = goods.map(([productName, picture, Price, ListPrice], index): CatalogProduct => {
  // Ids come from the position, because names repeat. The first row gets `1`, which `related`
  // refers to, so reordering the rows changes which product that is.
  const id = String(index + 1);
  const commertialOffer = { Price, ListPrice, AvailableQuantity: 7 };
  return {
    productId: id,
    productName,
    brand: 'Granavera',
    link: `/${picture}/p`,
    items: [
      {
        itemId: id,
        images: [{ imageUrl: testPicture(picture) }],
        sellers: [{ sellerId: '1', sellerName: 'Norvanta', commertialOffer }],
      },
    ],
  };
});

/** Collections that answer in a way of their own. */
const answers: Record<string, unknown> = {
  slow: new Promise(() => {}),
  lost: null,
  empty: { useSearch: { products: [{ recordsFiltered: 0, products: [] }] } },
};

/**
 * Without a `collection` the name is empty and has no entry in `answers`, so the whole catalogue
 * is returned as one page. With `slow`, the returned promise never settles and the shelf goes on
 * waiting.
 */
async function useSearch({ input }: HookInput = {}) {
  const { collection = '' } = input as { collection?: string };
  // Tests for the key and not the value, because the answer for `lost` is null and a truthiness
  // check would fall through to the products.
  if (collection in answers) return answers[collection] as null;
  const [page] = NormalizeProduct({ recordsFiltered: products.length, products });
  return { useSearch: { products: [page] } };
}

/**
 * Overrides come last, so `textLink: undefined` takes the link away from a shelf.
 */
const shelf = (props: object): BlockNode => ({
  componentName: 'product-showcase',
  styles: 'default-slider-custom',
  props: {
    text: 'Supermercado',
    description: 'Todo lo que necesitas para tu día',
    textLink: 'Ver todas',
    redirecTo: 'plp-search/supermercado',
    stylesProductList: 'home-product-list-slider',
    ...props,
  },
});
const tab = (text: string) => ({ text, type: 'department', value: text });

/**
 * Built once for the module and shared by both recommender pieces. The app's machine is copied and
 * not changed; under `authentication` just `config` is carried over, with a new initial state.
 */
const signedIn = createMachineHost({
  machine: {
    ...machine,
    authentication: {
      config: { ...machine.authentication.config!, initial: 'authorized' },
    },
  },
  machineActions,
});

/**
 * `subtitle` defaults to true so that the component can be listed as a piece without props.
 */
const ForYou = ({ subtitle = true }) => (
  <GlobalStateContext value={signedIn}>
    <ProductPersonalizeRecommender
      props={{
        subTitleCopy: 'Disfruta lo que mejor se adapta a ti',
        uriImage: assetPicture('fondo-recomendados'),
        isActiveShowCaseCms: true,
        isActiveHeaderSubTitleCms: subtitle,
      }}
    />
  </GlobalStateContext>
);

/**
 * Carries ids only; the products themselves come from `useProductPersonalizeById`.
 */
const recommended = {
  recommendations: { productList: products.map(({ productId }) => productId) },
  copyGenAI: 'Ana, esto es para ti',
};
const related = { itemId: '1', categories: [], style: 'default-product-detail' };

export const shelves: Section = {
  title: 'Vitrinas',
  hooks: {
    useSearch,
    useGetUserID: async () => ({ useGetUserID: { userId: '1' } }),
    useAlsoViewedRecommender: async () => ({ useAlsoViewedRecommender: recommended }),
    // A null answer is what puts the upselling piece in its state without a connection.
    useAlsoViewedUpsell: async () => null,
    useCrossellingProducts: async () => ({ useCrossellingProducts: recommended }),
    // Returns the whole catalogue whatever ids are asked for, which fits because `recommended`
    // lists exactly those ids.
    useProductPersonalizeById: async () => ({
      useProductPersonalizeById: { productsByIdentifier: products },
    }),
  },
  pieces: {
    'product-showcase': shelf({}),
    'product-showcase, con título largo': shelf({
      text: 'Electrodomésticos, tecnología y todo para tu hogar',
    }),
    'product-showcase, con pestañas': shelf({
      collections: ['Supermercado', 'Droguería', 'Hogar', 'Juguetería', 'Moda'].map(tab),
    }),
    'product-showcase, cargando': shelf({ collection: 'slow' }),
    'product-showcase, sin conexión': shelf({ collection: 'lost' }),
    'product-showcase, los más populares sin productos': shelf({
      text: 'Los más populares',
      textLink: undefined,
      isMostPopular: true,
      collection: 'empty',
    }),
    'product-recommender-for-you': ForYou,
    'product-recommender-for-you, sin subtítulo': () => <ForYou subtitle={false} />,
    'ProductPersonalizeCrosselling, de un producto': () => (
      <ProductPersonalizeCrosselling {...related} />
    ),
    'ProductPersonalizeUpselling, sin conexión': () => <ProductPersonalizeUpselling {...related} />,
  },
};
