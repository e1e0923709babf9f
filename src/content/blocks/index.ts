import type { Blocks } from '@/framework/documents';

import { comingSoon } from './comingSoon';
import type { ContentBlock } from './types';

const home: ContentBlock = {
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
};

export const blocks = { ...comingSoon, 'store.home': home } satisfies Blocks;
