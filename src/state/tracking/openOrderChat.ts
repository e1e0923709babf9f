import { linkTo } from '@/framework/navigation/linkTo';

interface Chat {
  orderId: string;
  /** Empty when the courier has no chat for the order; the screen then says so. */
  chatUrl?: string;
}

/** Opens the screen on which a customer writes to whoever works on their order. */
export function openOrderChat({ orderId, chatUrl = '' }: Chat): void {
  linkTo(
    `/chat_web_frame?orderId=${encodeURIComponent(orderId)}&chatUrl=${encodeURIComponent(chatUrl)}`,
  );
}
