import type { ComponentType } from 'react';

import type { IconProps } from '@/framework/documents';

import { account } from './drawings/account';
import { arrows } from './drawings/arrows';
import { cartThings } from './drawings/cart';
import { faces } from './drawings/faces';
import { norvanta } from './drawings/norvanta';
import { orders } from './drawings/orders';
import { signs } from './drawings/signs';
import { things } from './drawings/things';
import { pictures } from './pictures';

/** The icons that documents can name. */
export const icons = {
  ...account,
  ...arrows,
  ...cartThings,
  ...faces,
  ...norvanta,
  ...orders,
  ...signs,
  ...things,
  ...pictures,
} satisfies Record<string, ComponentType<IconProps>>;
