/*
 * Tests the product's view in the chat with a stubbed `useProduct` and the real cart store.
 * `Detail` keeps the chosen SKU as the view's parent does, so a press on a size comes back as a
 * new prop. A test sets the hook's answer, renders, and lets the fake clock run with `wait`. What
 * was read outlives the view, hence the forgetting before each test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import type { HookInput, OmniHook } from '@/framework/documents';
import { ExtensionProvider } from '@/framework/screens/ExtensionProvider';
import { useCartStore } from '@/state/cart/useCartStore';
import { product, seller } from '@/state/catalog/catalogFixtures';
import { NormalizeProduct } from '@/state/catalog/normalizers/NormalizeProduct';
import { forgetSuggestions } from '@/state/chat/chatMemory';
import { productWith } from '@/state/product/productFixtures';
import type { SkuSelection } from '@/state/product/skuChoice';

import { ChatProductDetail } from './ChatProductDetail';

jest.mock('@/device/attribution', () => ({ logAttributionEvent: jest.fn(async () => 'ok') }));
// `useIsFocused` needs a navigator around it, and none is rendered here. The rest of the module
// stays real.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));
/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with `mock`.
 */
const mockCommons = {
  Navigation: { route: () => ({ name: 'home' }), linkTo: jest.fn() },
  StateMachine: { send: jest.fn(), getData: () => undefined },
};
jest.mock('@/framework/commerce/useCommons', () => ({ useCommons: () => mockCommons }));
jest.useFakeTimers();

/**
 * Only the large size is given a price here, so '$ 700' on the screen tells that it is the one
 * shown.
 */
const shirt = productWith(['Talla'], {
  small: { values: ['S'], stock: 3 },
  large: { values: ['L'], stock: 2, sellers: [seller({ Price: 700 })] },
});
/**
 * The card is made from the same SKUs as the full product, as a list would deliver it.
 */
const [{ products }] = NormalizeProduct([
  product(shirt.items, { productName: 'Camiseta', link: '/camiseta/p' }),
]);
const listedShirt = products![0]!;

const useProduct = jest.fn<ReturnType<OmniHook>, [HookInput?]>();
const data = { hooks: { useProduct } };
const close = jest.fn();

function Detail({ card = listedShirt }) {
  // The size is chosen before the view opens, as if on the card.
  const [selectedSku, setSelectedSku] = useState<Record<string, SkuSelection>>({
    [listedShirt.slug!]: [{ displayName: 'Talla', value: 'L' }],
  });
  return (
    <ExtensionProvider data={data}>
      <ChatProductDetail
        product={card}
        messageKey="said-1"
        selectedSku={selectedSku}
        onChangeSku={(slug, choices) => setSelectedSku({ [slug]: choices })}
        onClose={close}
      />
    </ExtensionProvider>
  );
}
/**
 * The async variant also lets promises settle between timers, and `act` has React draw what
 * follows from them.
 */
const wait = () => act(() => jest.advanceTimersByTimeAsync(300));
const press = async (role: 'button' | 'radio', name: string) => {
  fireEvent.press(screen.getByRole(role, { name }));
  await wait();
};

beforeEach(() => {
  // Also drops answers that were set for one call and not used.
  useProduct.mockReset();
  forgetSuggestions();
  useCartStore.setState({ orderFormId: 'c1', items: [], queuedItems: [], tempQuantity: {} });
});

test('opens as the SKU that was chosen on the card, and sells the one that is chosen now', async () => {
  useProduct.mockResolvedValue({ useProduct: { product: [shirt] } });
  render(<Detail />);
  await wait();
  expect(screen.getByText('$ 700')).toBeTruthy();
  expect(screen.getByText('large')).toBeTruthy();
  await press('radio', 'S');
  expect(screen.getByText('small')).toBeTruthy();
  await press('button', 'Agregar Camiseta');
  expect(useCartStore.getState().items).toMatchObject([{ id: 'small', quantity: 1 }]);
});

test('a product that could not be loaded can be asked for again, and left', async () => {
  // A null answer counts as a failure, and just the first call gets it. The name is still there,
  // since it comes from the card.
  useProduct.mockResolvedValueOnce(null);
  render(<Detail />);
  await wait();
  expect(screen.getByText('Camiseta')).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Agregar Camiseta' })).toBeNull();
  await press('button', 'Volver al chat');
  // `close` is a bare mock that doesn't unmount the view, so the retry below happens in the same
  // one.
  expect(close).toHaveBeenCalled();
  useProduct.mockResolvedValue({ useProduct: { product: [shirt] } });
  await press('button', 'Volver a intentar');
  expect(screen.getByRole('button', { name: 'Agregar Camiseta' })).toBeTruthy();
});

test('each opening reads the product anew, and shows what is known until that has worked', async () => {
  const at = (Price: number) => {
    const large = { values: ['L'], stock: 2, images: [], sellers: [seller({ Price })] };
    useProduct.mockResolvedValue({ useProduct: { product: [productWith(['Talla'], { large })] } });
  };
  at(700);
  // Left at once, while the request still runs. Its answer is awaited after the unmounting and
  // serves the next opening.
  render(<Detail />).unmount();
  await wait();
  at(800);
  render(<Detail />);
  // Before any waiting: the second answer, with 800, can't have come yet.
  expect(screen.getByText('$ 700')).toBeTruthy();
  await wait();
  expect(screen.getByText('$ 800')).toBeTruthy();
});

test('a size without pictures of its own is shown by the product’s', async () => {
  // The only SKU has no pictures, so the one that is counted below can't be its own.
  const large = { values: ['L'], stock: 2, images: [] };
  useProduct.mockResolvedValue({ useProduct: { product: [productWith(['Talla'], { large })] } });
  render(<Detail />);
  await wait();
  expect(screen.getByRole('image', { name: 'Imagen 1 de 1' })).toBeTruthy();
});

test('a product that has no page of its own is sold as it is listed', async () => {
  // The 'L' in the state is kept under the slug that this card lacks, so the listed SKU, small, is
  // sold.
  render(<Detail card={{ ...listedShirt, slug: undefined }} />);
  await wait();
  expect(useProduct).not.toHaveBeenCalled();
  expect(screen.queryAllByRole('radio')).toEqual([]);
  await press('button', 'Agregar Camiseta');
  expect(useCartStore.getState().items).toMatchObject([{ id: 'small', quantity: 1 }]);
});
