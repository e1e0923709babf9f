import type { CompiledHooks } from '@/framework/documents';
import { stateMachines } from '@/framework/machines/stateMachines';
import { ask, patienceInAll } from '@/framework/requests/ask';
import { atMost } from '@/framework/requests/atMost';
import { nothing, readPart, type Reply, tooLate } from '@/framework/requests/Reply';
import { reportError } from '@/framework/telemetry/reportError';
import { askAboutCart } from '@/state/cart/askAboutCart';
import { getOrderFormDataFetch } from '@/state/cart/requests/getOrderFormDataFetch';
import { useCartStore } from '@/state/cart/useCartStore';

import { isSignedIn } from '../session/isSignedIn';
import { customerRecord } from '../session/signedInUser';
import { askAsCustomer } from '../token/askAsCustomer';
import { chosenAddress } from './chosenAddress';
import { deliveryOf } from './deliveryOf';
import { findInUse } from './isSameAddress';
import { readProfile } from './profileAddresses';
import type { ProfileAddress } from './types';
import { unmasked } from './unmasked';

interface KnownAddresses {
  addresses: ProfileAddress[];
  /** The profile couldn't be read, and may have others. */
  isPartial: boolean;
}

/** The customer's addresses. The one that orders go to is among them, wherever it came from. */
export const readAddresses = async (hooks: CompiledHooks): Promise<Reply<KnownAddresses>> =>
  readPart(
    await atMost(patienceInAll, readSaved(hooks), tooLate),
    ({ addresses: saved, isPartial }) => {
      const chosen = chosenAddress();
      // A customer may have chosen an address as a guest, before they signed in: their profile doesn't have it.
      const isThere = !chosen || findInUse(saved, chosen);
      return { addresses: isThere ? saved : [...saved, withIds(deliveryOf(chosen))], isPartial };
    },
  );

/** The addresses of the profile, or those of the cart for guests and for customers whose profile gives none. */
async function readSaved(hooks: CompiledHooks): Promise<Reply<KnownAddresses>> {
  const known = (reply: Reply<ProfileAddress[]>, isPartial = false) =>
    readPart(reply, (addresses) => ({ addresses, isPartial }));
  if (!isSignedIn()) {
    return (await openGuestCart()) ? known(await addressesOfCart()) : nothing;
  }
  // Without this, a customer whose sign-in has run out would see only those of the cart.
  const profile = readPart(await askAsCustomer(hooks, readProfile), listed);
  if (profile.came === 'answer' && profile.answer.length > 0) return known(profile);
  if (!useCartStore.getState().orderFormId) return known(profile);
  const ofCart = await addressesOfCart();
  // If the cart has none either, the profile's answer counts: it may be a failure and not an empty list.
  const hasNone = ofCart.came === 'answer' && ofCart.answer.length === 0;
  return hasNone ? known(profile) : known(ofCart, profile.came !== 'answer');
}

/**
 * The id of a guest's cart, which holds their addresses. Reports an error if it was opened for a customer who is known.
 */
async function openGuestCart(): Promise<string | undefined> {
  const knownCart = () => stateMachines.getData('geoManager')?.context.idCart;
  const before = knownCart();
  const orderFormId = await useCartStore.getState().ensureCart();
  const user = customerRecord();
  if (orderFormId && knownCart() !== before && user?.id && user.email) {
    reportError({
      segment: 'AUTHENTICATION_ERRORS',
      tipo: 'AUTH_TOKEN_FAILURE',
      mensaje: 'Configuración de contexto de usuario anónimo en Domicile',
      attributes: {
        service: 'CrashlyticsSetup',
        description: `Setting anonymous user context - OrderForm: ${orderFormId}, User: ${user.id}`,
        operation: 'ANONYMOUS_USER_CONTEXT',
        severity: 'LOW',
        component: 'Domicile',
        email: user.email,
        user_id: user.id,
        orderForm_Id: orderFormId,
      },
    });
  }
  return orderFormId;
}

async function addressesOfCart(): Promise<Reply<ProfileAddress[]>> {
  const cart = await askAboutCart((orderFormId) =>
    ask((signal) => getOrderFormDataFetch(orderFormId, signal)),
  );
  return readPart(cart, ({ shippingData }) =>
    listed((shippingData?.availableAddresses ?? []).flatMap((address) => unmasked(address) ?? [])),
  );
}

/** The customer's own addresses: the web store also keeps shops, and places that were only looked for. */
const listed = (addresses: ProfileAddress[]): ProfileAddress[] =>
  addresses
    .filter(({ addressType = '' }) => !['pickup', 'search'].includes(addressType))
    .map(withIds);

const withIds = (address: ProfileAddress): ProfileAddress => ({
  ...address,
  id: address.id || address.addressId,
  addressId: address.addressId || address.id,
  addressName: address.addressName || address.addressId || address.id,
});
