/** The shopping assistant: its avatar, the conversation, and the products in it. */
export const nuaChat = {
  'styles.nua-chat': {},
  'styles.nua-suggested-product': {},
  'styles.nua-chat-add-to-cart': {},
  'styles.nua-chat-detail-atc': {},
};
