import { create } from 'zustand';
import { persist, type PersistStorage } from 'zustand/middleware';

import { refuse, tell } from '@/framework/toasts/topToasts';
import { formatPesos } from '@/framework/utilities/formatPesos';

import { cartReports } from './cartReports';
import { type SavedCart, savedPart } from './cartStorage';
import type { CartStoreState } from './CartStoreState';
import { createCartSync, type CartDevice } from './createCartSync';
import { emptyCart } from './emptyCart';
import { changeLines } from './lines/changeLines';
import { cartTotal } from './lines/lineTotal';
import { placeProducts } from './lines/placeProducts';
import { surplusWarranties } from './lines/surplusWarranties';
import { warrantiesOf } from './lines/warrantiesOf';
import { normalizeClearItems } from './requests/normalizeClearItems';
import { refuseUnits } from './refuseUnits';
import { canIncreaseQuantity } from './rules/canIncreaseQuantity';
import { checkUnits } from './rules/checkUnits';
import { exceedsProductMaxLimit } from './rules/exceedsProductMaxLimit';
import { isAllowedByAge } from './rules/isAllowedByAge';
import { readSettings } from './rules/readSettings';
import type { CartItem, CartLines, CartProduct } from './types';

/** What the customer has just done needs only a glance, whereas a refusal has to be read. */
const glance = { visibilityTime: 800 };

export function createCartStore({
  storage,
  ...device
}: CartDevice & { storage: PersistStorage<SavedCart> }) {
  const store = create<CartStoreState>()(
    persist<CartStoreState, [], [], SavedCart>(
      (set, get) => {
        const sync = createCartSync(device, { get, set, restored });

        const findLine = (uniqueId: string) => {
          const id = sync.idNow(uniqueId);
          return get().items.find((line) => line.uniqueId === id);
        };
        /**
         * Finds a line by `uniqueId` or SKU. By its SKU a gift is never found: only the bought product can be changed.
         */
        const find = (key: string) =>
          findLine(key) ?? get().items.find(({ id, isGift }) => id === key && !isGift);

        /** A line and its warranties, at another quantity. */
        const atQuantity = (line: CartItem, quantity: number) =>
          [line, ...warrantiesOf(line, get().items)].map((each) => ({ ...each, quantity }));

        /** Refuses more units than can be had of a product, on its own line or on all lines of its SKU. */
        function canHave(product: CartProduct, newQuantity: number, end = '.'): boolean {
          const { canIncrease, limit } = canIncreaseQuantity(newQuantity, product);
          if (!canIncrease) {
            refuse(`No puedes agregar más de ${limit} unidades de este producto`);
            return false;
          }
          const { exceeds, limitGlobal } = exceedsProductMaxLimit({
            items: get().items,
            targetItem: product,
            newQuantity,
          });
          if (exceeds) {
            refuse(
              `No puedes agregar más de ${limitGlobal} unidades de este producto en total${end}`,
            );
          }
          return !exceeds;
        }

        function take(lines: CartLines) {
          set(lines);
          get().syncQueue();
        }
        const change = (changes: CartItem[]) => take(changeLines(get(), changes));

        /**
         * Changes the cart as far as the store allows that many units. The settings are read first, so that nothing
         * else can change the lines between the check and the change.
         */
        async function changeWithinLimit(
          changesNow: () => CartItem[] | undefined,
          end = '.',
        ): Promise<boolean> {
          const settings = get().contextStorage ?? (await readSettings());
          const changes = changesNow();
          if (!changes) return false;
          const lines = changeLines(get(), changes);
          const { canAdd, totalAfterAdd, globalLimit } = checkUnits(lines.items, settings);
          // A cart that is above a limit may still get smaller.
          const isAllowed = canAdd || totalAfterAdd < get().getTotalQuantity();
          if (isAllowed) take(lines);
          else refuseUnits(globalLimit, end);
          return isAllowed;
        }

        return {
          ...emptyCart,
          tempQuantity: {},
          perhapsPaid: [],
          keptCarts: [],
          isSyncing: false,
          restored,

          saveUser: (user) => set({ user }),
          saveOrderFormId(orderFormId) {
            const { orderFormId: before } = get();
            if (before === orderFormId) return;
            // Without a `salesChannel` it counts as a cart of the store where the customer is now.
            const cart = { orderFormId, openedAt: Date.now(), salesChannel: undefined };
            set(before ? { ...emptyCart, ...cart } : cart);
            // A first cart gets what the customer has chosen before it was there.
            if (get().queuedItems.length > 0) get().syncQueue();
          },
          setContextStorage: (contextStorage) => set({ contextStorage }),
          setUnavailableChangedItems: (unavailableChangedItems) => set({ unavailableChangedItems }),
          setTempQuantity(id, quantity, product = get().items.find((line) => line.id === id)) {
            const { canIncrease, limit = quantity } = canIncreaseQuantity(quantity, product);
            if (!canIncrease) refuse(`No puedes agregar más de ${limit} unidades`);
            const stored = canIncrease ? quantity : limit;
            set({ tempQuantity: { ...get().tempQuantity, [id]: stored } });
            return stored;
          },

          async addItem(products, { skipToast = false } = {}) {
            await restored();
            const hasLeft = get().watchForDeparture();
            const wanted = [products].flat();
            const answers = await Promise.all(wanted.map(isAllowedByAge));
            const forbidden = wanted.filter((_, index) => !answers[index]);
            if (forbidden.length > 0 && !skipToast) {
              const names = forbidden.map(({ name }) => name).join(', ');
              refuse(`${names}: no están permitidos para tu edad`);
            }
            const allowed = wanted.filter((_, index) => answers[index]);
            const none = { taken: [], forbidden };
            if (allowed.length === 0) return none;
            try {
              const isAdded = await changeWithinLimit(() => {
                // The products were chosen before the customer left the store or the account.
                if (hasLeft()) return undefined;
                const placed = placeProducts(allowed, get());
                // A product that the cart has already can get fewer units, and then needs fewer warranties.
                const { items } = changeLines(get(), placed);
                return [...placed, ...surplusWarranties(items, get().items)];
              });
              if (!isAdded) return none;
              // This message would replace the one about forbidden products.
              if (forbidden.length === 0 && !skipToast) {
                tell('Se ha agregado el producto al carrito', glance);
              }
              return { taken: allowed, forbidden };
            } catch (error) {
              cartReports.addingFailed(get(), error);
              refuse('Error al agregar producto al carrito');
              return none;
            }
          },

          removeItem(key) {
            const line = find(key);
            if (!line) return false;
            change(atQuantity(line, 0));
            // A line that is gone no longer keeps the customer from paying.
            const isLeft = ({ uniqueId }: CartItem) => uniqueId !== line.uniqueId;
            set({ unavailableChangedItems: get().unavailableChangedItems.filter(isLeft) });
            refuse('Se ha eliminado el producto del carrito', glance);
            return true;
          },

          async incrementQuantity(uniqueId, stock = Infinity) {
            const isChanged = await changeWithinLimit(() => {
              const line = findLine(uniqueId);
              if (!line || line.quantity >= stock) return undefined;
              const newQuantity = line.quantity + 1;
              const isAvailable = canHave(line, newQuantity, '');
              return isAvailable ? atQuantity(line, newQuantity) : undefined;
            }, '');
            if (isChanged) tell('Se ha modificado la cantidad', glance);
            return isChanged;
          },

          decrementQuantity(uniqueId) {
            const line = findLine(uniqueId);
            if (!line || line.quantity <= 1) return false;
            change(atQuantity(line, line.quantity - 1));
            tell('Se ha modificado la cantidad', glance);
            return true;
          },

          updateQuantity: (key, quantity) =>
            changeWithinLimit(() => {
              const line = find(key);
              return line && atQuantity(line, quantity);
            }),

          async updateCartItem(product, wanted) {
            await restored();
            const hasLeft = get().watchForDeparture();
            const newQuantity = typeof wanted === 'number' && !isNaN(wanted) ? wanted : 1;
            const key = product.uniqueId || product.id;
            // Whoever may not buy a product may still take it out.
            if (newQuantity > 0 && !(await isAllowedByAge(product))) {
              refuse(`No puedes agregar ${product.name} debido a tu edad`);
              return false;
            }
            if (hasLeft()) return false;
            set({ tempQuantity: { ...get().tempQuantity, [product.id]: newQuantity } });
            if (newQuantity === 0) return get().removeItem(key);
            if (!canHave(product, newQuantity)) return false;
            if (!find(key)) {
              const { taken } = await get().addItem({ ...product, quantity: newQuantity });
              return taken.length > 0;
            }
            const isChanged = await get().updateQuantity(key, newQuantity);
            if (isChanged) tell('Carrito actualizado', glance);
            return isChanged;
          },

          clearCart() {
            if (!store.persist.hasHydrated()) {
              restored().then(get().clearCart);
              return;
            }
            const { items, orderFormId } = get();
            const removals = normalizeClearItems(items);
            change(items.map((line, index) => ({ ...line, ...removals[index] })));
            if (orderFormId) sync.emptyPlatform();
          },

          getTotalPrice: () => formatPesos(cartTotal(get().items)),
          getTotalQuantity: () => get().items.reduce((total, line) => total + line.quantity, 0),
          getLineById: findLine,
          getQuantityById: (uniqueId) => findLine(uniqueId)?.quantity ?? 0,

          ...sync.actions,
        };
      },
      {
        name: 'cart-storage',
        storage,
        partialize: savedPart,
        merge(saved, state) {
          const cart = saved as SavedCart | undefined;
          // A cart that has been opened since the start is the newer one.
          const isReplaced = state.orderFormId && state.orderFormId !== cart?.orderFormId;
          return isReplaced ? state : { ...state, ...cart };
        },
      },
    ),
  );

  function restored(): Promise<void> {
    if (store.persist.hasHydrated()) return Promise.resolve();
    return new Promise((resolve) => {
      const forget = store.persist.onFinishHydration(() => {
        forget();
        resolve();
      });
    });
  }

  // Sends what an earlier run of the app couldn't.
  restored().then(() => {
    if (store.getState().queuedItems.length > 0) store.getState().syncQueue();
  });
  return store;
}
