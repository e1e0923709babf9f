/*
 * Runs the whole points screen against a service whose answers can be made to fail, one path at a
 * time. The movements and the balance are read apart, so the tests check that either stands
 * without the other, that a common outage is shown and reported as one, and that reading again
 * brings back what was missing. Failures must be set before the screen is opened, since it begins
 * to read when it is rendered.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { openLists } from '../../../../../tests/content/hooks/openLists';
import { passDay } from '../../../../../tests/content/hooks/passDay';
import * as appState from '@/device/appState';
import { crashReporter } from '@/device/crashReports';

import { PuntosCirel } from './PuntosCirel';

// The rest of the library stays real; just these two hooks are replaced, as no navigator surrounds
// the screen here.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // The screen counts as the one in front.
  useIsFocused: () => true,
  useNavigation: () => ({}),
}));

const { signIn, fail, recover, letSignInRunOut, inApp } = openLists();
/**
 * The spy still calls the real method; it serves to count the reports.
 */
const report = jest.spyOn(crashReporter, 'recordError');
/**
 * Counts reports of failed calls alone, told by how the message begins, so other errors do not
 * disturb the number.
 */
const failures = () =>
  report.mock.calls.filter(([{ message }]) => message.startsWith('API_CALL_FAILURE: ')).length;

async function openScreen(orders: number) {
  // Signing in comes first and the spy is cleared after it, so that only what the screen itself
  // reports is counted.
  await signIn({}, { isMember: true, orders });
  report.mockClear();
  render(inApp(<PuntosCirel />));
}
/**
 * getByRole throws when it finds more than one match, so this also proves that a single retry
 * button is on the screen.
 */
const tryAgain = () => fireEvent.press(screen.getByRole('button', { name: 'Volver a intentar' }));

test('movements that could not be read are not none, and the balance stands without them', async () => {
  await fail('userservice/points', 'error');
  await openScreen(14);
  await screen.findByText('No pudimos cargar tus movimientos');
  await screen.findByText('Acumulados');
  // The balance was read, so one failure is all there is to report.
  expect(failures()).toBe(1);
  await recover();
  tryAgain();
  await screen.findByText('Filtra por fechas');
});

test('a balance that could not be read is not zero, and the movements stand without it', async () => {
  await fail('total-points', 'error');
  await openScreen(14);
  await screen.findByText('No pudimos cargar tu saldo');
  await screen.findByText('Filtra por fechas');
  // The card must be absent altogether: a card with 0 would pass a failure off as a balance.
  expect(screen.queryByText('Acumulados')).toBeNull();
  await recover();
  tryAgain();
  await screen.findByText('Acumulados');
});

test('an outage of both is one, and is reported once', async () => {
  await fail('userservice/points', 'error');
  await fail('total-points', 'error');
  await openScreen(14);
  await screen.findByText('No pudimos cargar tus puntos');
  // Two paths fail, yet one report is expected.
  expect(failures()).toBe(1);
  await recover();
  tryAgain();
  await screen.findByText('Acumulados');
});

test('a sign-in that has run out is renewed, though the service says so like any other trouble', async () => {
  await signIn({}, { isMember: true, orders: 14 });
  // Must come after the sign-in and before the render, so that the screen's first calls already
  // meet the expired one.
  await letSignInRunOut();
  render(inApp(<PuntosCirel />));
  await screen.findByText('Acumulados');
  await screen.findByText('Filtra por fechas');
});

test('who has never bought has no points yet, once the service has said so', async () => {
  await openScreen(0);
  await screen.findByText('¡Aún no tienes puntos!');
  expect(screen.queryByText('Filtra por fechas')).toBeNull();
  // One for each of the two cards.
  expect(screen.getAllByText('0')).toHaveLength(2);
});

test('a balance is read again the next day, and stays while that fails', async () => {
  // Must be in place before the screen is rendered, or the listeners that it registers would not
  // be caught.
  const watch = jest.spyOn(appState, 'onAppStateChange');
  await openScreen(14);
  await screen.findByText('Acumulados');
  // Set only after the balance has been shown, so that just the second reading fails.
  await fail('total-points', 'error');
  const listeners = watch.mock.calls.map(([listen]) => listen);
  // The app leaves, a day passes and the app returns; the listeners are called by hand in that
  // order, within act so that React settles their updates.
  await act(async () => listeners.forEach((listen) => listen('background')));
  passDay();
  await act(async () => listeners.forEach((listen) => listen('active')));
  // Waiting for the report proves that a new reading was tried; otherwise the balance might stand
  // merely because nothing had happened.
  await waitFor(() => expect(failures()).toBe(1));
  screen.getByText('Acumulados');
});
