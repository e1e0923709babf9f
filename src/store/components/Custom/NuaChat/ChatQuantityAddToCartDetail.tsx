import { BottomBar, type BottomBarProps } from '../ProductDetail/BottomBar';

/** How much of the product the customer wants, and what puts it into the cart. */
export const ChatQuantityAddToCartDetail = (props: Omit<BottomBarProps, 'style'>) => (
  <BottomBar {...props} style="nua-chat-detail-atc" />
);
