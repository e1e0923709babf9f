import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { Text } from 'react-native';

import type { PlainStorage } from '@/device/storage';
import { cartStorage } from '@/state/cart/cartStorage';
import { createCartStore } from '@/state/cart/createCartStore';
import { NetworkQueue } from '@/state/cart/networkQueue';
import type { CartItem } from '@/state/cart/types';

/** No request is ever sent, so that the platform's answers don't count for a tap. */
const clock = { setTimeout: () => 0, clearTimeout() {} };
const nobody = () => new Promise<never>(() => {});

const openCart = (storage: Parameters<typeof createCartStore>[0]['storage']) =>
  createCartStore({
    storage,
    clock,
    networkQueue: new NetworkQueue(clock),
    openCart: nobody,
    resumeCart: nobody,
    showCart: nobody,
    ordersSince: nobody,
    onReachabilityChange() {},
    requests: {
      getOrderFormDataFetch: nobody,
      addToCartFetch: nobody,
      updateItemsToCartFetch: nobody,
      removeAllItemsToCart: nobody,
    },
  });

const line = (number: number): CartItem => ({
  id: String(number),
  uniqueId: `line-${number}`,
  quantity: 1 + (number % 3),
  name: `Producto ${number}`,
  brand: 'Norvanta',
  categories: ['/Supermercado/', '/Supermercado/Despensa/'],
  price: { value: 1000 + number, listPrice: 2000, itemId: String(number), sellerId: '1' },
  images: [{ url: `https://store.example/${number}.jpg` }],
  maximum_units_to_sell: '12',
});
const lines = (count: number) => Array.from({ length: count }, (_, number) => line(number));
const product = line(1000);

/** What a product's card and the header show of the cart. */
function Counters({ useCart }: { useCart: ReturnType<typeof openCart> }) {
  const inCart = useCart(({ items }) => items.find(({ id }) => id === product.id)?.quantity ?? 0);
  return (
    <>
      <Text>{inCart}</Text>
      <Text>{useCart(({ getTotalPrice }) => getTotalPrice())}</Text>
    </>
  );
}

/** Milliseconds from the tap that adds a product until the screen shows it, without the storage's part. */
export async function timeAddition(
  place: HTMLElement,
  cartSize: number,
  additions = 100,
): Promise<number> {
  const useCart = openCart({ getItem: () => null, setItem() {}, removeItem() {} });
  const root = createRoot(place);
  flushSync(() => root.render(<Counters useCart={useCart} />));
  const full = { items: lines(cartSize), queuedItems: [] };
  let time = 0;
  for (let count = 0; count < additions; count++) {
    flushSync(() => useCart.setState(full));
    const start = performance.now();
    await useCart.getState().addItem(product);
    flushSync(() => {});
    void place.offsetHeight;
    time += performance.now() - start;
  }
  flushSync(() => root.unmount());
  return time / additions;
}

/** How often each kind of change writes the storage. */
export async function countWrites(): Promise<Record<string, number>> {
  let writes = 0;
  const count = async () => void writes++;
  const storage: PlainStorage = {
    getItem: async () => null,
    removeItem: count,
    setItem: count,
    setItems: count,
  };
  const cart = openCart(cartStorage(storage));
  const { addItem, incrementQuantity, decrementQuantity, removeItem } = cart.getState();
  cart.setState({ items: lines(200) });
  const changes: Record<string, () => unknown> = {
    'adding a product': () => addItem(product),
    'one more': () => incrementQuantity('line-1'),
    'one fewer': () => decrementQuantity('line-1'),
    'removing a line': () => removeItem('line-1'),
  };

  const written: Record<string, number> = {};
  const pause = () => new Promise((resolve) => setTimeout(resolve, 20));
  for (const [name, change] of Object.entries(changes)) {
    await pause();
    writes = 0;
    await change();
    await pause();
    written[name] = writes;
  }
  return written;
}
