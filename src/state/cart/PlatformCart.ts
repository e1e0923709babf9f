import { patience } from '@/framework/requests/ask';
import { atMost } from '@/framework/requests/atMost';
import type { Reply } from '@/framework/requests/Reply';
import { ofShape } from '@/framework/utilities/ofShape';

import { changeLines } from './lines/changeLines';
import { groupParts, joinParts } from './lines/joinParts';
import { unitsOfSku } from './lines/joinSkus';
import { platformIds } from './lines/platformIds';
import { isUnavailable } from './productLine';
import type { addToCartFetch } from './requests/addToCartFetch';
import type { getOrderFormDataFetch } from './requests/getOrderFormDataFetch';
import { asLine } from './requests/asLine';
import { normalizeItems } from './requests/normalizeItems';
import { normalizeProducts } from './requests/normalizeProducts';
import type { removeAllItemsToCart } from './requests/removeAllItemsToCart';
import type { updateItemsToCartFetch } from './requests/updateItemsToCartFetch';
import type {
  CartAnswer,
  CartItem,
  CartLines,
  CartMessage,
  CartSeller,
  ItemInput,
  OfferingRequest,
  OrderFormLine,
} from './types';

export interface CartRequests {
  getOrderFormDataFetch: typeof getOrderFormDataFetch;
  addToCartFetch: typeof addToCartFetch;
  updateItemsToCartFetch: typeof updateItemsToCartFetch;
  removeAllItemsToCart: typeof removeAllItemsToCart;
}

/** What came of a change. */
export interface ChangeOutcome {
  messages?: CartMessage[];
  /** Whether the cart has fewer units of a product than were wished for, or none at all. `messages` needn't say so. */
  lacks?: 'some' | 'all';
  /** Whether the cart has products that can't be sold any more. */
  isStuck: boolean;
}

/**
 * One cart of the platform, as its last answer told. From the moment when a change is sent until its answer
 * comes nobody knows whether it was carried out, so the next change reads the cart first: a line that is
 * there already gets its quantity set, which does no harm twice, instead of units added.
 */
export class PlatformCart {
  /** Nothing while the cart's content isn't known. */
  lines?: CartItem[];
  /** Who sells its lines, as the last read told. */
  sellers: CartSeller[] = [];
  /** What the customer says about the order. */
  note?: string;
  /** The platform doesn't have this cart any more. */
  isLost = false;
  /** The last read of this cart has failed, or found that it is gone. */
  isInDoubt = false;
  /** The changes that went out since the customer was last shown this cart, by `uniqueId`. */
  readonly sent = new Map<string, CartItem>();
  /** The platform's own lines, of which `lines` joins some. */
  private told: OrderFormLine[] = [];
  /** A change has brought a second line of a product: a gift, or a part of an offer. Only a read says which. */
  private hasNewTwin = false;

  constructor(
    readonly orderFormId: string,
    private readonly requests: CartRequests,
  ) {}

  async read(signal?: AbortSignal): Promise<CartItem[]> {
    const answer = await this.requests.getOrderFormDataFetch(this.orderFormId, signal);
    this.isLost = !!answer.isUnknown;
    this.isInDoubt = !Array.isArray(answer.items);
    const { openTextField: note } = answer;
    this.sellers = ofShape([{ id: 'text' }], answer.sellers) ?? [];
    this.note = (typeof note === 'string' ? note : note?.value) || undefined;
    return this.keep(answer.items, answer);
  }

  /**
   * Gives lines the wanted quantities; 0 removes one. None of the lines that the `device` knows is taken for
   * a new one of the same SKU.
   */
  async change(
    changes: CartItem[],
    device: CartLines,
    onOutcome: (outcome: ChangeOutcome) => void,
    signal: AbortSignal,
  ): Promise<void> {
    const lines = this.lines ?? (await this.read(signal));
    const there = new Set(lines.map(({ uniqueId }) => uniqueId));
    const places = platformIds(lines, device, this.sent);
    /** The id of the platform's line that a line of the device is on. New warranties of one SKU share a line. */
    const placeOf = ({ id, uniqueId, isWarranty }: CartItem) =>
      places.get(uniqueId) ?? (isWarranty && !there.has(uniqueId) ? id : uniqueId);
    const wanted = changeLines({ items: device.items, queuedItems: [] }, changes).items;
    const unitsOn = (place: string) =>
      wanted
        .filter((line) => placeOf(line) === place)
        .reduce((sum, { quantity }) => sum + quantity, 0);

    const wishes = [...new Map(changes.map((line) => [placeOf(line), line]))].map(
      ([place, line]) => ({
        ...line,
        uniqueId: there.has(place) ? place : line.uniqueId,
        quantity: unitsOn(place),
        // Lines that came from the platform have their seller in `seller`, products in `price.sellerId`.
        price: line.price && { ...line.price, sellerId: line.price.sellerId ?? line.seller },
      }),
    );
    const additions = wishes.filter((line) => !there.has(line.uniqueId) && line.quantity > 0);
    const updates = wishes.filter((line) => there.has(line.uniqueId));
    // The first of the platform's lines gets all units, and the others none: the platform parts them anew.
    const settings = updates.flatMap((line) =>
      this.partsOf(line.uniqueId).map((part, place) => ({
        ...line,
        uniqueId: part.uniqueId,
        quantity: place === 0 ? line.quantity : 0,
      })),
    );

    const { addToCartFetch, updateItemsToCartFetch } = this.requests;
    const heed = async (
      cart: CartAnswer | undefined,
      answer: { errors?: unknown },
      wished: CartItem[],
    ) => {
      const expected = withWishes(lines, wished);
      // An answer can lack what can't be read of a product, and says so beside the lines: the cart has changed all the
      // same, and a read tells all of it.
      if (cart && answer.errors) await this.read(signal);
      else this.keep(cart?.items, answer, expected);
      if (this.hasNewTwin) await this.read(signal).catch(() => undefined);
      onOutcome({
        messages: cart?.messages?.generalMessages,
        lacks: lackingOf(wished, expected, this.lines),
        isStuck: !!this.lines?.some((line) => isUnavailable(line) && !line.isGift),
      });
    };
    if (additions.length > 0) {
      this.lines = undefined;
      const items = normalizeProducts(additions);
      const adding = addToCartFetch(items, 1, this.orderFormId, signal);
      const arrival = adding.then(() => true);
      const hasCome = await atMost(patience, arrival, false);
      // An addition isn't sent again, as it could be carried out twice. When its answer is late, a read may find it
      // done.
      if (hasCome || !(await this.hasGot(items, lines, signal))) {
        const answer = await adding;
        await heed(answer.data?.addToCart, answer, additions);
      }
    }
    if (updates.length > 0) {
      this.lines = undefined;
      // A late request is aborted, as it could undo the next change. Setting a quantity again does no harm.
      const call = new AbortController();
      const setting = updateItemsToCartFetch(settings, this.orderFormId, call.signal);
      const late = { errors: new Error('No answer came in time') };
      const answer: Awaited<typeof setting> = await atMost(patience, setting, late);
      call.abort();
      // What a read finds done isn't sent again.
      const isDone = answer === late && (await this.hasSet(updates, signal));
      if (!isDone) await heed(answer.data?.updateItems, answer, updates);
    }
  }

  /** Whether a read finds the `added` units on top of those that were there `before`. */
  private async hasGot(added: ItemInput[], before: CartItem[], signal: AbortSignal) {
    const now = await this.read(signal).catch(() => []);
    const isThere = added.every(
      ({ id }) => unitsOfSku(now, id) === unitsOfSku(before, id) + unitsOfSku(added, id),
    );
    if (!isThere) this.lines = undefined;
    return isThere;
  }

  /** Whether a read finds these quantities. */
  private async hasSet(updates: CartItem[], signal: AbortSignal) {
    const now = await this.read(signal).catch(() => undefined);
    const unitsNow = (place: string) =>
      now?.find(({ uniqueId }) => uniqueId === place)?.quantity ?? 0;
    const isSet = !!now && updates.every((line) => unitsNow(line.uniqueId) === line.quantity);
    if (!isSet) this.lines = undefined;
    return isSet;
  }

  /**
   * Has a line sold with this service alone, or with none, and tells whether it is. Rejects without an answer, and can
   * then be called again: only what is still to be changed is sent.
   */
  async chooseOffering(
    uniqueId: string,
    wanted: string | undefined,
    request: OfferingRequest,
    signal: AbortSignal,
  ): Promise<boolean> {
    // The request names a line by its place, which others may have changed meanwhile: the cart is read first.
    await this.read(signal);
    const parts = this.partsOf(uniqueId);
    // The first comes last: until then those that still lack the service stand beside it, and another try finds them.
    for (const part of parts.reverse()) {
      if (!(await this.serve(part.uniqueId, wanted, request, signal))) return false;
    }
    return parts.length > 0;
  }

  /** Does so with one of the platform's own lines. */
  private async serve(
    uniqueId: string,
    wanted: string | undefined,
    request: OfferingRequest,
    signal: AbortSignal,
  ): Promise<boolean> {
    const { orderFormId } = this;
    const positionProduct = this.told.findIndex((line) => line.uniqueId === uniqueId);
    // Meanwhile the platform has joined it with another part.
    if (positionProduct < 0) return true;
    const wishes = () => {
      const { bundleItems = [] } = this.told.find((line) => line.uniqueId === uniqueId) ?? {};
      const chosen = bundleItems.map(({ id }) => id);
      const missing = wanted && !chosen.includes(wanted) ? [wanted] : [];
      // The wanted service is added first: if it is refused, the former one stays.
      return [...missing, ...chosen.filter((id) => id !== wanted)];
    };
    if (wishes().length === 0) return true;
    let came: Reply<unknown>['came'] = 'answer';
    for (const offeringId of wishes()) {
      const isWanted = offeringId === wanted;
      ({ came } = await request({ isWanted, orderFormId, positionProduct, offeringId }));
      if (came !== 'answer') break;
    }
    await this.read(signal);
    const isDone = wishes().length === 0;
    if (!isDone && came === 'nothing') throw new Error('No answer to the choice of a service');
    return isDone;
  }

  async empty(signal: AbortSignal): Promise<void> {
    this.lines = undefined;
    await this.requests.removeAllItemsToCart(this.orderFormId, signal);
    this.lines = [];
  }

  /** Keeps the lines of an answer, or throws what the platform said instead. After a change some were `expected`. */
  private keep(
    lines: OrderFormLine[] | undefined,
    answer: unknown,
    expected?: CartItem[],
  ): CartItem[] {
    if (!Array.isArray(lines)) throw new Error(describe(answer));
    const known = new Map(this.told.map((line) => [line.uniqueId, line]));
    const answered = lines
      .map(asLine)
      .map((line) => ({ ...detailsOf(known.get(line.uniqueId)), ...line }));
    const isNew = (line: OrderFormLine) => !known.has(line.uniqueId);
    const hasTwin = (line: OrderFormLine) =>
      answered.some((other) => other !== line && other.id === line.id);
    this.hasNewTwin = !!expected && answered.some((line) => isNew(line) && hasTwin(line));
    // A new line that costs nothing is a gift, unless the others lack units that were wished for: an offer can give
    // those for nothing.
    const isGift = (line: OrderFormLine) => {
      const others = answered.filter((other) => other !== line);
      return (
        line.sellingPrice === 0 && unitsOfSku(others, line.id) >= unitsOfSku(expected!, line.id)
      );
    };
    this.told = answered.map((line) =>
      expected && isNew(line) ? { isGift: isGift(line), ...line } : line,
    );
    return (this.lines = normalizeItems(groupParts(this.told).map(joinParts)));
  }

  private partsOf = (uniqueId: string): OrderFormLine[] =>
    groupParts(this.told).find(([first]) => first!.uniqueId === uniqueId) ?? [];
}

/** What only a read tells of a line. */
const detailsOf = (line?: OrderFormLine) =>
  line && { bundleItems: line.bundleItems, isGift: line.isGift, priceTags: line.priceTags };

/** The lines that a cart has if all wishes come true. */
function withWishes(before: CartItem[], wishes: CartItem[]): CartItem[] {
  const changed = new Set(wishes.map(({ uniqueId }) => uniqueId));
  return [...before.filter(({ uniqueId }) => !changed.has(uniqueId)), ...wishes];
}

/** Whether the cart has fewer units `now` than were `expected` of what was wished for. */
function lackingOf(
  wishes: CartItem[],
  expected: CartItem[],
  now: CartItem[] | undefined,
): ChangeOutcome['lacks'] {
  if (!now) return undefined;
  const lacking = wishes.filter(({ id }) => unitsOfSku(now, id) < unitsOfSku(expected, id));
  if (lacking.length === 0) return undefined;
  return lacking.every(({ id }) => unitsOfSku(now, id) > 0) ? 'some' : 'all';
}

function describe(answer: any): string {
  const errors = answer?.errors ?? answer;
  return errors instanceof Error ? errors.message : JSON.stringify(errors);
}
