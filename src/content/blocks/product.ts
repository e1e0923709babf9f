/*
 * Describes the product page as a single detail node plus the message node.
 */
import { notifyOnMessage } from './furniture';
import { restrictedProductMessages } from './restrictedMessages';
import type { ContentBlock } from './types';

/**
 * Uses the longer restriction notices, which end with the name of the sales policy; product lists
 * take the short ones.
 */
export const product: ContentBlock = {
  importContext: [
    'useProduct',
    'useAlsoViewedUpsell',
    'useCrossellingProducts',
    'useProductPersonalizeById',
  ],
  children: [
    {
      componentName: 'product-detail',
      props: {
        context: 'useProduct',
        style: 'default-product-detail',
        stylesProductList: 'home-product-list-slider',
        restrictedMessages: restrictedProductMessages,
      },
    },
    notifyOnMessage,
  ],
};
