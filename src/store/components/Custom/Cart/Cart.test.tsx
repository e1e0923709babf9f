import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';

import { line } from '@/state/cart/testing/openCart';
import type { CartItem } from '@/state/cart/types';
import { useCartStore } from '@/state/cart/useCartStore';
import type { CartStoreState } from '@/state/cart/CartStoreState';

import { RemoveButtonProducts } from '../HeaderCustom/RemoveButtonProducts';
import { CartList } from './CartList';

let mockIsFocused = true;
let mockIsExpress = false;
const mockSend = jest.fn();
const mockCloseModal = jest.fn();
const mockSaveNote = jest.fn();
const mockHooks = {
  async useObservationOrder({ value }: { value: string }) {
    mockSaveNote(value);
    return { useObservationOrder: {} };
  },
};
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({}),
  useIsFocused: () => mockIsFocused,
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect(effect, [effect]),
}));
jest.mock('@/framework/screens/ExtensionProvider', () => ({
  useExtension: () => ({ hooks: mockHooks }),
}));
jest.mock('@/framework/commerce/useCommons', () => ({
  useCommons: () => ({
    Navigation: { route: () => ({ name: 'cart.customer' }) },
    UI: { closeModal: mockCloseModal },
    StateMachine: {
      getData: () => ({ context: { settings: [{}, { limitProducts: 20 }] } }),
      send: mockSend,
    },
  }),
}));
jest.mock('@/state/store/useIsExpress', () => ({ useIsExpress: () => mockIsExpress }));
jest.mock('@/state/storeSwitch/useOpenStore', () => ({ useOpenStore: () => {} }));
jest.mock('@/state/token/useTokenCheck', () => ({ useTokenCheck: () => {} }));
jest.mock('./CartSummary', () => ({ CartSummary: () => null }));

const milk = line('Leche', 'A', 1);
const bread = line('Pan', 'B', 2);
const syncingOrderForm = jest.fn(async () => {});
const clearCart = jest.fn();

const know = (state: Partial<CartStoreState>) => act(async () => useCartStore.setState(state));
const open = async (items: CartItem[], state: Partial<CartStoreState> = {}) => {
  await know({ items, queuedItems: [], hasReadFailed: false, ...state });
  render(<CartList componentName="cart-list" props={{ restrictedMessages: {} as never }} />);
  await act(async () => {});
};

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
  mockIsFocused = true;
  mockIsExpress = false;
  useCartStore.setState({
    orderFormId: 'c1',
    unavailableChangedItems: [],
    note: undefined,
    isNoteWaiting: false,
    syncingOrderForm,
    clearCart,
  });
});

test.each([
  [[], 'Aún no tienes productos', 0],
  [[milk], '1 item añadido', 1],
  [[milk, bread], '3 items añadidos', 1],
])('the bar tells how much is in the cart, and empties it (%#)', async (items, text, buttons) => {
  await open(items);
  expect(screen.getByText(text)).toBeTruthy();
  expect(screen.queryAllByRole('button', { name: 'Vaciar carrito' })).toHaveLength(buttons);
});

test('it begins with waiting while changes are under way, and reads the cart when they are sent', async () => {
  await open([milk], { queuedItems: [milk] });
  expect(screen.queryByLabelText('Leche')).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(screen.getByLabelText('Leche')).toBeTruthy();
  expect(syncingOrderForm).not.toHaveBeenCalled();
  await know({ queuedItems: [] });
  expect(syncingOrderForm).toHaveBeenCalledTimes(1);
  await know({ queuedItems: [] });
  expect(syncingOrderForm).toHaveBeenCalledTimes(1);
});

test('a line that can’t be drawn has its place, and can be taken out', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const removeItem = jest.fn();
  await open([{ ...bread, name: null as never }, milk], { removeItem });
  expect(screen.getByLabelText('Leche')).toBeTruthy();
  expect(screen.getByText('No pudimos mostrar este producto.')).toBeTruthy();
  await act(() => jest.advanceTimersByTimeAsync(500));
  fireEvent.press(screen.getByText('Quitar'));
  expect(removeItem).toHaveBeenCalledWith('B');
});

test('it is read anew when the customer pulls at the list', async () => {
  await open([milk]);
  const control = () => screen.UNSAFE_getByType(RefreshControl).props;
  syncingOrderForm.mockClear();
  await act(async () => control().onRefresh());
  expect(syncingOrderForm).toHaveBeenCalledTimes(1);
  expect(control().refreshing).toBe(true);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(control().refreshing).toBe(false);
});

test('an empty cart invites to the store; one that could not be read is no empty one', async () => {
  await open([]);
  expect(screen.getByText('Tu carrito está vacío')).toBeTruthy();
  await know({ hasReadFailed: true });
  expect(screen.queryByText('Tu carrito está vacío')).toBeNull();
  expect(screen.queryByText('Aún no tienes productos')).toBeNull();
  syncingOrderForm.mockClear();
  fireEvent.press(screen.getByText('Volver a intentar'));
  expect(syncingOrderForm).toHaveBeenCalledTimes(1);
});

test('the express store tells its limit and takes no notes', async () => {
  mockIsExpress = true;
  await open([milk]);
  expect(screen.getByText(/^Recuerda que/)).toHaveTextContent(
    'Recuerda que puedes agregar hasta 20 Ítems  en tus pedidos',
  );
  expect(screen.queryByText('Observaciones del pedido')).toBeNull();
});

describe('what can no longer be bought', () => {
  const one = 'Lo sentimos, el siguiente producto no se encuentra disponible';
  const several = 'Lo sentimos, los siguientes productos no se encuentran disponibles';
  const find = (...unavailableChangedItems: CartItem[]) => know({ unavailableChangedItems });

  test('is told, and once more only when there is something new or the customer comes back', async () => {
    await open([milk, bread]);
    await find(milk);
    expect(screen.getByText(one)).toBeTruthy();
    fireEvent.press(screen.getByRole('button', { name: 'Cerrar' }));
    await find(milk);
    expect(screen.queryByText(one)).toBeNull();
    await find(milk, bread);
    expect(screen.getByText(several)).toBeTruthy();
    await find();
    expect(screen.queryByText(several)).toBeNull();
  });

  test('goes with one press', async () => {
    const removeItem = jest.fn();
    await open([milk, bread], { removeItem, settle: async () => true });
    await find(milk, bread);
    fireEvent.press(screen.getByText('Entendido'));
    expect(removeItem.mock.calls).toEqual([['A'], ['B']]);
    expect(useCartStore.getState().unavailableChangedItems).toEqual([]);
    expect(screen.queryByText(several)).toBeNull();
  });

  test('is told apart by its size, and may reach another address', async () => {
    const name = 'Arroz blanco de grano largo cosecha especial';
    await open([]);
    await find(
      { ...milk, name: `${name} 500 g`, availability: 'withoutStock' },
      { ...bread, name: `${name} 5 kg`, availability: 'withoutStock' },
    );
    expect(screen.getAllByText(/ (500 g|5 kg)$/)).toHaveLength(2);
    expect(screen.queryByText(/otra\.$/)).toBeNull();
    await find({ ...milk, availability: 'cannotBeDelivered' });
    expect(screen.getByText(/otra\.$/)).toBeTruthy();
  });

  test('waits while another screen lies over the cart', async () => {
    mockIsFocused = false;
    await open([milk]);
    await find(milk);
    expect(screen.queryByText(one)).toBeNull();
  });
});

test('the cart is emptied once the customer has said so, and its note with it', async () => {
  await open([milk], { note: 'Tocar' });
  fireEvent.press(screen.getByRole('button', { name: 'Vaciar carrito' }));
  fireEvent.press(screen.getByText('No'));
  expect(clearCart).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('button', { name: 'Vaciar carrito' }));
  fireEvent.press(screen.getByText('Si'));
  expect(clearCart).toHaveBeenCalledTimes(1);
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(mockSaveNote.mock.calls).toEqual([['']]);
});

test('the button of other screens empties it at once', async () => {
  render(<RemoveButtonProducts componentName="clear-cart" props={{ text: 'Vaciar' }} />);
  fireEvent.press(screen.getByText('Vaciar'));
  // Emptying the cart doesn't forget the orders in progress.
  expect(mockSend).toHaveBeenCalledWith('cartManager', 'CLEAR_CART', { keepsOrders: true });
  expect(mockCloseModal).toHaveBeenCalledTimes(1);
  expect(clearCart).toHaveBeenCalledTimes(1);
});

test('the note begins with what the platform has, and is saved by itself', async () => {
  await open([milk], { note: 'Tocar' });
  fireEvent.press(screen.getByText('Observaciones del pedido'));
  const field = screen.getByLabelText('Observaciones del pedido');
  expect(field.props).toMatchObject({ value: 'Tocar', maxLength: 350 });
  fireEvent.changeText(field, 'No tocar');
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(mockSaveNote.mock.calls).toEqual([['No tocar']]);
});

test('one of the gifts can be chosen', async () => {
  const availableGifts = ['Taza', 'Bolsa'].map((name) => ({ id: name, name, imageUrl: '' }));
  const choose = jest.fn(async () => ({ useSelectableGifts: {} }));
  Object.assign(mockHooks, { useSelectableGifts: choose });
  await open([milk], { selectableGifts: [{ id: 'g1', availableGifts }] });
  fireEvent.press(screen.getByText('Tienes un regalo'));
  expect(screen.getByRole('button', { name: 'Guardar' })).toBeDisabled();
  fireEvent.press(screen.getByText('Taza'));
  fireEvent.press(screen.getByText('Bolsa'));
  syncingOrderForm.mockClear();
  fireEvent.press(screen.getByText('Guardar'));
  await act(async () => {});
  expect(choose).toHaveBeenCalledWith(
    expect.objectContaining({
      env: { orderFormId: 'c1', selectableGifts: 'g1' },
      input: { id: 'g1', selectedGifts: [{ id: 'Bolsa', seller: 1, index: 1 }] },
    }),
  );
  expect(syncingOrderForm).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Obsequios Disponibles')).toBeNull();
});
