import type { LastCravingSettings } from '@/state/checkout/types';

export interface ModalGuestEmailProps {
  showModalGuestEmail: boolean;
  setShowModalGuestEmail: (isShown: boolean) => void;
  /** Opens or closes the last offer. */
  setModalLastCraving: (isShown: boolean) => void;
  /** The summary's sheet. */
  style: string;
  modalLastCravingProps?: LastCravingSettings;
  /** The collection that the cart's goods belong to; empty for others. */
  modalProductListQuery: number | '';
}

/** Asks who isn't signed in for the e-mail address that the order goes by. */
export const ModalGuestEmail = (_: ModalGuestEmailProps) => null;
