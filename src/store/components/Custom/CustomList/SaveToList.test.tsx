import type { ReactNode } from 'react';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { GlobalStateContext } from '@/framework/machines/GlobalStateContext';
import { startMachines, stateMachines } from '@/framework/machines/stateMachines';
import type { MachineHost } from '@/framework/machines/createMachineHost';
import { ExtensionProvider } from '@/framework/screens/ExtensionProvider';
import { toastHost, useToastState } from '@/framework/toasts/toastHost';
import { priceOf, rice } from '@/state/catalog/cardFixtures';
import { useSavedItems } from '@/state/lists/savedItems';
import { machine } from '@/state/machines/machine';
import { machineActions } from '@/state/machines/machineActions';

import { SaveFromCard, SaveFromPage } from './SaveToList';

jest.mock('react-native-safe-area-context', () => ({
  useSafeAreaInsets: () => ({ top: 0, bottom: 0, left: 0, right: 0 }),
}));
jest.mock('@/framework/styles/useStyles', () => ({ useStyles: () => ({}) }));
jest.mock('@/framework/commerce/useCommons', () => {
  const { useStateMachines } = jest.requireActual('@/framework/machines/useStateMachines');
  const { stateMachineAccess } = jest.requireActual('@/framework/machines/stateMachineAccess');
  return {
    useCommons: () => ({ StateMachine: stateMachineAccess(useStateMachines(), jest.fn()) }),
  };
});

/** What the platform keeps, and what it does with the next requests that it gets. */
let documents: { id: string; kind: string; fields: { key: string; value: unknown }[] }[];
let troubles: (undefined | 'silence' | 'refusal' | 'lost answer')[];
const answer = (hook: string, take: () => object) => {
  const trouble = troubles.shift();
  if (trouble === 'silence') return null;
  if (trouble === 'refusal') return { [hook]: { errors: [{ message: 'No' }] } };
  const taken = take();
  return trouble ? null : { [hook]: taken };
};
const hooks: any = {
  useGetDocuments: jest.fn(async ({ documents: { acronym, where } }: any) => {
    const [, field, value] = /(\w+)="([^"]*)"/.exec(where)!;
    const has = ({ key, value: own }: { key: string; value: unknown }) =>
      key === field && own === value;
    return answer('useGetDocuments', () => ({
      documents: documents.filter(({ kind, fields }) => kind === acronym && fields.some(has)),
    }));
  }),
  useCreateDocument: jest.fn(async ({ input: { acronym, document } }: any) =>
    answer('useCreateDocument', () => {
      const documentId = `${acronym}-${documents.length}`;
      documents.push({ id: documentId, kind: acronym, fields: document.fields });
      return { createDocument: { documentId } };
    }),
  ),
};
const saved = () =>
  documents
    .filter(({ kind }) => kind === 'WI')
    .map(({ fields }) => Object.fromEntries(fields.map(({ key, value }) => [key, value])));
const makeList = (name: string) =>
  documents.push({
    id: name,
    kind: 'WL',
    fields: [
      { key: 'owner', value: 'ana@example.co' },
      { key: 'name', value: name },
    ],
  });

let host: MachineHost;
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockImplementation();
  toastHost.hide();
  documents = [];
  troubles = [];
  useSavedItems.setState({ known: null });
  host = startMachines({ machine, machineActions });
});

const pass = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms));
const press = async (name: string | RegExp) => {
  fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!);
  await pass();
};
const choose = (name: string) => fireEvent.press(screen.getByRole('radio', { name }));
const open = () => press(/^Guardar Arroz/);
const told = () => {
  const { shown } = useToastState.getState();
  return shown?.text1 ?? shown?.text2;
};

const signIn = () => {
  stateMachines.send('authentication', 'LOGIN');
  stateMachines.send('authentication', 'LOGIN_SUCCESS');
  stateMachines.send('authentication', 'SET_USER_DATA', { user: { email: 'ana@example.co' } });
};
const draw = (button: ReactNode) =>
  render(
    <GlobalStateContext value={host}>
      <ExtensionProvider data={{ hooks }}>{button}</ExtensionProvider>
    </GlobalStateContext>,
  );
const drawCard = () => draw(<SaveFromCard product={rice} sheet={{}} pictureHeight={130} />);

test('only customers can save, and nobody’s lists are read before they want to', async () => {
  drawCard();
  expect(screen.toJSON()).toBeNull();
  act(signIn);
  expect(screen.getByRole('button', { name: /^Guardar Arroz/ })).toBeTruthy();
  expect(hooks.useGetDocuments).not.toHaveBeenCalled();
});

test('saves the product into the chosen list, once the platform lets it', async () => {
  makeList('Mercado');
  signIn();
  drawCard();
  await open();
  await press('Agregar y guardar');
  expect(screen.getByText('Tienes que seleccionar una lista')).toBeTruthy();
  choose('Mercado');
  expect(screen.queryByText('Tienes que seleccionar una lista')).toBeNull();

  // Neither what the list holds can be read, twice, nor is the product taken then.
  for (const trouble of [
    ['silence', 'silence'],
    [undefined, 'refusal'],
  ] as const) {
    troubles = [...trouble];
    await press('Agregar y guardar');
    expect(screen.getByText(/^No pudimos guardar el producto/)).toBeTruthy();
    expect(saved()).toEqual([]);
    expect(screen.getByRole('radio', { name: 'Mercado' })).toBeChecked();
  }

  await press('Agregar y guardar');
  expect(saved()).toEqual([{ active: 'true', listId: 'Mercado', skuId: '9001', quantity: 1 }]);
  await pass(2900);
  expect(told()).toBeUndefined();
  expect(screen.getByRole('button', { name: 'Agregar y guardar' })).toBeBusy();
  await pass(100);
  expect(told()).toBe('Producto añadido exitosamente');
  expect(screen.queryByText('Tus Listas')).toBeNull();

  await open();
  await press('Agregar y guardar');
  expect(screen.getByText('Este producto ya esta agregado en la lista')).toBeTruthy();
  expect(saved()).toHaveLength(1);
});

test('what the platform saved without an answer is no mistake of who tries again', async () => {
  makeList('Mercado');
  signIn();
  drawCard();
  await open();
  choose('Mercado');
  troubles = [undefined, 'lost answer', 'silence', 'silence'];
  await press('Agregar y guardar');
  await pass(3000);
  expect(screen.getByText(/^No pudimos guardar el producto/)).toBeTruthy();
  await press('Agregar y guardar');
  expect(told()).toBe('Producto añadido exitosamente');
  expect(saved()).toHaveLength(1);
});

test('who closes the sheet meanwhile hears of it, and finds the sheet as they open it', async () => {
  makeList('Mercado');
  signIn();
  drawCard();
  await open();
  choose('Mercado');
  await press('Agregar y guardar');
  await press('Cerrar');
  await open();
  await pass(3000);
  expect(told()).toBe('Producto añadido exitosamente');
  expect(screen.getByRole('radio', { name: 'Mercado' })).not.toBeChecked();
});

test('lists that couldn’t be read aren’t missing, and the first one can be made here', async () => {
  signIn();
  drawCard();
  troubles = ['silence', 'silence'];
  await open();
  expect(screen.getByText('No pudimos cargar tus listas')).toBeTruthy();
  expect(screen.queryByText('Aún no tienes listas')).toBeNull();
  await press('Volver a intentar');
  expect(screen.getByText('Aún no tienes listas')).toBeTruthy();

  await press('Crear una nueva lista');
  await press('Crear lista');
  expect(screen.getByText('Tienes que agregar un nombre a tu lista')).toBeTruthy();
  const type = (name: string) =>
    fireEvent.changeText(screen.getByLabelText('Nombre de la lista'), name);
  type('Mercado de la semana');
  expect(screen.queryByText('Tienes que agregar un nombre a tu lista')).toBeNull();
  troubles = ['refusal'];
  await press('Crear lista');
  expect(screen.getByText(/^No pudimos crear tu lista/)).toBeTruthy();
  await press('Crear lista');
  expect(screen.getByRole('radio', { name: 'Mercado de la semana' })).not.toBeChecked();

  await press('Crear una lista nueva');
  type('Mercado de la semana');
  await press('Crear lista');
  expect(screen.getByText('Existe una lista con el mismo nombre')).toBeTruthy();
  expect(documents).toHaveLength(1);
});

test('a page saves the size that it shows', async () => {
  makeList('Mercado');
  signIn();
  const page = (itemId: string) => (
    <GlobalStateContext value={host}>
      <ExtensionProvider data={{ hooks }}>
        <SaveFromPage product={{ ...rice, price: priceOf(5450, { itemId }) }} sheet={{}} />
      </ExtensionProvider>
    </GlobalStateContext>
  );
  render(page('9001'));
  await press(/^Agregar a una lista/);
  choose('Mercado');
  await press('Agregar y guardar');
  await pass(3000);
  screen.rerender(page('9002'));
  await press(/^Agregar a una lista/);
  await press('Agregar y guardar');
  await pass(3000);
  expect(saved().map(({ skuId }) => skuId)).toEqual(['9001', '9002']);
});
