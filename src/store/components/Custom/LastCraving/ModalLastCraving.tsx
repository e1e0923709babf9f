import type { LastCravingSettings } from '@/state/checkout/types';

export interface ModalLastCravingProps {
  /** Whoever opens it asks `hasLastCraving` first: with nothing to show the way leads straight to the checkout. */
  showModalLastCraving: boolean;
  setModalLastCraving: (isShown: boolean) => void;
  /** The summary's sheet. */
  style: string;
  modalLastCravingProps?: LastCravingSettings;
  /** The screen is busy with the cart. */
  loading: boolean;
}

/** A last look at products that go with the cart, before the customer pays. */
export const ModalLastCraving = (_: ModalLastCravingProps) => null;
