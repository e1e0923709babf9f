import { linkTo } from '@/framework/navigation/linkTo';

interface Chat {
  orderId: string;
  /** Empty as long as the courier has none: the screen says so. */
  chatUrl?: string;
}

/** Opens the screen on which a customer writes to whoever works on their order. */
export function openOrderChat({ orderId, chatUrl = '' }: Chat): void {
  linkTo(
    `/chat_web_frame?orderId=${encodeURIComponent(orderId)}&chatUrl=${encodeURIComponent(chatUrl)}`,
  );
}
