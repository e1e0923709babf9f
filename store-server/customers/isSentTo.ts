import type { Product } from '../catalog/types';
import { getsAppliancesAlone } from './getsAppliancesAlone';

/** Whether the stores bring a product to that postal code. */
export const isSentTo = (postalCode: string, { categories: [department] }: Product): boolean =>
  !getsAppliancesAlone(postalCode) || department!.name === 'Electrodomésticos y Tecnología';
