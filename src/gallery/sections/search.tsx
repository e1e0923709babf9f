import { testPicture } from '@/content/pictures';
import type { BlockNode } from '@/framework/documents';
import { priceOf, rice } from '@/state/catalog/cardFixtures';
import type { NormalizedProduct } from '@/state/catalog/types';
import { SearchRelatedProductCard } from '@/store/components/Custom/SearchInput/SearchRelatedProductCard';

import type { Section } from '../Section';

const bar = (props: object): BlockNode => ({
  componentName: 'search-input',
  props: { redirectTo: '/plp-search/?term={term}', style: 'input-search-plp', ...props },
});

const suggested = (product: Partial<NormalizedProduct>) =>
  function Suggested() {
    return (
      <SearchRelatedProductCard
        product={{ ...rice, pum: undefined, ...product }}
        onSubmit={() => {}}
      />
    );
  };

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
  },
};
