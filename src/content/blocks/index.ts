import type { Blocks, ScreenBlock } from '@/framework/documents';

/** Says that the screen is still being built. */
const later = (title: string): ScreenBlock => ({
  children: [
    { componentName: 'placeholder', props: { title } },
    { componentName: 'notify-on-message' },
  ],
});

export const blocks: Blocks = {
  'store.home': {
    importContext: ['useSearch'],
    children: [
      { componentName: 'header' },
      {
        componentName: 'product-showcase',
        name: 'CollectionOne',
        styles: 'default-slider-custom',
        props: {
          text: 'Supermercado',
          description: 'Todo los que necesitas para tu día',
          type: 'category-1',
          value: 'supermercado',
        },
      },
      { componentName: 'notify-on-message' },
    ],
  },
  'store.categories': later('Categorías'),
  'store.my-profile.customer': later('Mi cuenta'),
  'store.product': later('Producto'),
};
