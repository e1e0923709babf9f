import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native';

import { toastHost } from '@/framework/toasts/toastHost';
import { knownLists, renameList } from '@/state/lists/customLists';
import { readDocuments } from '@/state/lists/documents';
import { useSavedItems } from '@/state/lists/savedItems';
import { useCustomList } from '@/state/lists/useCustomList';

import { warrantyOf } from '@/state/warranty/testing/warrantyOf';

import { eva, openLists, told } from '../../../../../tests/content/hooks/openLists';
import { CustomList } from './CustomList';
import { ModalCreateList } from './ModalCreateList';
import { TabBarMyListsCustom } from './TabBarMyListsCustom';

let mockRoute = 'lists';
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
  useNavigationState: (select: (state: object) => unknown) =>
    select({ index: 0, routes: [{ name: mockRoute }] }),
}));
const mockOpen = jest.fn();
jest.mock('@/framework/navigation/useLinkTo', () => ({ useLinkTo: () => mockOpen }));

const { app, signIn, fail, recover, inApp } = openLists();
const [rice, coffee, television] = ['9001', '9002', '9003'] as const;

beforeEach(() => void (mockRoute = 'lists'));

const draw = (part: React.ReactNode) => render(inApp(part));
const openScreen = () =>
  draw(
    <CustomList
      componentName="custom-list"
      props={{ context: 'useGetDocuments', style: 'custom-list' }}
    />,
  );
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const type = (name: string) =>
  fireEvent.changeText(screen.getByLabelText('Nombre de la lista'), name);
const isDisabled = (name: string) =>
  screen.getByRole('button', { name }).props.accessibilityState?.disabled === true;

describe('what there is to see', () => {
  test('a guest is asked to sign in', () => {
    openScreen();
    expect(screen.getByText('Inicia sesión para ver tus listas')).toBeTruthy();
  });

  test('only the platform’s word makes it no lists', async () => {
    await signIn();
    await fail('documents', 'error');
    openScreen();
    screen.getByLabelText('Cargando');
    await screen.findByText('No pudimos cargar tus listas');
    await recover();
    press('Volver a intentar');
    await screen.findByText('¡Sin listas!');
    press('Crea una lista de favoritos');
    screen.getByText('Crear lista de favoritos');
  });

  test('a list counts each of its products once, and one that could not be read is not empty', async () => {
    await signIn({ Mercado: [rice, coffee, rice], Asado: [] });
    openScreen();
    await screen.findByText('2 productos');
    await screen.findByText('Sin productos');
    press('Ver lista Asado');
    const asado = knownLists().find(({ name }) => name === 'Asado');
    expect(mockOpen).toHaveBeenLastCalledWith(`/list/${asado!.id}`);
    screen.unmount();

    useSavedItems.setState({ known: null });
    await fail('documents', 'error');
    openScreen();
    await screen.findByText('No pudimos actualizar tus listas.');
    screen.getByText('Mercado');
    expect(screen.queryByText('Sin productos')).toBeNull();
    await recover();
    press('Volver a intentar');
    await screen.findByText('2 productos');
    expect(screen.queryByText('No pudimos actualizar tus listas.')).toBeNull();
  });
});

test('the picture of a list is that of its first product which the store sells', async () => {
  const unsold = Array.from({ length: 10 }, (_, place) => `${place + 1}`);
  await signIn({ Mercado: [...unsold, rice], Asado: unsold });
  openScreen();
  await screen.findByRole('button', { name: 'Abrir Mercado' });
  expect(screen.queryByRole('button', { name: 'Abrir Asado' })).toBeNull();
});

test('a list gets another name once the platform has taken it', async () => {
  await signIn({ Asado: [] });
  openScreen();
  await screen.findByText('Asado');
  press('Cambiar el nombre de Asado');
  for (const same of ['Asado', ' Asado ', '', '  ']) {
    type(same);
    expect(isDisabled('Guardar cambios')).toBe(true);
  }
  type('Fiesta');
  await fail('updateDocument', 'refuse', { times: 1 });
  press('Guardar cambios');
  await screen.findByText('No pudimos cambiar el nombre. Intenta de nuevo.');
  screen.getByText('Asado');
  press('Guardar cambios');
  await told('El nombre de tu lista de favoritos se cambió correctamente.');
  screen.getByText('Fiesta');
  expect(screen.queryByLabelText('Nombre de la lista')).toBeNull();

  press('Cambiar el nombre de Fiesta');
  expect(screen.getByLabelText('Nombre de la lista').props.value).toBe('Fiesta');
});

test('a list goes once the platform has deleted it, and another one of its name stays', async () => {
  await signIn({ Asado: [], Fiesta: [] });
  openScreen();
  await screen.findByText('Fiesta');
  const [first, second] = knownLists().map(({ id }) => id);
  await act(() => renameList(app().hooks, second!, 'Asado'));
  const deleteSecond = () => {
    fireEvent.press(screen.getAllByRole('button', { name: 'Eliminar Asado' })[1]!);
    press('Si');
  };

  await fail('updateDocument', 'refuse', { times: 1 });
  deleteSecond();
  await told('No pudimos eliminar tu lista. Intenta de nuevo.');
  expect(screen.getAllByText('Asado')).toHaveLength(2);

  deleteSecond();
  await told('Tu lista de favoritos Asado se eliminó correctamente.');
  expect(knownLists()).toEqual([{ id: first, name: 'Asado' }]);
  expect(screen.getAllByText('Asado')).toHaveLength(1);
});

test('a list gives its products, and one that could not be read is not empty', async () => {
  await signIn({ Mercado: [coffee, rice, coffee], Asado: [] });
  const { result } = renderHook(() => useCustomList(), {
    wrapper: ({ children }) => inApp(children),
  });
  await waitFor(() => expect(knownLists()).toHaveLength(2));
  const read = (name: string) =>
    act(() => result.current.handleAddToCart(knownLists().find((list) => list.name === name)!.id));

  expect(await read('Mercado')).toMatchObject([{ id: coffee }, { id: rice }]);
  expect(await read('Asado')).toBeUndefined();
  await told('No tienes productos en esta lista!');
  for (const request of ['documents', 'productsByIdentifier']) {
    toastHost.hide();
    await fail(request, 'error');
    expect(await read('Mercado')).toBeUndefined();
    await told('No pudimos cargar tu lista');
    await recover();
  }
});

describe('a new list', () => {
  const create = (skus?: string[]) => {
    const show = jest.fn();
    const data = skus && [
      ...skus.map((id) => ({ id, name: 'Producto', quantity: 1 })),
      { id: coffee, name: 'Café', quantity: 1, isGift: true },
      { id: '1', name: 'Bolsa compostable', quantity: 1 },
    ];
    draw(<ModalCreateList showModalCreateList setShowModalCreateList={show} data={data} />);
    return show;
  };
  const read = async (kind: 'WL' | 'WI', by: [string, string]) => {
    const reply = await readDocuments(app().hooks, kind, ['name', 'skuId'], by);
    return reply.came === 'answer' ? reply.answer.map(({ fields }) => fields[0]?.value) : reply;
  };

  test('has a name of its own, letter for letter', async () => {
    await signIn({ Asado: [] });
    openScreen();
    await screen.findByText('Asado');
    press('Crea una lista de favoritos');
    expect(isDisabled('Crear lista')).toBe(true);
    type('Asado');
    press('Crear lista');
    await screen.findByText('Existe una lista con el mismo nombre');
    expect(isDisabled('Crear lista')).toBe(true);
    type('asado');
    press('Crear lista');
    await told('Tu lista de favoritos asado se creó correctamente.');
    expect(knownLists().map(({ name }) => name)).toEqual(['asado', 'Asado']);
  });

  test('begins with what was bought in an order, and a second try writes what it lacks', async () => {
    await signIn();
    const show = create([rice, television, await warrantyOf(television), rice]);
    type('Mercado');
    await fail('createDocument', 'refuse', { skip: 2, times: 1 });
    press('Crear lista');
    await screen.findByText('No pudimos crear tu lista. Intenta de nuevo.');
    expect(show).not.toHaveBeenCalled();
    press('Crear lista');
    await told('Tu lista de favoritos Mercado se creó correctamente.');
    expect(show).toHaveBeenCalledWith(false);

    const [list] = knownLists();
    await act(() => new Promise((resolve) => setTimeout(resolve, 1100)));
    expect(await read('WL', ['owner', eva.email])).toEqual(['Mercado']);
    const saved = (await read('WI', ['listId', list!.id])) as string[];
    expect(saved.sort()).toEqual([rice, rice, television]);
  });

  test('is made after its form was closed too', async () => {
    await signIn();
    create();
    type('Mercado');
    press('Crear lista');
    screen.rerender(
      inApp(<ModalCreateList showModalCreateList={false} setShowModalCreateList={() => {}} />),
    );
    await told('Tu lista de favoritos Mercado se creó correctamente.');
  });
});

test('the tab is for customers, and greyed out as soon as they have signed out', async () => {
  await signIn();
  draw(<TabBarMyListsCustom />);
  const look = () => screen.getByText('Mis listas');
  const tab = () => screen.getByRole('tab');
  expect(look()).toHaveStyle({ color: '#005CA9', fontFamily: 'Montserrat-ExtraBold' });
  fireEvent.press(tab());
  expect(mockOpen).toHaveBeenLastCalledWith('/home/lists');

  mockRoute = 'home';
  screen.unmount();
  draw(<TabBarMyListsCustom />);
  expect(look()).toHaveStyle({ color: '#757575', fontFamily: 'Montserrat-SemiBold' });

  mockOpen.mockClear();
  act(() => void app().send('authentication', 'LOGOUT'));
  expect(look()).toHaveStyle({ color: '#D1D1D1', fontFamily: 'Montserrat-SemiBold' });
  fireEvent.press(tab());
  expect(mockOpen).not.toHaveBeenCalled();
});
