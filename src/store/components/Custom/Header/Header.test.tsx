/*
 * Renders the whole header against the real state machines and checks what shows in it: the two
 * store buttons, the address line, and neither of them above a placed order. Search, upkeep and
 * navigation are replaced, so that a case depends on the events it sends, the content it publishes
 * and two mutable mocks. Those must be set before the render, since nothing redraws the header
 * when they change.
 */
import { render, screen } from '@testing-library/react-native';

import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import { startMachines, stateMachines } from '@/framework/machines/stateMachines';
import { storageHelper } from '@/framework/storage/storageHelper';
import { machine } from '@/state/machines/machine';
import { machineActions } from '@/state/machines/machineActions';
import { expressHours } from '@/state/store/testing/expressHours';
import { openExpress } from '@/state/store/testing/openExpress';

import { Header } from './Header';

/**
 * Read at each call of `route()`, so a test can assign it after the mocks were set up. Jest lets a
 * mock factory use outer variables whose names start with `mock`.
 */
let mockRoute = 'home';
const mockUpkeep = { isLoadingAddress: false };
jest.mock('../SearchInput/SearchInputComponent', () => ({ SearchInputComponent: () => null }));
jest.mock('../SearchInput/SearchInputVrumo', () => ({ SearchInputVrumo: () => null }));
jest.mock('./useUpkeep', () => ({ useUpkeep: () => mockUpkeep }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
  // Without a navigator there is no focus to wait for, so the effect runs as a plain one, again
  // whenever its function changes.
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect(effect, [effect]),
}));
// The object is built once, so `useCommons` returns the same one at each render. It holds the real
// machines, and thus what a test sends reaches the components.
jest.mock('@/framework/commerce/useCommons', () => {
  const commons = {
    Navigation: { route: () => ({ name: mockRoute }) },
    StateMachine: jest.requireActual('@/framework/machines/stateMachines').stateMachines,
  };
  return { useCommons: () => commons };
});

/**
 * The given content is spread last and so wins over the express hours that are there by default.
 */
const publish = (content: object) =>
  useCmsConfigStore.setState({ context: { ...expressHours(), ...content } });

beforeEach(async () => {
  // Marks the first launch as past, which keeps the tips out of these tests.
  await storageHelper.storeData('HAS_LAUNCHED', 'true');
  jest.spyOn(console, 'log').mockImplementation(() => {});
  mockRoute = 'home';
  mockUpkeep.isLoadingAddress = false;
  startMachines({ machine, machineActions });
  openExpress();
});

describe('the way to the other store', () => {
  const off = { availableVrumoCMS: false };
  const now = new Date();
  // Hours that can't include the present: at 10:30 they run from 12:00 to 13:00. The remainder
  // carries them over midnight, so 22:30 gives 0:00 to 1:00.
  const closed = expressHours(`${(now.getHours() + 2) % 24}:00`, `${(now.getHours() + 3) % 24}:00`);

  // The columns are the title, the store the customer is in, the coverage, the published content
  // and the number of tabs. Both buttons come together or not at all, hence 2 or 0. The last case
  // has everything against it and still shows them, since nobody may be locked into the express
  // store.
  test.each([
    ['leads to the express store', 'main', true, {}, 2],
    ['is missing without coverage', 'main', false, {}, 0],
    ['is missing while that store is closed', 'main', true, closed, 0],
    ['is missing when the content team closes it', 'main', true, off, 0],
    ['is missing when its own settings do', 'main', true, { configVrumo: off }, 0],
    ['always leads back', 'express', false, { ...closed, ...off }, 2],
  ])('%s', (_, store, isVrumo, content, buttons) => {
    stateMachines.send('settingsStore', 'AVAILABLE_VRUMO', { isVrumo });
    stateMachines.send('settingsStore', 'SWITCH_STORE', { vrumo: store === 'express' });
    publish(content);
    render(<Header props={{}} />);
    expect(screen.queryAllByRole('tab')).toHaveLength(buttons);
  });
});

describe('the line of the address', () => {
  const street = 'Calle 10 # 43-12';
  // Returns a function, so that the event is sent inside the test, after `beforeEach` has started
  // the machines, and not while the table is built.
  const place = (address: object) => () =>
    stateMachines.send('geoManager', 'UPDATE_USER_LOCATION', { addAddressForm: address });

  // The first street is exactly 16 characters long, so the cut falls right before the comma. The
  // second case is loading as well: a known city outranks the spinner.
  test.each([
    [
      'cuts what is long',
      place({ street, city: 'Medellín' }),
      false,
      `Estás ubicado en: ${street}...`,
    ],
    [
      'shows what is short',
      place({ street: 'Cl 5', city: 'Cali' }),
      true,
      'Estás ubicado en: Cl 5, Cali',
    ],
    ['waits for an address', () => {}, true, 'Estás ubicado en:'],
    ['asks for one', () => {}, false, 'Selecciona tu método de envío'],
  ])('%s', (_, choose, isLoading, text) => {
    choose();
    mockUpkeep.isLoadingAddress = isLoading;
    render(<Header props={{ address: true }} />);
    const line = screen.getByRole('link');
    expect(line).toHaveTextContent(text);
    // Phones would read an empty label in place of the text.
    expect(line.props.accessibilityLabel).not.toBe('');
  });
});

test('a placed order has neither of them above it', () => {
  mockRoute = 'order-placed';
  // With coverage given, its lack can't be what hides the tabs.
  stateMachines.send('settingsStore', 'AVAILABLE_VRUMO', { isVrumo: true });
  render(<Header props={{ address: false }} />);
  expect(screen.queryByRole('tab')).toBeNull();
  expect(screen.queryByRole('link')).toBeNull();
});
