import { takeTurns } from '@/device/takeTurns';
import { watchValue } from '@/device/watchValue';
import { ToastService } from '@/framework/toasts/ToastService';
import * as topToasts from '@/framework/toasts/topToasts';

import { isDueToMove } from './cartAge';
import { cartReports } from './cartReports';
import type { CartStoreAccess } from './CartStoreState';
import { createCartLife, type CartLifeDevice, isNew } from './createCartLife';
import { createEmptying } from './createEmptying';
import { notInCheckout } from './emptyCart';
import { changeLines } from './lines/changeLines';
import { hasOtherUnits } from './lines/hasOtherUnits';
import { unitsOfSku } from './lines/joinSkus';
import { lacksService } from './lines/lacksService';
import { lineNames } from './lines/lineNames';
import { mergeLines } from './lines/mergeLines';
import { surplusWarranties } from './lines/surplusWarranties';
import { namesPausedPartner } from './namesPausedPartner';
import type { NetworkQueue, Work } from './networkQueue';
import { PlatformCart, type CartRequests, type ChangeOutcome } from './PlatformCart';
import { isUnavailable } from './productLine';
import { getWarningMessages } from './rules/getWarningMessages';
import { saveUserAsyncStorage } from './saveUserAsyncStorage';
import type { CartItem, OfferingRequest } from './types';
import { watchConnection, type OnReachabilityChange } from './watchConnection';

/** What the cart uses from outside the store. */
export interface CartDevice extends CartLifeDevice {
  requests: CartRequests;
  networkQueue: NetworkQueue;
  onReachabilityChange: OnReachabilityChange;
}

/** Keeps the device's cart and the platform's in step. */
export function createCartSync(device: CartDevice, store: CartStoreAccess) {
  const { clock, requests, networkQueue, onReachabilityChange } = device;
  const { get, set, restored } = store;
  let platform: PlatformCart | undefined;
  const cartOf = (orderFormId: string) => {
    if (platform?.orderFormId !== orderFormId) platform = new PlatformCart(orderFormId, requests);
    return platform;
  };

  /** True from the start of a read until one has succeeded. */
  let isReadDue = false;
  const connected = watchConnection(onReachabilityChange, () => {
    if (isReadDue) syncingOrderForm();
  });
  const send = <Result>(work: Work<Result>) =>
    networkQueue.enqueue(async (signal) => {
      // Without a connection the queue would use up its attempts for nothing.
      await connected();
      return work(signal);
    });

  /** Reads and changes take turns: each writes the lines that it was told. */
  const inTurn = takeTurns();
  const exclusively = (work: () => Promise<void>) =>
    inTurn(async () => {
      life.leaveOldCart();
      set({ isSyncing: true });
      try {
        await work();
      } finally {
        set({ isSyncing: false });
        life.resumeKept();
      }
    });

  const names = lineNames();

  /** The lines for which the customer has chosen another service, or none, since the last full read. */
  const linesInChoice = new Set<string>();

  /** Shows what the platform has, as far as that is known, with what waits to be sent laid over it. */
  function show(cart: PlatformCart, queuedItems: CartItem[]) {
    if (!cart.lines) return set({ queuedItems });
    const { items } = get();
    const { ids, ...merged } = mergeLines(cart.lines, { items, queuedItems }, cart.sent);
    names.learn(ids);
    const before = items.map((line) => ({ ...line, uniqueId: names.now(line.uniqueId) }));
    const known = new Set([...before, ...merged.queuedItems].map(({ uniqueId }) => uniqueId));
    // Gifts aren't removed by themselves: they go with their products.
    const leftovers = get().isEmptying
      ? merged.items.filter(({ uniqueId, isGift }) => !isGift && !known.has(uniqueId))
      : [];
    const removals = leftovers.map((line) => ({ ...line, quantity: 0 }));
    const shown = merged.items.filter((line) => !leftovers.includes(line));
    const untouched = before.filter(({ uniqueId }) => !linesInChoice.has(uniqueId));
    if (hasOtherUnits(shown, items, cart.sent) || lacksService(shown, untouched)) surprises++;
    cart.sent.clear();
    set({
      ...changeLines(merged, [...surplusWarranties(merged.items, before), ...removals]),
      // An empty cart can't be paid, so it is no longer in the checkout.
      ...(cart.lines.length === 0 && notInCheckout),
    });
  }

  /** How often the customer got less than they wished for. */
  let disappointments = 0;

  const watchForLoss = () => watchValue(() => disappointments);

  /** How often the platform had other units or services than the customer saw. */
  let surprises = 0;

  const life = createCartLife(device, store, {
    names,
    connected,
    doubtCart,
    emptyLeft(orderFormId) {
      send((signal) => requests.removeAllItemsToCart(orderFormId, signal)).catch(() => {
        // The request has logged its failure, and nobody gets that cart any more.
      });
    },
    onLoss: () => disappointments++,
  });
  const { ensureCart } = life.actions;

  const { emptyPlatform, emptyOnceQuiet, watchForEmptying } = createEmptying(clock, store, {
    exclusively,
    tellOfFailure,
    async removeAll(orderFormId) {
      const cart = cartOf(orderFormId);
      await send((signal) => cart.empty(signal));
      if (get().orderFormId === orderFormId) show(cart, get().queuedItems);
    },
  });

  /** The cart of which a read is under way, unless somebody else has changed it since that began. */
  let beingRead: PlatformCart | undefined;

  function doubtCart() {
    beingRead = undefined;
    if (platform) platform.lines = undefined;
  }

  function syncQueue() {
    // The synchronization under way looks for new changes at its end.
    if (get().isSyncing) return;
    life.openForChanges();
    clock.clearTimeout(get().globalTimer);
    set({ globalTimer: clock.setTimeout(() => get().syncWithBackend(), 2000) });
  }

  /** The products that the platform has refused since the last read, and others that were sent with them. */
  let refused: CartItem[] = [];

  function readAfterRefusal(products: CartItem[]) {
    refused = [...refused, ...products];
    syncingOrderForm();
  }

  let nextRead: Promise<void> | undefined;

  async function syncingOrderForm() {
    await restored();
    if (!get().orderFormId) {
      cartReports.nothingToRead(get());
      console.warn('No orderFormId available to sync.');
      life.openForChanges();
      return;
    }
    // A read that hasn't begun serves everybody who asks until then.
    nextRead ??= exclusively(readCart);
    await nextRead;
    saveUserAsyncStorage(get().saveUser);
    get().syncQueue();
    // An earlier run of the app may have begun to empty the cart.
    if (get().isEmptying) emptyOnceQuiet();
  }

  async function readCart() {
    nextRead = undefined;
    const { orderFormId } = get();
    if (!orderFormId) return;
    const cart = cartOf(orderFormId);
    const before = get();
    beingRead = cart;
    try {
      isReadDue = true;
      await cart.read();
      isReadDue = false;
      if (get().orderFormId !== orderFormId) return;
      show(cart, get().queuedItems);
      linesInChoice.clear();
      // Without the lines that the customer has removed meanwhile, and without gifts: the rest can be paid without
      // them.
      const missing = get().items.filter((line) => isUnavailable(line) && !line.isGift);
      set({ unavailableChangedItems: missing, hasReadFailed: false });
      // A note that has been written or sent meanwhile is newer than the answer.
      const { note, isNoteWaiting } = get();
      if (!before.isNoteWaiting && !isNoteWaiting && note === before.note) set({ note: cart.note });
      if (!namesPausedPartner(cart, refused) || life.replaceCart()) refused = [];
      // A new cart would refuse goods that are missing now, and the customer couldn't see which these were.
      if (isDueToMove(get()) && missing.length === 0) life.moveOn();
    } catch (error) {
      cartReports.readFailed(get(), error);
      console.error('Error syncing order form:', error);
      if (get().orderFormId !== orderFormId) return;
      if (cart.isLost) life.leaveCart();
      else set({ hasReadFailed: true });
    } finally {
      // Somebody else has changed the cart during the read: what it found may be outdated.
      if (!beingRead) cart.lines = undefined;
      beingRead = undefined;
    }
  }

  async function syncWithBackend() {
    await restored();
    const { orderFormId, isSyncing, queuedItems } = get();
    if (!orderFormId) {
      cartReports.nowhereToSend(get());
      return;
    }
    if (isSyncing || queuedItems.length === 0) return;
    try {
      await exclusively(() => sendChanges(orderFormId));
    } catch (error) {
      console.error('⌐ Error al sincronizar', error, JSON.stringify(queuedItems));
      return;
    }
    if (get().queuedItems.length > 0) clock.setTimeout(() => get().syncQueue(), 1000);
  }

  async function settle({ agreedTo = [] as string[], isReadLater = false } = {}): Promise<boolean> {
    if (isReadLater && isBeingRead() && isKnown() && get().queuedItems.length === 0) return true;
    const hasLost = watchForLoss();
    // A synchronization that is under way ends first, and may leave changes to be sent.
    do {
      const orderFormId = await ensureCart();
      if (!orderFormId) return false;
      await exclusively(async () => {
        if (get().queuedItems.length > 0) await sendChanges(orderFormId, agreedTo);
      });
    } while (!hasLost() && get().queuedItems.length > 0);
    // With fewer units than wished for, their warranties become fewer too.
    if (get().queuedItems.length > 0) syncQueue();
    if (hasLost() || !(await confirmCart()) || hasLost()) return false;
    if (isReadLater && !isBeingRead()) syncingOrderForm();
    return true;
  }

  const isBeingRead = () => !!beingRead && beingRead.orderFormId === get().orderFormId;

  function isKnown(): boolean {
    const { orderFormId } = get();
    const cart = orderFormId ? cartOf(orderFormId) : undefined;
    return !!cart?.lines && !cart.isInDoubt;
  }

  /** Whether the platform still has the cart. If it was lost, the next one gets its lines. */
  async function confirmCart(): Promise<boolean> {
    if (isKnown()) return true;
    // Waits for a read that may be under way, which can be enough.
    await inTurn(async () => {});
    if (isKnown()) return true;
    await syncingOrderForm();
    return get().orderFormId ? isKnown() : settle();
  }

  async function chooseOffering(
    uniqueId: string,
    offeringId: string | undefined,
    request: OfferingRequest,
  ) {
    // The line may still be on its way to the platform, or out of the cart.
    await settle();
    const { orderFormId } = get();
    if (!orderFormId) return false;
    const cart = cartOf(orderFormId);
    let isChosen = false;
    await exclusively(async () => {
      const line = names.now(uniqueId);
      linesInChoice.add(line);
      try {
        isChosen = await send((signal) => cart.chooseOffering(line, offeringId, request, signal));
      } catch (error) {
        console.warn('[queue] chooseOffering failed', error);
        syncingOrderForm();
      }
      if (get().orderFormId === orderFormId) show(cart, get().queuedItems);
    });
    if (!isChosen) disappointments++;
    if (get().queuedItems.length > 0) get().syncQueue();
    return isChosen;
  }

  async function sendChanges(orderFormId: string, agreedTo: string[] = []) {
    const cart = cartOf(orderFormId);
    const isCurrent = () => get().orderFormId === orderFormId;
    const hasEmptied = watchForEmptying();
    const batch = get().queuedItems;
    for (const change of batch) cart.sent.set(change.uniqueId, change);
    const groups = [
      {
        name: 'addToCart',
        lines: batch.filter((line) => line.quantity > 0 && isNew(line)),
        report: cartReports.additionsFailed,
      },
      {
        name: 'updateItemsToCart',
        lines: batch.filter((line) => line.quantity > 0 && !isNew(line)),
        report: cartReports.updatesFailed,
      },
      {
        name: 'removeItemsFromCart',
        lines: batch.filter((line) => line.quantity === 0),
        report: cartReports.removalsFailed,
      },
    ];

    let hasFailed = false;
    for (const { name, lines, report } of groups) {
      if (lines.length === 0) continue;
      // Whoever agrees to fewer units of a product agrees to fewer warranties too.
      const isAgreed =
        agreedTo.length > 0 &&
        lines.every((line) => line.isWarranty || agreedTo.includes(line.uniqueId));
      try {
        await send(async (signal) => {
          // Nothing is sent to a cart that another one has replaced.
          if (!isCurrent()) return;
          const heed = (outcome: ChangeOutcome) => warn(lines, cart.lines, outcome, isAgreed);
          await cart.change(lines, get(), heed, signal);
        });
      } catch (error) {
        hasFailed = true;
        report(get(), error, lines.length);
        console.warn(`[queue] ${name} failed`, error);
      }
    }

    if (!isCurrent()) return;
    if (cart.isLost) return life.leaveCart();
    const hasRemoved = batch.some(({ quantity }) => quantity === 0);
    if (hasFailed && cart.isInDoubt && hasRemoved && life.leaveEmptied()) return;
    const waiting = get().queuedItems.filter((change) => !batch.includes(change));
    show(cart, waiting);
    if (hasFailed) {
      // What the customer has asked for since the changes left still counts.
      if (!hasEmptied()) set({ isEmptying: false });
      tellOfFailure();
    } else if (batch.some(isGivenAgain)) {
      topToasts.tell('Este regalo viene con tu compra, sin costo.', { type: 'info' });
    }
  }

  const isGivenAgain = ({ id, isGift, quantity }: CartItem) =>
    isGift && quantity === 0 && get().items.some((line) => line.isGift && line.id === id);

  /** Tells the customer what the platform couldn't give, unless they have agreed to that. */
  function warn(
    sent: CartItem[],
    there: CartItem[] = [],
    { messages, lacks, isStuck }: ChangeOutcome,
    isAgreed: boolean,
  ) {
    // The platform can repeat what it has said of earlier changes.
    if (!lacks && !isStuck) return;
    const { withoutStockMessages, quantityUnavailableMessages } = getWarningMessages(messages);
    const isExplained = withoutStockMessages.length + quantityUnavailableMessages.length > 0;
    const tell = (text1: string) => {
      if (isAgreed) return;
      disappointments++;
      clock.setTimeout(() => ToastService.show({ type: 'error', text1 }), 0);
    };
    if (withoutStockMessages.length > 0 || lacks === 'all') {
      // Cards add a warranty unasked: without it the product is in the cart all the same.
      const missing = sent.filter(({ id, quantity }) => quantity > 0 && !unitsOfSku(there, id));
      const isWarranty = missing.length > 0 && missing.every((line) => line.isWarranty);
      tell(`${isWarranty ? 'Garantía extendida' : 'Producto'} no disponible`);
      readAfterRefusal(sent);
    }
    if (quantityUnavailableMessages.length > 0 || (lacks === 'some' && !isExplained)) {
      tell('Número de unidades no disponibles');
    }
  }

  /** A change is given up: the customer hears of it, and sees what the platform has. */
  function tellOfFailure() {
    disappointments++;
    ToastService.show({ type: 'error', text1: 'No pudimos actualizar tu carrito. Revísalo.' });
    syncingOrderForm();
  }

  return {
    actions: {
      ...life.actions,
      syncQueue,
      syncWithBackend,
      syncingOrderForm,
      watchForLoss,
      watchForChange: () => watchValue(() => surprises),
      doubtCart,
      settle,
      chooseOffering,
    },
    emptyPlatform,
    idNow: names.now,
  };
}
