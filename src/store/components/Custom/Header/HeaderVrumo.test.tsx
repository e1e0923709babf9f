/*
 * Checks the store bar on its own: what a tap on the other store leads to, and when the tips of
 * the first launch appear. The state machines, the cart and the storage are real, while the change
 * of store and the navigation are mocks whose calls are compared. Each test starts with fresh call
 * records. Storage outlives a render, and the tests of the tips build on that.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { startMachines, stateMachines } from '@/framework/machines/stateMachines';
import { storageHelper } from '@/framework/storage/storageHelper';
import { useCartStore } from '@/state/cart/useCartStore';
import { machine } from '@/state/machines/machine';
import { machineActions } from '@/state/machines/machineActions';
import { openExpress } from '@/state/store/testing/openExpress';

import { HeaderVrumo } from './HeaderVrumo';

const mockLinkTo = jest.fn();
const mockChangeStore = jest.fn();
/**
 * Has no value until a test of the tips sets it, which must happen before the bar is drawn.
 */
let mockIsSignedIn: boolean;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
  useFocusEffect: jest.requireActual('react').useEffect,
}));
jest.mock('@/framework/navigation/useAuth', () => ({ useAuth: () => mockIsSignedIn }));
// No store is really changed here. Each case decides through the resolved value whether the change
// succeeds.
jest.mock('@/state/storeSwitch/useChangeStore', () => ({
  useChangeStore: () => ({ changeStore: mockChangeStore }),
}));
jest.mock('@/framework/commerce/useCommons', () => {
  const { stateMachines: StateMachine } = jest.requireActual('@/framework/machines/stateMachines');
  return { useCommons: () => ({ Navigation: { linkTo: mockLinkTo }, StateMachine }) };
});

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  jest.clearAllMocks();
  startMachines({ machine, machineActions });
  openExpress();
});

/**
 * Finds the button by a part of its text. The asynchronous `act` lets the promises that the press
 * sets off settle before the test goes on.
 */
const press = (name: string) =>
  act(async () => void fireEvent.press(screen.getByText(name, { exact: false })));

describe('a tap on the other store', () => {
  // The columns are the title, whether the customer starts in the express store, the units in the
  // cart, the button pressed in the question, whether the change succeeds, and the home that must
  // open. An empty answer means that no question is expected, as with an empty cart.
  test.each([
    ['from the main store', false, 0, '', true, '/vrumo'],
    ['with a cart to lose', false, 2, 'Ir a la tienda Vrumo', true, '/vrumo'],
    ['from the express store', true, 2, 'Ir a la tienda Norvanta', true, '/home'],
    ['of who thinks better of it', true, 2, 'Permanecer en Vrumo', true, undefined],
    ['when the change fails', true, 0, '', false, undefined],
  ])('%s', async (_, isExpress, units, answer, changes, home) => {
    stateMachines.send('settingsStore', 'SWITCH_STORE', { vrumo: isExpress });
    useCartStore.setState({ items: units ? [{ id: '1', uniqueId: '1', quantity: units }] : [] });
    mockChangeStore.mockResolvedValue(changes);
    render(<HeaderVrumo style={{}} />);

    const [other] = screen.getAllByRole('tab', { selected: false });
    await act(async () => void fireEvent.press(other!));
    // Where a question is expected, nothing may change before it is answered.
    expect(mockChangeStore).toHaveBeenCalledTimes(answer ? 0 : 1);
    if (answer) await press(answer);
    const opened = home ? [[home, { replace: true }]] : [];
    expect(mockLinkTo.mock.calls).toEqual(opened);
    // The arguments are the store left and the store entered, each as "is it express": from the
    // main store that is `[false, true]`.
    if (home) expect(mockChangeStore.mock.calls).toEqual([[isExpress, !isExpress]]);
  });

  test('asks once, also where a question was left open elsewhere', async () => {
    useCartStore.setState({ items: [{ id: '1', uniqueId: '1', quantity: 1 }] });
    render(
      <>
        <HeaderVrumo style={{}} />
        <HeaderVrumo style={{}} />
      </>,
    );
    // The tabs are collected before the first press, one from each bar, so both bars are asked for
    // the same change.
    for (const other of screen.getAllByRole('tab', { selected: false })) {
      await act(async () => void fireEvent.press(other));
    }
    // `getByText` throws on two matches, so this press also proves that a single question is open.
    await press('Permanecer en Norvanta');
    expect(screen.queryByText(/^¿Deseas cambiar/)).toBeNull();
  });
});

describe('the tips of the first launch', () => {
  const picture = { url: 'https://shop.example/a.png', width: 336, height: 518 };
  async function draw() {
    render(
      <HeaderVrumo
        OnBoardingActive
        imageBackgroundToolTipVrumo={picture}
        imageBackgroundToolTipNorvanta={picture}
        style={{}}
      />,
    );
    // Lets the read of the launch flag and the redraw after it finish, since the tips can't be
    // there at the first render.
    await act(async () => {});
  }
  const beside = () => screen.queryByLabelText('Cerrar');

  // Runs after the outer `beforeEach` and makes each of these tests a first launch.
  beforeEach(() => storageHelper.removeValue('HAS_LAUNCHED'));

  test('come once, and a press beside the first ends them', async () => {
    mockIsSignedIn = true;
    await draw();
    fireEvent.press(beside()!);
    expect(beside()).toBeNull();
    // A new mount forgets the component's state, so it is the stored flag that keeps the tips away
    // the second time.
    screen.unmount();
    await draw();
    expect(beside()).toBeNull();
  });

  // The first draw stores the flag although a guest sees no tip. Signing in later therefore finds
  // the launch already used up.
  test('are not for guests, nor for them once they have signed in', async () => {
    mockIsSignedIn = false;
    await draw();
    expect(beside()).toBeNull();
    screen.unmount();
    mockIsSignedIn = true;
    await draw();
    expect(beside()).toBeNull();
  });
});
