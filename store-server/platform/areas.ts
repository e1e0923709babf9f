import type { Area } from './area';
import { assistant } from './assistant';
import { auctions } from './auctions';
import { catalog } from './catalog';
import { chainOrders } from './chainOrders';
import { chainSignIn } from './chainSignIn';
import { checkout } from './checkout';
import { courier } from './courier';
import { customers } from './customers';
import { delivery } from './delivery';
import { framework } from './framework';
import { loyalty } from './loyalty';
import { members } from './members';
import { notOffered } from './notOffered';
import { offerings } from './offerings';
import { orderDetails } from './orderDetails';
import { orders } from './orders';
import { personalData } from './personalData';
import { platformSignIn } from './platformSignIn';
import { providerSignIn } from './providerSignIn';
import { recommendations } from './recommendations';
import { search } from './search';
import { sessions } from './sessions';
import { settings } from './settings';
import { tokens } from './tokens';

export const areas: Area[] = [
  assistant,
  auctions,
  catalog,
  chainOrders,
  chainSignIn,
  checkout,
  courier,
  customers,
  delivery,
  framework,
  loyalty,
  members,
  notOffered,
  offerings,
  orderDetails,
  orders,
  personalData,
  platformSignIn,
  providerSignIn,
  recommendations,
  search,
  sessions,
  settings,
  tokens,
];
