/*
 * Draws the account page, its link cards and its notification switch, with the device, navigation
 * and state machines mocked. Tests write the machines' state into `mockMachines`, which redraws
 * nothing: it has to be set before the render, or followed by a redraw. Links opened and events
 * sent go into one list, `mockSteps`, so that their order can be checked. Before each test the
 * visitor is a guest again and notifications are not permitted.
 */
import { act, fireEvent, render, screen, waitFor, within } from '@testing-library/react-native';
import { Dimensions, Text as MockText } from 'react-native';

import {
  checkPermission,
  openNotificationSettings,
  requestNotifications,
} from '@/device/notifications';
import { onAppStateChange } from '@/device/appState';
import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import type { BlockNode } from '@/framework/documents';
import type { AuthenticationUser } from '@/state/machines/authentication/definition';
import { repairCustomer } from '@/state/customer/repairCustomer';

import { CardProfile } from './CardProfile';
import { ProfileCustomer } from './ProfileCustomer';
import { SwitchButton } from './SwitchButton';

const mockNavigate = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ navigate: mockNavigate }),
  useIsFocused: () => true,
}));
jest.mock('@/device/notifications', () => ({
  checkPermission: jest.fn(),
  openNotificationSettings: jest.fn(),
  requestNotifications: jest.fn(),
}));
// The app starts in the foreground. Subscribing returns a function that does nothing, for the
// component to call when it leaves.
jest.mock('@/device/appState', () => ({
  currentAppState: () => 'active',
  onAppStateChange: jest.fn(() => () => {}),
}));
jest.mock('@/state/token/useTokenCheck', () => ({ useTokenCheck: () => {} }));
jest.mock('@/state/session/validateSession', () => ({ validateSession: async () => {} }));
// A mock that can be steered, unlike its neighbours, because one test decides when and how the
// repair ends.
jest.mock('@/state/customer/repairCustomer', () => ({ repairCustomer: jest.fn(async () => {}) }));
jest.mock('@/state/customer/getAmbrelClient', () => ({ getAmbrelClient: async () => {} }));
jest.mock('@/state/customer/checkEmployee', () => ({ checkEmployee: async () => {} }));
jest.mock('@/framework/screens/ExtensionProvider', () => ({ useExtension: () => ({ hooks: {} }) }));
// Draws each child as its bare name, which shows which children of the node a component passed on.
jest.mock('@/framework/screens/useChildren', () => ({
  useChildren: ({ children = [] }: BlockNode) =>
    children.map(({ name }) => <MockText key={name}>{name}</MockText>),
}));

const mockSteps: string[] = [];
const mockOpenModal = jest.fn();
const mockMachines: Record<string, any> = {};
jest.mock('@/framework/commerce/useCommons', () => ({
  useCommons: () => ({
    UI: { openModal: mockOpenModal },
    Navigation: { linkTo: (path: string) => mockSteps.push(`open ${path}`) },
    StateMachine: {
      // Looked up at each call, so a later `signIn` is seen by the next render.
      getData: (name: string) => mockMachines[name],
      // Only the event is recorded; the name of the machine is ignored.
      send: (_: string, event: string) => mockSteps.push(event),
    },
  }),
}));

/**
 * Replaces the whole state of the authentication machine. Without a user it is `unauthorized` and
 * the user is null.
 */
const signIn = (user?: AuthenticationUser) =>
  (mockMachines.authentication = {
    value: user ? 'authorized' : 'unauthorized',
    context: { user: user ?? null },
  });
const press = (name: string) => fireEvent.press(screen.getByText(name));

beforeEach(() => {
  // Emptied in place, because the mocks above push into this same array.
  mockSteps.length = 0;
  signIn();
  jest.mocked(checkPermission).mockResolvedValue(false);
  useCmsConfigStore.setState({
    context: { bannerNoCQP: { showBanner: true, benefitsBanner: ['Puntos'] } } as any,
  });
});

/**
 * The children of the page's node. The first two are expected in the dialog for signing out, the
 * modal on the page itself when the profile can't be had.
 */
const waysOut = [
  { componentName: 'rich-text', name: '¿Seguro?' },
  { componentName: 'logout', name: 'Sí, salir' },
  { componentName: 'modal', name: 'Borrar mi cuenta' },
];

/**
 * Draws the page and waits for what it starts on mounting. The function it returns draws the same
 * node again, for tests that change a machine in between.
 */
async function open(flags = {}) {
  const props = { showBannerGuest: true, ...flags };
  const node = { componentName: 'profile-customer', props, children: waysOut };
  const view = render(<ProfileCustomer {...node} />);
  await act(async () => {});
  return () => view.rerender(<ProfileCustomer {...node} />);
}

describe('who opens their account', () => {
  const ana = { firstName: 'Ana', onLoaderData: true };
  const allFlags = {
    showMyData: true,
    showCommunicationPreferences: true,
    showDeleteAccount: true,
    showMyAllies: true,
    showJustForUsMenu: true,
  };
  const sections = ['Mi cuenta', 'Beneficios Puntos Norvanta', 'Información legal'];
  // The entries that depend on the visitor, under short names for the table below.
  const maybe = {
    invitation: 'Registrate aquí',
    data: 'Mis datos',
    deletion: 'Eliminar mi cuenta',
    allies: 'Mis Aliados',
    employees: 'Solo para nosotros',
    law: 'TDT',
  };

  // `isAmbrel` has three states: true brings the deletion and the allies, false the invitation,
  // and a missing one neither. The last row shows that being an employee or a member isn't enough
  // without the flags; only the legal entry needs none.
  test.each<[string, AuthenticationUser, object, (keyof typeof maybe)[]]>([
    ['a member', { ...ana, isAmbrel: true }, allFlags, ['data', 'deletion', 'allies', 'law']],
    ['who has no card', { ...ana, isAmbrel: false }, allFlags, ['invitation', 'data', 'law']],
    ['who may have one', ana, allFlags, ['data', 'law']],
    ['an employee', { ...ana, isEmployee: true }, allFlags, ['data', 'employees', 'law']],
    ['an employee without flags', { ...ana, isEmployee: true, isAmbrel: true }, {}, ['law']],
  ])('%s finds what is theirs', async (_, user, flags, expected) => {
    signIn(user);
    await open(flags);
    // The entries are looked for only after each section has been pressed.
    sections.forEach(press);
    // Keeps the order of `maybe`, so the expected names have to be listed in that order too.
    const found = Object.entries(maybe).filter(([, text]) => screen.queryByText(text));
    expect(found.map(([name]) => name)).toEqual(expected);
  });

  test('a guest finds the ways in and three legal texts', async () => {
    await open();
    for (const way of ['Iniciar sesión', 'Registrarme']) screen.getByText(way);
    // Five links are the two ways in and the three legal texts.
    expect(screen.getAllByRole('link')).toHaveLength(5);
    expect(screen.queryByText('Cerrar sesión')).toBeNull();
  });

  test('a customer whose profile does not come can try again, and sign out', async () => {
    // This user has no `onLoaderData`, unlike `ana`, and the page shows that it is loading instead
    // of a greeting.
    signIn({ email: 'profile.email', firstName: 'profile.email' });
    let giveUp = () => {};
    // Holds the first repair open: the mock hands its `resolve` to `giveUp`, so the loading state
    // lasts until the test ends it.
    jest
      .mocked(repairCustomer)
      .mockImplementationOnce(() => new Promise((resolve) => (giveUp = resolve)));
    const redraw = await open();
    screen.getByLabelText('Cargando');
    // The repair ends without a new user, which is what makes the page offer another try.
    await act(async () => giveUp());
    screen.getByText('Borrar mi cuenta');
    // The button for leaving belongs to the dialog and must not show on the page.
    expect(screen.queryByText('Sí, salir')).toBeNull();
    press('Cerrar sesión');

    // The second repair succeeds by changing the machine. As that redraws nothing, `redraw` has to
    // follow before the greeting can be found.
    jest.mocked(repairCustomer).mockImplementationOnce(async () => void signIn(ana));
    press('Volver a intentar');
    await act(async () => {});
    redraw();
    screen.getByText('Hola, Ana');

    // The dialog is mocked, so the content it was given is drawn by itself. From here `screen`
    // means this new render, and the last check looks only at the dialog.
    render(mockOpenModal.mock.lastCall[0].content);
    for (const text of ['¿Seguro?', 'Sí, salir']) screen.getByText(text);
    expect(screen.queryByText('Borrar mi cuenta')).toBeNull();
  });

  test('employees take their code along', async () => {
    signIn({ ...ana, isEmployee: true, employeeCode: '40123' });
    await open(allFlags);
    press('Solo para nosotros');
    // The code travels as a parameter of the route.
    expect(mockNavigate).toHaveBeenCalledWith('just-for-us', { employeeCode: '40123' });
  });
});

// `REGISTERED-ADDRESS` is left out only when the view is `domicile` and there is a cart. Another
// view, or a cart that is null, sends it, and it has to come before the link opens.
test.each([
  ['domicile', '__ofid=1', ['open /geo/address']],
  ['register-address', '__ofid=1', ['REGISTERED-ADDRESS', 'open /geo/address']],
  ['domicile', null, ['REGISTERED-ADDRESS', 'open /geo/address']],
])('the addresses open with those that are saved: %s, cart %s', (selectedView, idCart, steps) => {
  mockMachines.geoManager = { context: { selectedView, idCart } };
  render(<CardProfile title="Direcciones" link="/geo/address" styles={{}} changeAddressMachine />);
  press('Direcciones');
  expect(mockSteps).toEqual(steps);
});

// 650 is the last height that counts as small; one more switches to the large style.
test.each([
  [650, 'small'],
  [651, 'large'],
])('on a window %d high the entries are %s', (height, size) => {
  const window = { width: 360, height, scale: 2, fontScale: 1 };
  Dimensions.set({ window, screen: window });
  // The names of the fonts only mark which of the two styles was applied.
  const styles = { titleCard: { fontFamily: 'large' }, titleCardMin: { fontFamily: 'small' } };
  render(<CardProfile title="TDT" link="/info_tdt" styles={styles} />);
  expect(screen.getByText('TDT')).toHaveStyle({ fontFamily: size });
});

describe('the switch of the notifications', () => {
  // The event carries no value, so the result can't come from the switch itself. The wait lets the
  // question to the phone finish.
  const flip = async () => {
    fireEvent(screen.getByRole('switch'), 'valueChange');
    await act(async () => {});
  };
  // Reads the switch anew each time, since its props change with every render.
  const isOn = () => screen.getByRole('switch').props.value;
  const draw = async () => {
    render(<SwitchButton style={{}} />);
    await act(async () => {});
  };

  test('asks the phone, and turns on when it says yes', async () => {
    jest.mocked(requestNotifications).mockResolvedValue(true);
    await draw();
    // Off at first, because `beforeEach` has the permission refused.
    expect(isOn()).toBe(false);
    await flip();
    expect(isOn()).toBe(true);
    expect(screen.queryByText('Ir a configuración')).toBeNull();
  });

  // In both rows the phone refuses to ask, so the switch stays as it was and a dialog leads to the
  // settings. Its title depends on whether notices are allowed now.
  test.each([
    ['that are allowed', true, 'Notificaciones habilitadas'],
    ['that were refused', false, 'Permiso requerido'],
  ])('leads to the settings for notices %s, and looks again after that', async (_, is, title) => {
    jest.mocked(checkPermission).mockResolvedValue(is);
    jest.mocked(requestNotifications).mockRejectedValue(new Error('No question left'));
    await draw();
    await flip();
    expect(isOn()).toBe(is);
    // The title has to be both the label of the dialog and a text inside it.
    within(screen.getByLabelText(title)).getByText(title);
    press('Ir a configuración');
    expect(openNotificationSettings).toHaveBeenCalled();

    // As if the customer had changed the permission in the settings: the next check gives the
    // opposite answer.
    jest.mocked(checkPermission).mockResolvedValue(!is);
    // The listener registered last, which belongs to the switch as it is drawn now.
    const tell = jest.mocked(onAppStateChange).mock.lastCall![0];
    act(() => tell('background'));
    // Going to the background closes nothing; the dialog goes only once the app is active again.
    screen.getByText(title);
    await act(async () => tell('active'));
    // The check of the permission is asynchronous, so the dialog may take a moment to go. The
    // switch then shows the new permission.
    await waitFor(() => expect(screen.queryByText(title)).toBeNull());
    expect(isOn()).toBe(!is);
  });
});
