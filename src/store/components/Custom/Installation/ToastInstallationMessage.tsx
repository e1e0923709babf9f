import type { CartItem } from '@/state/cart/types';

interface ToastInstallationMessageProps {
  /** The sheet of the line's card. */
  style?: string;
  product: CartItem;
}

/** Offers the services that a product can be installed with. */
export const ToastInstallationMessage = (_: ToastInstallationMessageProps) => null;
