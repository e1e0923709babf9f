import type { WarrantyOffer } from '@/state/warranty/types';

interface AddWarrantyButtonProps extends Pick<
  WarrantyOffer,
  'productWarrantyMonths' | 'productWarrantyPrice'
> {
  isChosen: boolean;
  onWarrantyChange: (isChosen: boolean) => void;
}

/** Whether the customer wants the extended warranty of an appliance. */
export function AddWarrantyButton(_: AddWarrantyButtonProps) {
  return null;
}
