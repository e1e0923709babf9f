import { useRef, useState } from 'react';

import { cookieJar, type CookieMap } from '@/device/cookies';
import { commerceConfig } from '@/framework/config/commerceConfig';
import { askHookInTime } from '@/framework/requests/askHook';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { useCartStore } from '@/state/cart/useCartStore';
import type { OrderForm } from '@/state/cart/types';

import { signedInUser } from '../session/signedInUser';
import { mask } from './mask';

/** The platform's cart, and the address that it goes to. */
interface Snapshot {
  orderFormId?: string;
  address?: Record<string, string | null>;
}

/** What the support team wants to know of an account: its cart and its cookies. */
export function useSupportInformation() {
  const { hooks } = useExtension();
  const [isOpen, setIsOpen] = useState(false);
  const [isLoading, setIsLoading] = useState(false);
  const [isSending, setIsSending] = useState(false);
  const [snapshot, setSnapshot] = useState<Snapshot>({});
  const [cookies, setCookies] = useState<CookieMap>({});
  const openings = useRef(0);

  async function getAddressOrderForm() {
    const opening = ++openings.current;
    setIsOpen(true);
    setIsLoading(true);
    const { orderFormId } = useCartStore.getState();
    const cart = await askHookInTime<OrderForm>(hooks, 'useGetDataToCart', {
      env: { orderFormId },
    });
    if (cart.came !== 'answer') console.log('useGetDataToCart ha fallado');
    const jar = await cookieJar.get(commerceConfig.variables.domain).catch(() => ({}));
    await send(jar);
    // The window may have been closed and opened again.
    if (opening !== openings.current) return;
    const known = cart.came === 'answer' ? cart.answer.shippingData : undefined;
    setSnapshot({ orderFormId, address: known?.selectedAddresses?.[0] });
    setCookies(jar);
    setIsLoading(false);
  }

  /**
   * Stores a record on the platform. The session's token is masked: with the whole one anybody could use the session.
   */
  const send = ({ vtex_session, vtex_segment }: CookieMap) =>
    askHookInTime(hooks, 'useUserInformation', {
      input: {
        email: signedInUser()?.email,
        session: mask(vtex_session?.value),
        segment: vtex_segment?.value,
        orderFormId: useCartStore.getState().orderFormId,
      },
    });

  async function sendToMasterData() {
    setIsSending(true);
    await send(cookies);
    setIsSending(false);
  }

  return {
    isOpen,
    isLoading,
    isSending,
    snapshot,
    cookies,
    getAddressOrderForm,
    sendToMasterData,
    close: () => setIsOpen(false),
  };
}
