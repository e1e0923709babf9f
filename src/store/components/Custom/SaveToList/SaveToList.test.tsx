/*
 * Runs the save buttons and their sheet against a simulated platform, from the press on the heart
 * to what the platform holds afterwards. The helpers from openLists sign a customer in, make
 * chosen requests fail and wait for messages. The wait of three seconds after a write is held
 * back, so a test can look at the state in between and then let it pass. The usual order is
 * therefore press, hasWritten, passWait, told.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { Modal } from '@/device/modal';
import { toastHost, useToastState } from '@/framework/toasts/toastHost';
import { priceOf, rice } from '@/state/catalog/cardFixtures';
import { knownLists } from '@/state/lists/customLists';
import { readDocuments, updateDocument } from '@/state/lists/documents';

import { openLists, told } from '../../../../../tests/content/hooks/openLists';
import { SaveFromCard, SaveFromPage } from './SaveToList';

// The real hook needs a navigator above it. The rest of the module stays as it is.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigationState: () => undefined,
}));
// Calling the hook gives a new mock function, so following a link does nothing.
jest.mock('@/framework/navigation/useLinkTo', () => ({ useLinkTo: jest.fn }));

const { app, signIn, fail, recover, inApp } = openLists();

/**
 * Both are taken before the spies replace them. The spies call these, and would otherwise call
 * themselves without end.
 */
const { setTimeout } = globalThis;
const { now } = Date;
/** What waits until the platform's search can find what was written. */
let waiting: (() => void)[];
/**
 * Milliseconds by which the clock runs ahead. It isn't reset between tests, so time doesn't jump
 * back from one to the next.
 */
let skipped = 0;

const hasWritten = () => waitFor(() => expect(waiting).toHaveLength(1));
/**
 * The clock moves first, so that what goes on already sees the later time. The splice empties the
 * queue before anything runs, so a wait that begins meanwhile is left for the next pass.
 */
async function passWait() {
  skipped += 3000;
  await act(async () => waiting.splice(0).forEach((goOn) => goOn()));
}

beforeEach(() => {
  waiting = [];
  jest.spyOn(Date, 'now').mockImplementation(() => now() + skipped);
  // Only timers of exactly 3000 ms are queued, and the others run for real. The cast is needed
  // because push returns a length instead of a timer.
  jest
    .spyOn(globalThis, 'setTimeout')
    .mockImplementation(((run: () => void, ms?: number) =>
      ms === 3000 ? waiting.push(run) : setTimeout(run, ms)) as typeof setTimeout);
});

/** The SKUs that the platform has in the customer's only list. */
async function saved() {
  skipped += 1000;
  const reply = await readDocuments(app().hooks, 'WI', ['skuId'], ['listId', knownLists()[0]!.id]);
  // A failed read gives the reply itself, so a comparison with SKUs fails and shows why.
  return reply.came === 'answer' ? reply.answer.map(({ fields }) => fields[0]?.value) : reply;
}

const drawCard = () =>
  render(inApp(<SaveFromCard product={rice} sheet={{}} pictureHeight={130} />));

/**
 * Takes the last match, so that a button in the sheet wins over one of the same name drawn before
 * it.
 */
const button = (name: string | RegExp) => screen.getAllByRole('button', { name }).at(-1)!;
const press = (name: string | RegExp) => fireEvent.press(button(name));
const list = () => screen.getByRole('radio', { name: 'Mercado' });
/** Opens the sheet, and waits until the lists have been read. */
async function open(heart = /^Guardar Arroz/) {
  press(heart);
  await waitFor(() => expect(button('Agregar y guardar')).not.toBeBusy());
}
const success = 'Producto añadido exitosamente';

test('only customers can save, and nobody’s lists are read before they want to', async () => {
  drawCard();
  expect(screen.toJSON()).toBeNull();
  await signIn();
  expect(button(/^Guardar Arroz/)).toBeTruthy();
  // The lists are read by the sheet, which isn't mounted before the first press.
  expect(app().seen.flat()).not.toContain('getDocuments');
});

test('saves the product into the chosen list, once the platform lets it', async () => {
  await signIn({ Mercado: [] });
  drawCard();
  await open();
  press('Agregar y guardar');
  await screen.findByText('Tienes que seleccionar una lista');
  fireEvent.press(list());
  expect(screen.queryByText('Tienes que seleccionar una lista')).toBeNull();

  // One round loses the connection and the other has the write refused. Both must leave the list
  // empty and the choice standing, so that a second press is enough.
  for (const [match, kind] of [
    ['documents', 'drop'],
    ['createDocument', 'refuse'],
  ] as const) {
    await fail(match, kind);
    press('Agregar y guardar');
    await screen.findByText(/^No pudimos guardar el producto/);
    await recover();
    expect(await saved()).toEqual([]);
    expect(list()).toBeChecked();
  }

  press('Agregar y guardar');
  await hasWritten();
  expect(useToastState.getState().shown).toBeFalsy();
  expect(button('Agregar y guardar')).toBeBusy();
  await passWait();
  await told(success);
  expect(screen.queryByText('Tus Listas')).toBeNull();

  // No list is pressed this time: the choice is still there from the save. The SKU must not be
  // written twice.
  await open();
  press('Agregar y guardar');
  await screen.findByText('Este producto ya esta agregado en la lista');
  expect(await saved()).toEqual(['9001']);
});

test('nothing goes into a list that another phone has deleted meanwhile', async () => {
  await signIn({ Mercado: [], Asado: [] });
  drawCard();
  await open();
  fireEvent.press(list());
  const { id } = knownLists().find(({ name }) => name === 'Mercado')!;
  // Changes the list on the platform behind the sheet's back, so the choice on the screen is out
  // of date.
  await updateDocument(app().hooks, 'WL', id, { active: 'false' });
  skipped += 1000;
  press('Agregar y guardar');
  await screen.findByText('Esta lista ya no existe. Elige otra.');
  expect(screen.queryByRole('radio', { name: 'Mercado' })).toBeNull();
  expect(app().seen.flat()).not.toContain('createDocument');
});

test('what the platform saved without an answer is no mistake of who tries again', async () => {
  await signIn({ Mercado: [] });
  drawCard();
  await open();
  fireEvent.press(list());
  // The product is written but the answer is lost, and then the lookup fails too. The second try
  // has to count the product found there as its own success, and not as a duplicate.
  await fail('createDocument', 'lose-answer');
  press('Agregar y guardar');
  await hasWritten();
  await fail('documents', 'drop');
  await passWait();
  await screen.findByText(/^No pudimos guardar el producto/);
  await recover();
  press('Agregar y guardar');
  await told(success);
  expect(await saved()).toEqual(['9001']);
});

test('who closes the sheet meanwhile hears of it, and finds the sheet as they open it', async () => {
  await signIn({ Mercado: [] });
  drawCard();
  await open();
  fireEvent.press(list());
  press('Agregar y guardar');
  await hasWritten();
  press('Cerrar');
  // The sheet is open again when the save ends. Finding the list afterwards shows that the old
  // save didn't close it, and it is unchecked because closing by hand cleared the choice.
  press(/^Guardar Arroz/);
  await passWait();
  await told(success);
  expect(list()).not.toBeChecked();
});

test('lists that couldn’t be read aren’t missing, and the first one can be made here', async () => {
  await signIn();
  drawCard();
  await fail('documents', 'drop');
  press(/^Guardar Arroz/);
  await screen.findByText('No pudimos cargar tus listas');
  expect(screen.queryByText('Aún no tienes listas')).toBeNull();
  await recover();
  press('Volver a intentar');
  await screen.findByText('Aún no tienes listas');

  press('Crear una nueva lista');
  press('Crear lista');
  await screen.findByText('Tienes que agregar un nombre a tu lista');
  const type = (name: string) =>
    fireEvent.changeText(screen.getByLabelText('Nombre de la lista'), name);
  type('Mercado');
  expect(screen.queryByText('Tienes que agregar un nombre a tu lista')).toBeNull();
  await fail('createDocument', 'refuse');
  press('Crear lista');
  await screen.findByText(/^No pudimos crear tu lista/);
  await recover();
  press('Crear lista');
  expect(await screen.findByRole('radio', { name: 'Mercado' })).not.toBeChecked();

  press('Crear una lista nueva');
  type('Mercado');
  press('Crear lista');
  // The name is refused and the number of lists stays at one.
  await screen.findByText('Existe una lista con el mismo nombre');
  expect(knownLists()).toHaveLength(1);
});

test('the phone’s way back leads from a new list to the others, and only then out', async () => {
  await signIn({ Mercado: [] });
  drawCard();
  await open();
  press('Crear una lista nueva');
  // Sends the event that the modal gets from the system's back button.
  const goBack = () => fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  goBack();
  expect(list()).not.toBeChecked();
  goBack();
  expect(screen.queryByText('Tus Listas')).toBeNull();
});

test('a page saves the size that it shows', async () => {
  await signIn({ Mercado: [] });
  const page = (itemId: string) =>
    inApp(<SaveFromPage product={{ ...rice, price: priceOf(5450, { itemId }) }} sheet={{}} />);
  const save = async () => {
    press('Agregar y guardar');
    await hasWritten();
    await passWait();
    await told(success);
    // Takes the first message away, so that the second save can't pass on the strength of it.
    toastHost.hide();
    waiting = [];
  };
  render(page('9001'));
  await open(/^Agregar a una lista/);
  fireEvent.press(list());
  await save();
  screen.rerender(page('9002'));
  await open(/^Agregar a una lista/);
  // The same sheet stays mounted when the size changes, so the choice carries over from 9001 to
  // 9002.
  expect(list()).toBeChecked();
  await save();
  expect(await saved()).toEqual(['9001', '9002']);
});
