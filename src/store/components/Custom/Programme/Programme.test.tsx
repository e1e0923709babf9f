import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import * as appState from '@/device/appState';
import { navigation } from '@/framework/navigation/linkTo';

import { openLists } from '../../../../../tests/content/hooks/openLists';
import { passDay } from '../../../../../tests/content/hooks/passDay';
import { KnowMoreQp } from './KnowMoreQp';
import { MyEventsQP } from './MyEventsQP';

const mockOpen = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
  useFocusEffect: () => {},
  useNavigation: () => ({}),
}));
jest.mock('@/framework/navigation/useLinkTo', () => ({ useLinkTo: () => mockOpen }));
jest.mock('@/state/signIn/enterFromHere', () => ({
  ...jest.requireActual('@/state/signIn/enterFromHere'),
  enterFromHere: (first: string) => mockOpen(`${first}?next`),
}));
beforeEach(() => {
  mockOpen.mockClear();
  jest.spyOn(navigation, 'navigate').mockImplementation(mockOpen);
});

const { app, signIn, letSignInRunOut, fail, recover, control, inApp } = openLists();
const signInAs = async (isMember: boolean) => {
  await signIn({}, { isMember, document: '1020456789', documentType: 'CC', orders: 40 });
  app().send('authentication', 'SET_USER_AMBREL_CLIENT', { isAmbrelCirel: isMember });
};

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const choose = (name: string) => fireEvent.press(screen.getByRole('tab', { name }));
/** Leads back to where the guest was. */
const signUp = '/auth/signup/vtex-auth/step-first?next';
const terms = 'Ver términos y condiciones';
const names =
  /^(Cocina nueva|Vacaciones en familia|Mercado gratis por todo un año|Doble de puntos)$/;

describe('what there is to know of the programme', () => {
  const topic = (id: number, button: string, content: string) => ({
    ...{ id, button, content },
    title: `Sobre ${button}`,
  });
  const menuItems = [topic(1, 'Puntos', 'Compra. Suma'), topic(2, 'Reglas', 'Lee esto')];
  const open = () =>
    render(inApp(<KnowMoreQp componentName="know-more-qp" props={{ menuItems }} />));

  /** Events are found by the labels of their pictures. */
  const events = () =>
    screen.queryAllByLabelText(names).map(({ props }) => props.accessibilityLabel);

  test('events stand under what they are, however much else is read', async () => {
    open();
    await waitFor(() => expect(events()).toEqual(['Cocina nueva', 'Vacaciones en familia']));
    choose('Ganadores');
    choose('Reglas');
    screen.getByText('Lee esto.');
    expect(screen.queryByText('Suma.')).toBeNull();
    expect(events()).toEqual(['Mercado gratis por todo un año']);
  });

  test('each event has its own terms', async () => {
    open();
    await waitFor(() => expect(events()).toHaveLength(2));
    fireEvent.press(screen.getAllByText(terms)[0]!);
    screen.getByText(/una cocina integral/);
    press('Entendido');
    expect(screen.queryByText(/una cocina integral/)).toBeNull();
    fireEvent.press(screen.getAllByText(terms)[1]!);
    screen.getByText(/un viaje a Cartagena/);
  });

  test('events that cannot be had are not called none, in neither tab', async () => {
    await fail('userservice/events', 'error');
    open();
    await screen.findByText('No pudimos cargar los eventos');
    choose('Ganadores');
    screen.getByText('No pudimos cargar los eventos');
    screen.getByText('Compra.');
    await recover();
    press('Volver a intentar');
    await waitFor(() => expect(events()).toHaveLength(1));
  });

  test.each<[string, boolean | undefined, string | undefined, number | undefined]>([
    ['a guest opens an account first', undefined, signUp, undefined],
    ['a customer joins with their data', false, '/my-account/customer', 0],
    ['a member has joined', true, undefined, 3],
  ])('%s, and sees their own tickets alone', async (_, isMember, way, tickets) => {
    if (isMember !== undefined) {
      await signInAs(isMember);
      // After that the service answers as to a guest, and refuses nothing.
      await letSignInRunOut();
    }
    open();
    screen.getByText(/Recuerda que si no eres Cliente Puntos Norvanta/);
    const register = screen.queryByText('Registrarme');
    if (register) fireEvent.press(register);
    expect(mockOpen.mock.lastCall?.[0]).toBe(way);

    choose('Ganadores');
    await waitFor(() => expect(events()).toHaveLength(1));
    press('Ver ganadores: Mercado gratis por todo un año');
    expect(mockOpen).toHaveBeenLastCalledWith('winners-landing', {
      urlPDF: expect.stringMatching(/\.pdf$/),
      titulo: 'Mercado gratis por todo un año',
      endDate: expect.stringMatching(/^Hasta \d+ de \w+ \d{4}$/),
      tickets,
      mecanica: expect.stringContaining('un mercado de $600.000'),
      image: expect.stringContaining('evento-mercado'),
    });
  });

  test('a member is asked to join no longer than nobody knows that they have', async () => {
    await signIn({}, { isMember: true, document: '1020456789', documentType: 'CC' });
    await app().run('useCustomer');
    open();
    screen.getByText('Registrarme');
    await waitFor(() => expect(screen.queryByText('Registrarme')).toBeNull());
  });
});

describe('a member’s events', () => {
  const open = () => render(inApp(<MyEventsQP />));

  test('are those in which they can take part', async () => {
    await signInAs(true);
    open();
    await screen.findAllByText(terms);
    const titles = screen.getAllByText(names).map(({ props }) => props.children);
    expect(titles).toEqual(['Cocina nueva', 'Doble de puntos']);
    await screen.findByText(/^\d+ Puntos disponibles$/);
  });

  test.each([
    ['userservice/events', 'No pudimos cargar los eventos', /^\d+ Puntos disponibles$/],
    ['total-points', 'No pudimos cargar tus puntos', 'Cocina nueva'],
  ])('what %s lacks is said beside the rest', async (service, failure, rest) => {
    await signInAs(true);
    await fail(service, 'error');
    open();
    await screen.findByText(failure);
    await screen.findByText(rest);
    expect(screen.queryByText(/^0/)).toBeNull();
    await recover();
    press('Volver a intentar');
    await waitFor(() => expect(screen.queryByText(failure)).toBeNull());
  });

  test('stand below the points of now, also on a screen that was left open for a day', async () => {
    const watch = jest.spyOn(appState, 'onAppStateChange');
    await signInAs(true);
    open();
    const points = await screen.findByText(/^\d+ Puntos disponibles$/);
    const [before] = points.props.children;
    const listeners = watch.mock.calls.map(([listen]) => listen);
    await act(async () => listeners.forEach((listen) => listen('background')));
    // Meanwhile the orders of the day have come, and brought points.
    await control('PUT', 'courier', { minutesAhead: 24 * 60 });
    passDay();
    await act(async () => listeners.forEach((listen) => listen('active')));
    await waitFor(() => expect(points.props.children[0]).toBeGreaterThan(before));
  });

  test('others read what the programme gives, and how to join', async () => {
    open();
    screen.getByText('Inicia sesión para ver tus eventos');
    fireEvent.press(screen.getByText('Registrarme'));
    expect(mockOpen).toHaveBeenLastCalledWith(signUp);
    screen.unmount();

    await signInAs(false);
    open();
    screen.getByText('Aún no eres Cliente Puntos Norvanta');
    fireEvent.press(screen.getByText('Registrarme'));
    expect(mockOpen).toHaveBeenLastCalledWith('/my-account/customer');
  });
});
