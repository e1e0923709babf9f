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
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));
const mockCommons = {
  Navigation: { route: () => ({ name: 'home' }), linkTo: jest.fn() },
  StateMachine: { send: jest.fn(), getData: () => undefined },
};
jest.mock('@/framework/commerce/useCommons', () => ({ useCommons: () => mockCommons }));
jest.useFakeTimers();

const shirt = productWith(['Talla'], {
  small: { values: ['S'], stock: 3 },
  large: { values: ['L'], stock: 2, sellers: [seller({ Price: 700 })] },
});
const [{ products }] = NormalizeProduct([
  product(shirt.items, { productName: 'Camiseta', link: '/camiseta/p' }),
]);
const card = products![0]!;

const useProduct = jest.fn<ReturnType<OmniHook>, [HookInput?]>();
const data = { hooks: { useProduct } };
const close = jest.fn();

function Detail() {
  const [selectedSku, setSelectedSku] = useState<Record<string, SkuSelection>>({
    [card.slug!]: [{ displayName: 'Talla', value: 'L' }],
  });
  return (
    <ExtensionProvider data={data}>
      <ChatProductDetail
        product={card}
        selectedSku={selectedSku}
        onChangeSku={(slug, choices) => setSelectedSku({ [slug]: choices })}
        onClose={close}
      />
    </ExtensionProvider>
  );
}
const wait = () => act(() => jest.advanceTimersByTimeAsync(300));
const press = async (role: 'button' | 'radio', name: string) => {
  fireEvent.press(screen.getByRole(role, { name }));
  await wait();
};

beforeEach(() => {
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
  useProduct.mockResolvedValueOnce(null);
  render(<Detail />);
  await wait();
  expect(screen.getByText('Camiseta')).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Agregar Camiseta' })).toBeNull();
  await press('button', 'Volver al chat');
  expect(close).toHaveBeenCalled();
  useProduct.mockResolvedValue({ useProduct: { product: [shirt] } });
  await press('button', 'Volver a intentar');
  expect(screen.getByRole('button', { name: 'Agregar Camiseta' })).toBeTruthy();
});
