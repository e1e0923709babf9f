import type { Assortment, SalesChannel } from '../catalog/types';
import { goodsOf } from '../customers/sellers';
import type { Call } from '../http/types';

const asSalesChannel = (value: unknown): SalesChannel => (String(value) === '5' ? '5' : '1');

/**
 * What the store sells that a request names, or else the one that the customer's session sells from. A session that knows
 * where they live gets what the sellers have that it names, though these may have closed since.
 */
export function assortmentFor(call: Call, named?: string | number | null): Assortment {
  const { store, cookies } = call;
  const assortment = store.assortments[named ? asSalesChannel(named) : sessionChannel(call)];
  const { regionId } = readSegment(cookies.vtex_segment ?? '') ?? {};
  if (!regionId) return assortment;
  const [, sellers = ''] = Buffer.from(regionId, 'base64').toString().split('#');
  return { ...assortment, products: goodsOf(sellers.split(';'), store, assortment.products) };
}

/** The store of the customer's session, as their cookies tell it. */
export function sessionChannel({ store, cookies }: Call): SalesChannel {
  const { vtex_segment = '', vtex_session = '' } = cookies;
  return asSalesChannel(readSegment(vtex_segment)?.channel ?? store.sessions.get(vtex_session)?.sc);
}

/** What a session's cookie says of it; nothing when it is none. */
export function readSegment(token: string): { channel?: unknown; regionId?: string } | null {
  try {
    return JSON.parse(Buffer.from(token, 'base64').toString());
  } catch {
    return null;
  }
}
