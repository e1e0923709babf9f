/*
 * Checks whether a product's page opens with the warranty chosen, using the real cart store and an
 * offer that is always there. Each test starts from a cart with one bare line and one covered
 * line; the warranty belongs to the latter because its `parentItemId` is that line's `uniqueId`,
 * "B". The hook reads the cart asynchronously when the page gets focus, so tests call `settle`
 * before they look.
 */
import { act, renderHook } from '@testing-library/react-native';

import type { CartItem } from '@/state/cart/types';
import { useCartStore } from '@/state/cart/useCartStore';
import { priceOf, rice } from '@/state/catalog/cardFixtures';

import { useWarrantyChoice } from './useWarrantyChoice';

let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect(effect: () => void) {
    // Copied during the render, so a change of `mockIsFocused` takes effect only with the next
    // render, as a new dependency.
    const isFocused = mockIsFocused;
    jest.requireActual('react').useEffect(() => {
      if (isFocused) effect();
    }, [effect, isFocused]);
  },
}));
const mockOffer = { warrantyPlu: 'W' };
jest.mock('./useWarrantyOffer', () => ({ useWarrantyOffer: () => mockOffer }));

const product = (itemId: string) => ({ ...rice, price: priceOf(900_000, { itemId }) });
const bare: CartItem = { id: 'bare', uniqueId: 'A', quantity: 1 };
const covered: CartItem = { id: 'covered', uniqueId: 'B', quantity: 1 };
const warranty = { id: 'W', uniqueId: 'C', quantity: 1, isWarranty: true, parentItemId: 'B' };

const settle = () => act(async () => {});
async function open(opened: string) {
  const page = renderHook((sku: string) => useWarrantyChoice(product(sku), true), {
    initialProps: opened,
  });
  await settle();
  return page;
}

beforeEach(() => useCartStore.setState({ items: [bare, covered, warranty] }));

// "new" has no line, so the default wish decides. The other two have one, and its warranty, or the
// lack of it, decides.
test.each([
  ['new', true],
  ['bare', false],
  ['covered', true],
])(
  'the page of a product that is %s in the cart opens with its warranty: %s',
  async (sku, isChosen) => {
    expect((await open(sku)).result.current.isChosen).toBe(isChosen);
  },
);

test('who declines it for one colour has declined it for the others', async () => {
  const { result, rerender } = await open('new');
  act(() => result.current.onWarrantyChange(false));
  rerender('covered');
  await settle();
  // What was bought outranks the refusal. "other" isn't in the cart, so there the refusal shows
  // again.
  expect(result.current.isChosen).toBe(true);
  rerender('other');
  await settle();
  expect(result.current.isChosen).toBe(false);
});

test('whoever comes back sees what the cart has by now', async () => {
  const { result, rerender } = await open('covered');
  const show = (isFocused: boolean) => {
    mockIsFocused = isFocused;
    rerender('covered');
    return settle();
  };
  await show(false);
  // The warranty leaves the cart while the page has no focus; only the return makes the hook read
  // the cart again.
  useCartStore.setState({ items: [covered] });
  await show(true);
  expect(result.current.isChosen).toBe(false);
});
