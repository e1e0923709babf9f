import type { CmsManagerContext } from '@/state/machines/cmsManager/types';

import { jacket, television } from './eva';
import type { Opening } from './openPhone';

export interface Row extends Opening {
  /** Requests whose answers an earlier screen has had spoiled, and that mean something else here. */
  again?: string[];
  /** Requests that get no answer. */
  unanswered?: string[];
  /** The sections of the content configuration that this screen uses. */
  sections?: (keyof CmsManagerContext)[];
  /** How many entries of each list are drawn: with one alone it is what `press` opens. */
  entries?: number;
}

/** An order with many lines. */
const order = { orderId: '1400000500008-01' };
const aProfile = 'query profile';
const anOrder = 'GET /api/oms/user/orders/:id';

/** Each answer is spoiled on the first of these screens that asks for it, so that the quick ones come first. */
export const rowsOf = (listId: string): Row[] => [
  { screen: 'lists' },
  { screen: 'list-detail', params: { listId }, again: ['query bySku'] },
  { screen: 'orders' },
  { screen: 'order-detail', params: order },
  { screen: 'order-status', params: order, again: [anOrder] },
  { screen: 'order-placed', params: { orderId: '1400000500008' } },
  {
    screen: 'plp-search',
    params: { department: 'supermercado' },
    sections: [
      'customFlags',
      'tCardPromotionFlags',
      'blockedCategories',
      'topSortActive',
      'configHeaderSubtotal',
    ],
  },
  {
    screen: 'product',
    params: { slug: jacket.slug },
    sections: ['configUpselling', 'configCrosselling'],
  },
  {
    screen: 'product',
    params: { slug: television.slug },
    sections: ['configExtendedWarranty'],
  },
  { screen: 'cart.customer' },
  { screen: 'categories', sections: ['megaMenu', 'configBarcode'] },
  {
    screen: 'my-profile.customer',
    // Only customers who aren't members are invited to become one.
    user: { isAmbrel: false },
    unanswered: ['POST /v1/api/userservice/membership', 'GET /v1/api/userservice/membership/own'],
    press: ['Únete gratis a Puntos Norvanta'],
    sections: ['bannerNoCQP', 'configCMS'],
  },
  { screen: 'my-account.customer', again: [aProfile] },
  { screen: 'address', again: [aProfile] },
  { screen: 'puntos_cirel' },
  { screen: 'qp_events' },
  {
    screen: 'know-more-qp',
    press: ['Ganadores', 'Ver ganadores'],
    leadsTo: 'winners-landing',
    again: ['GET /v1/api/userservice/events'],
  },
  { screen: 'my-promotions' },
  { screen: 'just-for-us' },
  { screen: 'my-raffles' },
  {
    screen: 'my-raffles',
    entries: 1,
    press: ['Ver Detalles'],
    leadsTo: 'my-raffles-details',
    again: ['GET /v1/api/userservice/raffle-information'],
  },
  { screen: 'my_allies' },
  { screen: 'home', sections: ['configVrumo', 'availableVrumoCMS', 'orderStateCopyNorvanta'] },
  {
    screen: 'home_vrumo',
    sections: ['ordersStatuses', 'pdpBenefits', 'plpBenefits'],
  },
];
