import type { ComponentType } from 'react';

import type { IconProps } from '@/framework/documents';

import { arrows } from './arrows';
import { brand } from './brand';
import { emptyPlaces } from './emptyPlaces';
import { loyalty } from './loyalty';
import { payments } from './payments';
import { places } from './places';
import { signs } from './signs';
import { things } from './things';

/** The icons that are pictures of one thing, by name. */
export const pictures = {
  ...arrows,
  ...brand,
  ...emptyPlaces,
  ...loyalty,
  ...payments,
  ...places,
  ...signs,
  ...things,
} satisfies Record<string, ComponentType<IconProps>>;
