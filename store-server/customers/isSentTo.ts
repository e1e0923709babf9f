import type { Product } from '../catalog/types';
import { getsAppliancesAlone } from './getsAppliancesAlone';

export const isAppliance = ({ categories: [department] }: Product): boolean =>
  department!.name === 'Electrodomésticos y Tecnología';

/** Whether the stores bring a product to that postal code. */
export const isSentTo = (postalCode: string, product: Product): boolean =>
  !getsAppliancesAlone(postalCode) || isAppliance(product);
