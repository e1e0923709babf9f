import type { Area } from './area';
import { catalog } from './catalog';
import { checkout } from './checkout';
import { customers } from './customers';
import { framework } from './framework';
import { identity } from './identity';
import { notOffered } from './notOffered';
import { offerings } from './offerings';
import { orderDetails } from './orderDetails';
import { orders } from './orders';
import { search } from './search';
import { sessions } from './sessions';
import { settings } from './settings';
import { tokens } from './tokens';

export const areas: Area[] = [
  catalog,
  checkout,
  customers,
  framework,
  identity,
  notOffered,
  offerings,
  orderDetails,
  orders,
  search,
  sessions,
  settings,
  tokens,
];
