import { hash } from '../catalog/hash';
import type { Product } from '../catalog/types';
import { json } from '../http/json';
import { Refusal } from '../http/Refusal';
import type { Call } from '../http/types';
import type { Area } from './area';
import { assortmentFor } from './assortmentFor';
import { skusToChoose } from './presentProduct';
import { categoryPath, type ProductSearch, searchProducts } from './searchProducts';

/** The body of a request. Any field may be missing or have another form. */
interface Auction {
  slots?: number;
  searchQuery?: unknown;
  category?: { id?: unknown };
}

/** Takes any key, but refuses a request without one: an app that forgets it must notice. */
function mustHaveKey({ key }: Call) {
  if (!key) throw new Refusal(401, 'The auctions ask for a key');
}

/** Advertisers bid for the first places of product lists, and pay for looks and taps. */
export const auctions: Area = {
  routes: {
    'POST /v1/api/auctionservice/auctions': (call) => {
      mustHaveKey(call);
      const { body } = call;
      if (!Array.isArray(body?.auctions)) throw new Refusal(400, 'The body has no auctions');
      const { products } = assortmentFor(call);
      const results = body.auctions.map((auction: Auction | null) => ({
        winners: findWinners(products, auction ?? {}),
      }));
      return json({ results });
    },

    'POST /v1/api/auctionservice/events': (call) => {
      mustHaveKey(call);
      const { store, body } = call;
      const { impressions = [], clicks = [], purchases = [] } = body ?? {};
      const told = [
        ...label('impression', impressions),
        ...label('click', clicks),
        ...label('purchase', purchases),
      ];
      if (!told.length || !told.every(isComplete)) {
        throw new Refusal(
          400,
          'An event has an id and a time, and with them a placement and a bid, or the items of a purchase',
        );
      }
      store.adEvents.push(...told);
      return json({});
    },
  },
};

/** Advertisers don't look at the stock, so a winner may be sold out. */
function findWinners(products: Product[], { slots, ...place }: Auction) {
  const search = searchAt(place);
  if (!search) return [];
  return searchProducts(products, search)
    .filter(isAdvertised)
    .slice(0, slots)
    .map((product) => {
      const { id } = skusToChoose(product)[0]!;
      return { id, resolvedBidId: `bid-${id}` };
    });
}

/** Every third product has somebody who pays for it. */
const isAdvertised = ({ id }: Product) => hash(`advertised ${id}`) % 3 === 0;

function searchAt({ category, searchQuery }: Omit<Auction, 'slots'>): ProductSearch | undefined {
  if (category) {
    return { selectedFacets: categoryPath(String(category.id).split('/').filter(Boolean)) };
  }
  if (!searchQuery) return undefined;
  // Words find products, and a number is a collection's.
  const text = String(searchQuery);
  return /^\d+$/.test(text) ? { collection: text } : { fullText: text };
}

const label = (type: string, events: object | object[]) =>
  [events].flat().map((event) => ({ type, ...event }));

const isComplete = ({ type, id, occurredAt, ...event }: Record<string, any>) =>
  [id, occurredAt].every(Boolean) &&
  (type === 'purchase'
    ? event.items?.length > 0 && event.items.every(isBought)
    : [event.placement?.path, event.resolvedBidId].every(Boolean));

const isBought = (item: Record<string, any>) => !!item?.productId && Number(item.unitPrice) > 0;
