/*
 * Describes the screen with the list of categories. The session check and the order notices come
 * before the grid that holds the chat and the menu, and the message notifier closes the list
 * outside it.
 */
import { grid, notifyOnMessage, nuaChat, orderNotices, validateSession } from './furniture';
import type { ContentBlock } from './types';

/**
 * The order notices are an array of nodes and so are spread, while the other shared parts are
 * single nodes.
 */
export const categories: ContentBlock = {
  importContext: [
    'useCategorySearch',
    'useLogout',
    'useSearch',
    'useSearchWithoutCookies',
    'useProduct',
    'useAddToCart',
    'useCart',
    'useUpdateItemToCart',
    'useCartSimulation',
    'useGenerateCart',
    'useRevalidateToken',
    'useProductsByIdentifierSC',
    'useCreateSession',
    'useRemoveAllProductsCart',
    'useGetWhiteLabelsByGeo',
    'useCustomDataOrderForm',
    'getCurrentOrderStatus',
    'useOrderSearch',
    'useCategoryOrSearchAuction',
    'useOrderStatuses',
    'useGetMostPopular',
    'useSearchProduct',
    'useCustomDataOrderFormPersonalize',
    'useProductsByIdentifier',
    'useAlsoViewedRecommender',
    'useProductPersonalizeById',
    'useGetUserID',
  ],
  children: [
    validateSession,
    ...orderNotices,
    grid([
      nuaChat,
      { componentName: 'category-list', name: 'MegaMenu', props: { style: 'category-list' } },
    ]),
    notifyOnMessage,
  ],
};
