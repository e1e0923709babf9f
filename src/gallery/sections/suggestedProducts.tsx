/*
 * Shows the products that the chat suggests, as a row of cards and as the detail of one product.
 * Product ids drive it all: the pieces pass ids, the hooks receive them, and `productNamed` builds
 * a catalogue product from the matching entry in `goods`. Special ids make a request hang or fail.
 * Each piece keeps its chosen sizes in its own state, keyed by product slug.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { testPicture } from '@/content/pictures';
import type { HookInput } from '@/framework/documents';
import type { CartItem } from '@/state/cart/types';
import { product, seller, teaser } from '@/state/catalog/catalogFixtures';
import { NormalizeProduct } from '@/state/catalog/normalizers/NormalizeProduct';
import { NormalizeProductDetail } from '@/state/catalog/normalizers/NormalizeProductDetail';
import type { CatalogProduct, CommercialOffer } from '@/state/catalog/types';
import type { SkuSelection } from '@/state/product/skuChoice';
import { ChatProductDetail } from '@/store/components/Custom/NuaChat/ChatProductDetail';
import { ChatProductSlot } from '@/store/components/Custom/NuaChat/ChatProductSlot';

import type { Section } from '../Section';
import { useCartLines } from '../useCartLines';

interface Good {
  name: string;
  brand: string;
  /**
   * Without a picture the product is built with an empty image list.
   */
  picture?: string;
  /**
   * Holds just the values that matter to the example; the `seller` fixture builds the full offer
   * from them.
   */
  offer: Partial<CommercialOffer>;
  /** The product's sizes, each of which has a SKU of its own. */
  sizes?: string[];
}

/**
 * Returned as a list, because an offer's `teasers` is one.
 */
const byCard = (amount: string, table = 'tablapreciostcn') => [
  teaser(table, { PromotionalPriceTableItemsDiscount: amount }),
];

/**
 * The keys are product ids without their trailing digits, so a key must not end in a digit itself.
 */
const goods: Record<string, Good> = {
  arroz: {
    name: 'Arroz blanco premium Granavera x 1 kg',
    brand: 'Granavera',
    picture: 'arroz-blanco-premium-granavera-x-1-kg',
    offer: { Price: 5450, ListPrice: 5450 },
  },
  huevo: {
    name: 'Huevo rojo AA Gallinita Azul x 30 un',
    brand: 'Gallinita Azul',
    picture: 'huevo-rojo-aa-gallinita-azul-x-30-un',
    offer: { Price: 17910, ListPrice: 19900, teasers: byCard('1990') },
  },
  sanduchera: {
    name: 'Sanduchera antiadherente Hogarix con parrilla intercambiable, 4 puestos y temporizador',
    brand: 'Electrodomésticos Hogarix de Colombia',
    picture: 'sanduchera-antiadherente-hogarix',
    offer: { Price: 3899900, ListPrice: 4599900, teasers: byCard('400000', 'tablaprecioscodensa') },
  },
  camiseta: {
    name: 'Camiseta básica de algodón',
    brand: 'Telares',
    offer: { Price: 29900, ListPrice: 29900 },
    sizes: ['XS', 'S', 'M', 'L', 'XL', 'XXL', 'XXXL'],
  },
  agotado: { name: 'Panela', brand: 'Trapiche', offer: { AvailableQuantity: 0 } },
};

/**
 * Trailing digits are dropped to find the good but kept in the id and link. So `arroz3` has the
 * data of `arroz` and the link `/arroz3/p`, which lets one good appear several times as different
 * products. An id without an entry throws, so ids that stand for an outcome must be handled before
 * this call.
 */
function productNamed(productId: string): CatalogProduct {
  const { name, brand, picture, offer, sizes = [] } = goods[productId.replace(/\d+$/, '')]!;
  const images = picture ? [{ imageUrl: testPicture(picture) }] : [];
  // Stock follows the position, modulo 3: XS has 0, S has 1, M has 2 and L has 0 again. It comes
  // after the spread so that it replaces any quantity in the offer.
  const skus = sizes.map((size, place) => ({
    itemId: `${productId}-${size}`,
    images,
    variations: [{ name: 'Talla', values: [size] }],
    sellers: [seller({ ...offer, AvailableQuantity: place % 3 })],
  }));
  // A good without sizes still needs one SKU, which then takes the product's own id.
  return product(
    sizes.length > 0 ? skus : [{ itemId: productId, images, sellers: [seller(offer)] }],
    {
      productId,
      productName: name,
      brand,
      link: `/${productId}/p`,
      linkText: productId,
      skuSpecifications: sizes.length
        ? [{ field: { name: 'Talla' }, values: sizes.map((size) => ({ name: size })) }]
        : [],
    },
  );
}

/**
 * One special id decides the whole request: `lento` beside `arroz` holds back both. Otherwise the
 * products come back in the order asked for.
 */
async function useProductPersonalizeById({ input }: HookInput = {}) {
  const { values } = input as { values: string[] };
  if (values.includes('lento')) return new Promise<never>(() => {});
  if (values.includes('perdido')) return null;
  const productsByIdentifier = values.map(productNamed);
  return { useProductPersonalizeById: { productsByIdentifier } };
}

/**
 * `camiseta2` has the same data as `camiseta` in a request by id, but its detail fails here. That
 * gives a product that is known while its sizes are not.
 */
async function useProduct({ input }: HookInput = {}) {
  const { slug } = input as { slug: string };
  if (slug === 'camiseta2') return null;
  return { useProduct: { product: NormalizeProductDetail(productNamed(slug)) } };
}

/** As high as in the sheet of a small phone. */
const detailOf = (productId: string) =>
  function Detail() {
    const [selectedSku, setSelectedSku] = useState<Record<string, SkuSelection>>({});
    // The normaliser returns pages, so the product is the first one of the first page; a single
    // product went in, so it is expected to be there.
    const [{ products = [] }] = NormalizeProduct([productNamed(productId)]);
    return (
      <View style={{ height: 512, marginHorizontal: -16 }}>
        <ChatProductDetail
          product={products[0]!}
          messageKey={productId}
          selectedSku={selectedSku}
          onChangeSku={(slug, choices) => setSelectedSku({ ...selectedSku, [slug]: choices })}
          onClose={() => {}}
        />
      </View>
    );
  };

const suggesting = (...productIds: string[]) =>
  function Suggestion() {
    // A change copies the other slugs' choices, so picking a size for one product keeps those of
    // its neighbours.
    const [selectedSku, setSelectedSku] = useState<Record<string, SkuSelection>>({});
    return (
      <ChatProductSlot
        messageKey={productIds.join()}
        productIds={productIds}
        selectedSku={selectedSku}
        onChangeSku={(slug, choices) => setSelectedSku({ ...selectedSku, [slug]: choices })}
        onOpenProductDetail={() => {}}
        onProceedToCheckout={() => {}}
      />
    );
  };

/**
 * Made once, outside `InCart`; making it during a render would give a new component type each time
 * and reset its state.
 */
const Rice = suggesting('arroz1');
/**
 * The id equals the suggested one, digit included, so that the cart line belongs to that card.
 */
const lines: CartItem[] = [{ id: 'arroz1', uniqueId: 'A1', quantity: 2 }];
const InCart = () => {
  useCartLines(lines);
  return <Rice />;
};

export const suggestedProducts: Section = {
  title: 'Productos que sugiere Nua',
  hooks: { useProductPersonalizeById, useProduct },
  pieces: {
    'Más de cinco, uno de varias tallas': suggesting(
      'huevo',
      'camiseta',
      'sanduchera',
      'arroz',
      'arroz3',
      'arroz4',
    ),
    'En el carrito': InCart,
    'Sin sus tallas': suggesting('camiseta2'),
    Agotados: suggesting('agotado'),
    Cargando: suggesting('lento', 'arroz'),
    'Sin conexión': suggesting('perdido'),
    'Más info, de varias tallas': detailOf('camiseta'),
    'Más info, más barato con tarjeta': detailOf('sanduchera'),
    'Más info, sin conexión': detailOf('camiseta2'),
    'Más info, agotado': detailOf('agotado'),
  },
};
