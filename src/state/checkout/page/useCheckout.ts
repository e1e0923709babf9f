import { StackActions, useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { WebPageHandle } from '@/device/webPage/types';
import { linkTo } from '@/framework/navigation/linkTo';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { useCartStore } from '@/state/cart/useCartStore';

import { notePaidCart } from '../paidCarts';
import type { CartRestrictions } from '../types';
import { backUpAddress } from './backUpAddress';
import { openCheckoutPage, type CheckoutPage } from './openCheckoutPage';
import { orderGroupIn } from './orderGroupIn';
import type { PageParts } from './PageParts';
import { readyCart } from './readyCart';
import { reportExpiredSession } from './reportExpiredSession';
import { resyncAddress } from './resyncAddress';
import { isStorePage } from './webStore';

export type CheckoutProps = PageParts & {
  /** Those of the cart. */
  restrictedMessages?: CartRestrictions;
};

/** The web store's checkout, opened anew each time that its screen comes to the front. */
export function useCheckout(props: CheckoutProps = {}) {
  const { hooks } = useExtension();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const [attempt, setAttempt] = useState(0);
  const [page, setPage] = useState<CheckoutPage>();
  const view = useRef<WebPageHandle>(null);
  /** Where the customer is, since the page was opened. */
  const visit = useRef({ url: '', hasLoaded: false, hasBought: false });
  const session = useRef<string>(undefined);

  const onLoad = useEffectEvent(async (orderFormId: string, isHere: () => boolean) => {
    const opened = await openCheckoutPage(orderFormId, hooks, props);
    if (!isHere()) return;
    if (session.current && session.current !== opened.cookieScript) reportExpiredSession();
    session.current = opened.cookieScript;
    visit.current = { url: opened.uri, hasLoaded: false, hasBought: false };
    setPage(opened);
  });
  const ready = useEffectEvent(() => readyCart(hooks, props.restrictedMessages));
  const goToCart = () => navigation.dispatch(StackActions.popTo('cart'));
  const leave = useEffectEvent(goToCart);

  useEffect(() => {
    if (!isFocused) return;
    let isHere = true;
    let leaveCheckout: (() => void) | undefined;
    ready().then((orderFormId) => {
      if (!isHere) return;
      if (!orderFormId) return leave();
      leaveCheckout = useCartStore.getState().enterCheckout(orderFormId);
      return onLoad(orderFormId, () => isHere);
    });
    return () => {
      isHere = false;
      leaveCheckout?.();
      setPage(undefined);
    };
  }, [isFocused, attempt]);

  function handleWebViewNavigationStateChange(url: string) {
    visit.current.url = url;
    const group = orderGroupIn(url);
    // The same address is told when it is asked for and when it has come.
    if (!group || !page || visit.current.hasBought) return;
    visit.current.hasBought = true;
    notePaidCart(group, page.orderFormId);
    linkTo(`/order-placed/${group}`, { replace: true });
  }

  async function handleAddress() {
    if (!page || visit.current.hasBought) return;
    const { hasLoaded, url } = visit.current;
    visit.current.hasLoaded = true;
    const address = await backUpAddress(page.orderFormId);
    // Later the customer may be paying, and may have chosen another address on the page.
    const isFirst = !hasLoaded && isStorePage(url) && visit.current.url === url;
    if (!isFirst || !address || !(await resyncAddress(page.orderFormId, address))) return;
    if (isStorePage(visit.current.url)) safeReload();
  }

  function safeReload() {
    reportExpiredSession();
    view.current?.reload();
  }

  function handleWebViewMessageButtonEdit(path: string, from: string) {
    if (isStorePage(from)) linkTo(path);
  }

  return {
    page,
    view,
    onNavigate: handleWebViewNavigationStateChange,
    onLoadEnd: handleAddress,
    onMessage: handleWebViewMessageButtonEdit,
    retry: () => setAttempt(attempt + 1),
    goToCart,
  };
}
