import type { NormalizedProduct } from '@/state/catalog/types';

import type { ChatProductSlotProps } from './ChatProductSlot';

export interface ChatProductDetailProps extends Pick<
  ChatProductSlotProps,
  'selectedSku' | 'onChangeSku'
> {
  product: NormalizedProduct;
  /** Leads back to the conversation. */
  onClose: () => void;
}

/** Everything about a product, in the place of the conversation. */
export function ChatProductDetail(_props: ChatProductDetailProps) {
  return null;
}
