/*
 * Adds a service to a line of a cart or takes it away. Both routes end in `setOffering`, which
 * finds the line by its position, checks the service against the product on the shelf, and keeps a
 * changed copy of the cart.
 */
import { json } from '../http/json';
import { Refusal } from '../http/Refusal';
import type { Answer, Call } from '../http/types';
import type { Area } from './area';
import { findCart, keepCart } from './carts';

const line = '/api/checkout/pub/orderForm/:id/items/:position';

/** The services that can be had with a line of a cart. */
export const offerings: Area = {
  routes: {
    [`POST ${line}/offerings`]: (call) => setOffering(call, String(call.body?.id), true),
    [`POST ${line}/offerings/:offeringId/remove`]: (call) =>
      setOffering(call, call.params.offeringId!, false),
  },
};

function setOffering(call: Call, id: string, isWanted: boolean): Answer {
  const { store, params } = call;
  const cart = findCart(call, params.id);
  // A position that isn't a number or lies past the end gives undefined, which is refused below.
  const line = cart.lines[Number(params.position)];
  // The shelf is that of the cart's own sales channel. An unknown product counts as one without
  // services.
  const offered =
    store.assortments[cart.salesChannel].shelf.get(line?.sku ?? '')?.product.services ?? [];
  // This check holds for removal too: a service that the product doesn't offer can't be taken away
  // either.
  if (!line || !offered.some((service) => service.id === id)) {
    throw new Refusal(400, `Line ${params.position} of the cart has no offering "${id}"`);
  }
  // The service is dropped first in both cases, so adding it twice keeps it once. Adding "a" to
  // ["a", "b"] gives ["b", "a"].
  const others = line.services.filter((service) => service !== id);
  const changed = { ...line, services: isWanted ? [...others, id] : others };
  // The comparison is by identity, so another line with the same product stays untouched.
  const lines = cart.lines.map((each) => (each === line ? changed : each));
  return json(keepCart({ ...cart, lines }, call));
}
