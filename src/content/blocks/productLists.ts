/*
 * Builds the two search result screens from one template, so that they share their header,
 * category slider, sort options and restriction notices. `listScreen` takes the component that
 * draws the products, the address of the screen and any props that differ.
 */
import type { JsonRecord } from '@/framework/documents';

import type { HookName } from '../hooks';
import type { ComponentName } from '../sharedComponents';
import { notifyOnMessage } from './furniture';
import { restrictedMessages } from './restrictedMessages';
import type { ContentBlock } from './types';

/**
 * Both screens hold this same array. It covers the search itself and the auction for the first
 * places, with the reports of looks and taps; purchases are not reported from here.
 */
const hooks: HookName[] = [
  'useSearch',
  'useCategoryOrSearchAuction',
  'useSendAuctionEventsImpressions',
  'useSendAuctionEventsClicks',
  'useProductsByIdentifier',
  'useProductsByIdentifierSC',
  'useCategorySearch',
  'useTopSearches',
  'useProductSuggestions',
];

/**
 * Pairs the label that customers read with the sort value, so "Menor precio" goes with ascending
 * price.
 */
const orderBy = {
  options: [
    { name: 'Relevancia', value: 'OrderByScoreDESC' },
    { name: 'Más vendidos', value: 'OrderByTopSaleDESC' },
    { name: 'Menor precio', value: 'OrderByPriceASC' },
    { name: 'Mayor precio', value: 'OrderByPriceDESC' },
    { name: 'Mejor descuento', value: 'OrderByBestDiscountDESC' },
    { name: 'De la A a la Z', value: 'OrderByNameASC' },
    { name: 'Lo más nuevo', value: 'OrderByReleaseDateDESC' },
  ],
};

/** The list at the screen's address, under its name and the categories beside it. */
const listScreen = (
  componentName: ComponentName,
  path: string,
  props?: JsonRecord,
): ContentBlock => ({
  importContext: hooks,
  children: [
    {
      componentName: 'header-custom',
      props: {
        style: 'header-plp',
        iconNameLeft: 'BackIcon',
        iconLeftLogicGoBack: true,
        iconCart: true,
      },
    },
    {
      componentName: 'category-list-slider',
      props: {
        context: 'useCategorySearch',
        style: 'plp-categories-list-slider',
        redirectToSubcategory: `${path}/{term}`,
      },
    },
    {
      componentName,
      props: {
        style: 'plp-product-list',
        // Fills whole rows of two.
        quantityPerPage: 12,
        imgProps: { width: 140, height: 140 },
        buttonLists: true,
        orderBy,
        restrictedMessages,
        ...props,
      },
    },
    notifyOnMessage,
  ],
});

/**
 * Has no props of its own, so it shows the defaults. Its categories lead to `/plp-search/{term}`.
 */
export const plpSearch = listScreen('product-list-refactor', '/plp-search');

/**
 * These props are spread last, so this `style` replaces `plp-product-list`, while the page size of
 * 12 stays: six rows with the two columns set here. Categories lead to `/vrumo/plp-search/{term}`,
 * which keeps customers in this part of the app.
 */
export const plpSearchVrumo = listScreen('product-list', '/vrumo/plp-search', {
  style: 'plp-product-list-vrumo',
  numColumns: 2,
  plp: true,
  searchPlp: true,
});
