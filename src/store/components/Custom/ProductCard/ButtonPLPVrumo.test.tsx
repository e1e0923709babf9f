import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { startMachines, stateMachines } from '@/framework/machines/stateMachines';
import { createLinking } from '@/framework/navigation/createLinking';
import { linkTo } from '@/framework/navigation/linkTo';
import { useCartStore } from '@/state/cart/useCartStore';
import { rice } from '@/state/catalog/cardFixtures';
import { machine } from '@/state/machines/machine';
import { machineActions } from '@/state/machines/machineActions';
import { openExpress } from '@/state/store/testing/openExpress';

import { ButtonPLPVrumo } from './ButtonPLPVrumo';

jest.mock('@/framework/navigation/linkTo', () => ({ linkTo: jest.fn() }));
jest.mock('@/framework/commerce/useCommons', () => {
  const { stateMachines: StateMachine } = jest.requireActual('@/framework/machines/stateMachines');
  return { useCommons: () => ({ StateMachine }) };
});
const mockChangeStore = jest.fn<Promise<boolean>, [boolean, boolean]>();
jest.mock('@/state/storeSwitch/useChangeStore', () => ({
  useChangeStore: () => ({ changeStore: mockChangeStore }),
}));

const withUnits = (units: number) =>
  useCartStore.setState({ items: units ? [{ id: '1', uniqueId: 'A', quantity: units }] : [] });
const { getStateFromPath } = createLinking({
  rootType: 'Stack',
  initialRouteName: 'product',
  screens: { product: { type: 'Component', path: 'product/:slug?/p/:sku?/:vrumo?' } },
});
const opened = () =>
  jest
    .mocked(linkTo)
    .mock.calls.map(([path]) =>
      JSON.parse(JSON.stringify(getStateFromPath(path)!.routes[0]!.params)),
    );
const tap = (name: RegExp) => act(async () => fireEvent.press(screen.getByText(name)));

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.clearAllMocks();
  startMachines({ machine, machineActions });
  openExpress();
  mockChangeStore.mockImplementation(async () =>
    stateMachines.send('settingsStore', 'SWITCH_STORE', { vrumo: true }),
  );
  withUnits(0);
});

test.each([
  ['default', { slug: 'arroz', sku: 'Color:#000000&Talla:M/L&quantity:7', from: 'norvanta' }],
  ['cart', { slug: 'arroz', from: 'norvanta' }],
])('opens the product in the express store (%s)', async (variant, params) => {
  const product = { ...rice, slug: '/arroz/p', isVrumo: true };
  render(<ButtonPLPVrumo Style={{}} variant={variant} product={product} />);
  await tap(/15min/);
  expect(mockChangeStore.mock.calls).toEqual([[false, true]]);
  expect(opened()).toEqual([params]);
  expect(screen.toJSON()).toBeNull();
});

test('asks first when there is a cart to lose, and opens nothing where the store stays', async () => {
  withUnits(1);
  mockChangeStore.mockResolvedValue(false);
  render(<ButtonPLPVrumo Style={{}} product={rice} />);
  await tap(/15min/);
  await tap(/^Permanecer en/);
  expect(mockChangeStore).not.toHaveBeenCalled();
  await tap(/15min/);
  await tap(/^Ir a la tienda/);
  expect(mockChangeStore).toHaveBeenCalledTimes(1);
  expect(linkTo).not.toHaveBeenCalled();
  screen.getByText(/15min/);
});
