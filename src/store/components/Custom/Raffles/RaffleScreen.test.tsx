import { fireEvent, render, screen } from '@testing-library/react-native';

import { navigation } from '@/framework/navigation/linkTo';
import { answered, nothing, type Reply } from '@/framework/requests/Reply';

import { RaffleScreen } from './RaffleScreen';

let mockReplies: Reply<object>[];
jest.mock('@/state/token/userServiceFetch', () => ({
  userServiceFetch: async () => mockReplies.shift(),
}));
jest.mock('@/framework/screens/ExtensionProvider', () => ({ useExtension: () => ({}) }));
jest.mock('../Programme/ForMembers', () => ({
  ForMembers: ({ children }: { children: unknown }) => children,
}));

const moto = { id: 1, titulo: 'Motos', boletas: 3, fechaFinal: '2024-03-31', pdf: '' };
const pdf = 'https://norvanta.example/ganadores.pdf';
const viaje = { id: 2, titulo: 'Viajes', boletas: 8, fechaFinal: '2024-02-28', pdf };
const having = (sorteos?: object[], puntos?: number) =>
  answered({ result: { sorteos, usuario: { puntos } } });

const pressTab = (name: string) => fireEvent.press(screen.getByRole('tab', { name }));

test('each raffle leads from its tab to its own page, with what that shows', async () => {
  mockReplies = [having([moto, viaje], 12345)];
  const navigate = jest.spyOn(navigation, 'navigate').mockReturnValue();
  render(<RaffleScreen />);
  screen.getByText('Cargando Sorteos...');
  expect(screen.queryByText(/Puntos disponibles/)).toBeNull();

  await screen.findByText('12345 Puntos disponibles');
  screen.getByText('Tienes 3 boletas');
  expect(screen.queryByText('Viajes')).toBeNull();
  fireEvent.press(screen.getByText('Ver Detalles'));
  const [page, running] = navigate.mock.lastCall as unknown as [string, object];
  expect(page).toBe('my-raffles-details');
  expect(running).toMatchObject({ title: 'Motos', tickets: 3, status: 'active', points: 12345 });
  expect(running).not.toHaveProperty('pdfUrl');

  pressTab('Finalizados');
  screen.getByText('Participaste con 8 boletas');
  expect(screen.queryByText('Motos')).toBeNull();
  expect(screen.queryByText(/Puntos disponibles/)).toBeNull();
  fireEvent.press(screen.getByText('Ver ganadores'));
  const [otherPage, over] = navigate.mock.lastCall as unknown as [string, object];
  expect(otherPage).toBe('my-raffles-winners');
  expect(over).toMatchObject({ title: 'Viajes', status: 'finished', pdfUrl: pdf });
  expect(over).not.toHaveProperty('points');
});

test.each([
  ['no answer', nothing],
  ['an answer without a result', answered({ message: 'No disponible' })],
])('%s is told alone, and can be asked for again', async (_, failure) => {
  jest.spyOn(console, 'log').mockImplementation();
  mockReplies = [failure, having()];
  render(<RaffleScreen />);
  await screen.findByText('Se produjo un error al cargar los sorteos. Intentalo mas tarde.');
  expect(screen.queryByRole('tab')).toBeNull();
  expect(screen.queryByText(/Puntos/)).toBeNull();

  fireEvent.press(screen.getByText('Volver a intentar'));
  await screen.findByText('No hay sorteos vigentes');
  pressTab('Finalizados');
  screen.getByText('No hay sorteos finalizados');
});
