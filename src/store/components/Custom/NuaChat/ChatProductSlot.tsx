import type { NormalizedProduct } from '@/state/catalog/types';
import type { Choices } from '@/state/product/skuChoice';

export interface ChatProductSlotProps {
  productIds: string[];
  /** What was chosen of the products in this chat, by their slugs: the detail shares it. */
  selectedSku: Record<string, Choices>;
  onChangeSku: (slug: string, choices: Choices) => void;
  onOpenProductDetail: (product: NormalizedProduct) => void;
  /** Called before the cart is opened. */
  onProceedToCheckout: () => void;
}

/** The products that a message of the assistant names. */
export function ChatProductSlot(_props: ChatProductSlotProps) {
  return null;
}
