import { settings } from '@/device/settings';
import type { CompiledHooks } from '@/framework/documents';
import { stateMachines } from '@/framework/machines/stateMachines';
import { patience } from '@/framework/requests/ask';
import { atMost } from '@/framework/requests/atMost';
import { logMarketingEvent } from '@/framework/telemetry/logMarketingEvent';
import { explain } from '@/framework/toasts/topToasts';
import { checkOrderFormId } from '@/state/cart/checkOrderFormId';
import { useCartStore } from '@/state/cart/useCartStore';
import { customerRecord } from '@/state/session/signedInUser';

import { generateCookiesScript, generateDOMScript, generateStylesScript } from './checkoutScripts';
import { handOverSession } from './handOverSession';
import type { PageParts } from './PageParts';
import { reduceAnalyticsItemsAppsFlyer } from './reduceAnalyticsItemsAppsFlyer';
import type { ReadyCart } from './readyCart';
import { type Buyer, updateProfile } from './updateProfile';

export interface CheckoutPage extends Pick<Buyer, 'findAddress'> {
  orderFormId: string;
  uri: string;
  /**
   * Scripts that run in every page, this one before its content, the other after it. Banks' pages get them too, so
   * `onStorePages` keeps them from doing anything there.
   */
  cookieScript: string;
  pageScript: string;
}

const addressOf = (orderFormId: string) =>
  `${settings.NORVANTA_WEB_STORE}/checkout/?orderFormId=${orderFormId}&channelId=app&utm_source=app&utm_medium=ventas/#/shipping`;

/**
 * Prepares what the page of a cart's checkout needs. The page opens even when the platform doesn't answer, unless the
 * cart names another guest: then there is none, and the customer is told why.
 */
export async function openCheckoutPage(
  { orderFormId, buyer }: ReadyCart,
  hooks: CompiledHooks,
  parts?: PageParts,
): Promise<CheckoutPage | undefined> {
  const cookies = await handOverSession(orderFormId);
  const user = customerRecord();
  const [{ isTheirs, findAddress }] = await Promise.all([
    buyer ?? updateProfile(hooks, orderFormId),
    atMost(patience, checkOrderFormId(stateMachines, cookies, user), undefined),
  ]);
  if (!isTheirs) {
    explain('No pudimos guardar tu correo en el pedido. Intenta de nuevo.');
    return undefined;
  }
  const { items } = useCartStore.getState();
  logMarketingEvent('af_initiated_checkout', reduceAnalyticsItemsAppsFlyer(items));
  return {
    orderFormId,
    findAddress,
    uri: addressOf(orderFormId),
    cookieScript: generateCookiesScript(cookies),
    pageScript: `${generateStylesScript()}\n${generateDOMScript(parts)}`,
  };
}
