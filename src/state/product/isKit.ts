import type { NormalizedProductDetail } from '../catalog/types';

/** A kit is sold by its parts: the customer chooses how many of each. */
export const isKit = ({ items }: Pick<NormalizedProductDetail, 'items'>): boolean =>
  items.some(({ kitItems }) => !!kitItems?.length);
