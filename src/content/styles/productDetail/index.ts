import { benefits } from './benefits';
import { description } from './description';
import { fractions } from './fractions';
import { frame } from './frame';
import { guestModal } from './guestModal';
import { prices } from './prices';
import { purchase } from './purchase';
import { sellerAndFlags } from './sellerAndFlags';
import { signInModal } from './signInModal';
import { warranty } from './warranty';

const sheet = {
  ...frame,
  ...prices,
  ...description,
  ...purchase,
  ...guestModal,
  ...signInModal,
  ...sellerAndFlags,
  ...fractions,
  ...benefits,
};

/** The product page, and the product inside the chat, which looks alike. */
export const productDetail = {
  'styles.default-product-detail': sheet,
  'styles.nua-product-detail': sheet,
  ...warranty,
};
