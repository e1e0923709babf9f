import type { HookCommons } from '@/framework/commerce/types';
import { type AddedProduct, draftOf } from '@/state/cart/CartItemDraft';
import { lineOf, skuOf } from '@/state/cart/productLine';
import { isAddAddressFormFilled } from '@/state/cart/rules/isAddAddressFormFilled';
import type { CartProduct } from '@/state/cart/types';
import { useCartStore } from '@/state/cart/useCartStore';

import type { AddToCartButtonProps } from './AddToCartButton';
import {
  analyticsHandler,
  chatValues,
  logLastCravingAddition,
  logListAddition,
} from './analyticsHandler';
import { unitsOf, unitsOnCard } from './buttonState';
import { lacksWarranty, unwantedWarranties, warrantyOf } from './warrantyWish';

type Commons = Pick<HookCommons, 'StateMachine' | 'Navigation'>;

/** What a press on a card's button does. Nothing changes before the customer has an address. */
export async function pressOnCard(button: AddToCartButtonProps, commons: Commons): Promise<void> {
  const { product, analyticsTagAdd, collection, productsFractional = [] } = button;
  const { chosen } = unitsOnCard(skuOf(product), useCartStore.getState());
  const quantity = chosen || 1;

  if (button.isLastCraving) logLastCravingAddition(product, quantity);
  const isInChat = button.style === 'nua-chat-add-to-cart';
  const extra = isInChat ? chatValues(product, commons.Navigation.route()?.name) : undefined;
  analyticsHandler(product, analyticsTagAdd, collection, extra, quantity);

  if (!hasAddress(commons)) return askForAddress(commons);

  if (addsParts(button)) await applyKit(productsFractional);
  else if (chosen === 0) useCartStore.getState().updateCartItem(boughtOrDraft(button), 0);
  else useCartStore.getState().addItem(withWarranty(draftOf(product, button), button));

  if (button.isMostPopular || button.isActiveShowAnalytics) {
    logListAddition(product, quantity, analyticsTagAdd);
  }
}

/** What a press on the button of a product's page does: the cart changes first. */
export async function pressOnPage(button: AddToCartButtonProps, commons: Commons): Promise<void> {
  const { product, analyticsTagAdd, collection } = button;
  const cart = useCartStore.getState();
  const { chosen } = unitsOf(skuOf(product), cart);
  const quantity = chosen || 1;
  analyticsHandler(product, analyticsTagAdd, collection, undefined, quantity);

  const bought = boughtOrDraft(button);
  for (const { uniqueId } of unwantedWarranties(button, cart.items)) {
    await cart.updateQuantity(uniqueId, 0);
  }
  if (chosen !== 0 && lacksWarranty(button, cart.items)) {
    cart.addItem(withWarranty({ ...bought, quantity }, button));
  } else {
    cart.updateCartItem(bought, chosen ?? 1);
  }

  if (!hasAddress(commons)) askForAddress(commons);
}

/** As it stands at the press: the address may have changed since the button was drawn. */
const hasAddress = ({ StateMachine }: Commons) =>
  isAddAddressFormFilled(StateMachine.getData('geoManager')?.context.addAddressForm);

const askForAddress = ({ Navigation }: Commons): void => void Navigation.linkTo('/geo/address');

export const addsParts = ({ isFractional, productsFractional }: AddToCartButtonProps): boolean =>
  !!isFractional || !!productsFractional?.length;

const boughtOrDraft = (button: AddToCartButtonProps): CartProduct =>
  lineOf(skuOf(button.product), useCartStore.getState().items) ?? draftOf(button.product, button);

/** The product, and the warranty that covers as many units of it. */
function withWarranty(product: CartProduct, button: AddToCartButtonProps): CartProduct[] {
  const warranty = warrantyOf(button);
  const { id: parentItemId, quantity } = product;
  return warranty ? [product, { ...warranty, parentItemId, quantity }] : [product];
}

/** Has the cart take what was chosen of each part, as a line of its own. */
async function applyKit(parts: AddedProduct[]): Promise<void> {
  for (const product of parts) {
    const cart = useCartStore.getState();
    const { inCart, chosen = inCart } = unitsOf(skuOf(product), cart);
    if (chosen === inCart) continue;
    const part = { ...draftOf(product), quantity: chosen, isFractional: true };
    await (inCart > 0 ? cart.updateCartItem(part, chosen) : cart.addItem(part));
    // Other changes of the cart get their turn between the parts.
    await new Promise((resolve) => setTimeout(resolve, 50));
  }
}
