import { StackActions, useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { linkTo } from '@/framework/navigation/linkTo';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { useLastingScreen } from '@/framework/screens/useCurrentBlock';
import { explainInTurn } from '@/framework/toasts/topToasts';
import { useCartStore } from '@/state/cart/useCartStore';
import { isSignedIn } from '@/state/session/isSignedIn';

import { confirmOrder } from '../confirmOrder';
import type { CartRestrictions } from '../types';
import { backUpAddress } from './backUpAddress';
import { openCheckoutPage, type CheckoutPage } from './openCheckoutPage';
import { orderGroupIn } from './orderGroupIn';
import type { PageParts } from './PageParts';
import { readyCart, type ReadyCart } from './readyCart';
import { reportExpiredSession } from './reportExpiredSession';
import { resyncAddress } from './resyncAddress';
import { useBankNote } from './useBankNote';
import { watchOrder } from './watchOrder';
import { isStorePage } from './webStore';

export type CheckoutProps = PageParts & {
  /** The notices about goods that not everybody may buy. */
  restrictedMessages?: CartRestrictions;
};

/** Closes the page that was opened last. A cart that covers it can lead to another checkout. */
let closeLast = () => {};

/**
 * The web store's checkout. While another screen covers it its page stays, since a bank's may be open there. Else it is
 * opened anew each time that its screen comes to the front.
 */
export function useCheckout(props: CheckoutProps = {}) {
  const { hooks } = useExtension();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const [attempt, setAttempt] = useState(0);
  const [page, setPage] = useState<CheckoutPage>();
  const hasBought = useRef(false);
  /** Whether the page that was left no longer shows who buys what. */
  const isOutdated = useRef<() => boolean>(undefined);
  const session = useRef<string>(undefined);
  useLastingScreen();
  const noteAddress = useBankNote(page?.orderFormId);

  const goToCart = () => navigation.dispatch(StackActions.popTo('cart'));
  const leave = useEffectEvent(goToCart);

  const onLoad = useEffectEvent(async (cart: ReadyCart, isHere: () => boolean) => {
    const opened = await openCheckoutPage(cart, hooks, props);
    if (!isHere()) return;
    if (!opened) return leave();
    // Only after the cart was told who buys it: the platform may then give it an address of their profile. And
    // before the page stands there: what the customer chooses on it must stay.
    const goesWhereChosen = await resyncAddress(cart.orderFormId, opened.findAddress());
    if (!isHere()) return;
    const { bankCart, noteShown } = useCartStore.getState();
    if (bankCart === cart.orderFormId) {
      explainInTurn('Antes de pagar otra vez, revisa en tu banco si ya pagaste.');
    }
    if (!goesWhereChosen) explainInTurn('Revisa a qué dirección va tu pedido antes de pagar.');
    noteShown(cart.orderFormId);
    if (session.current && session.current !== opened.cookieScript) reportExpiredSession();
    session.current = opened.cookieScript;
    hasBought.current = false;
    setPage(opened);
  });
  const ready = useEffectEvent(() => readyCart(hooks, props.restrictedMessages));
  const findOpen = useEffectEvent(() => (isOutdated.current?.() ? undefined : page?.orderFormId));
  const watchOpen = useEffectEvent(() => {
    if (page) isOutdated.current ??= watchOrder(page.orderFormId);
  });

  useEffect(() => {
    if (!isFocused) return;
    let isHere = true;
    let leaveCheckout: (() => void) | undefined;
    const open = findOpen();
    isOutdated.current = undefined;
    if (!open) {
      closeLast();
      closeLast = () => setPage(undefined);
    }
    Promise.resolve(open ? { orderFormId: open } : ready()).then((cart) => {
      if (!isHere) return;
      if (!cart) return leave();
      leaveCheckout = useCartStore.getState().enterCheckout(cart.orderFormId);
      return open ? undefined : onLoad(cart, () => isHere);
    });
    return () => {
      isHere = false;
      leaveCheckout?.();
      watchOpen();
    };
  }, [isFocused, attempt]);

  function handleWebViewNavigationStateChange(url: string) {
    if (!page || hasBought.current) return;
    noteAddress(url);
    const group = orderGroupIn(url);
    // A page's address is told twice: when it is asked for, and when it has come.
    if (!group) return;
    hasBought.current = true;
    confirmOrder(group, page.orderFormId);
  }

  async function handleAddress() {
    if (page && !hasBought.current) await backUpAddress(page.orderFormId);
  }

  function handleWebViewMessageButtonEdit(path: string, from: string) {
    if (!isStorePage(from)) return;
    isOutdated.current = () => true;
    // Of a guest the page knows the e-mail address alone.
    const isGuests = path === '/my-account/customer' && !isSignedIn();
    linkTo(isGuests ? '/cart/customer?question=email' : path);
  }

  return {
    page,
    onNavigate: handleWebViewNavigationStateChange,
    onLoadEnd: handleAddress,
    onMessage: handleWebViewMessageButtonEdit,
    retry() {
      setPage(undefined);
      setAttempt(attempt + 1);
    },
    goToCart,
  };
}
