import type { Area } from './area';
import { catalog } from './catalog';
import { checkout } from './checkout';
import { customers } from './customers';
import { framework } from './framework';
import { identity } from './identity';
import { orders } from './orders';
import { sessions } from './sessions';

export const areas: Area[] = [
  catalog,
  checkout,
  customers,
  framework,
  identity,
  orders,
  sessions,
];
