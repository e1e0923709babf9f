/*
 * Drives the list machine with its real actions and checks the names that remain after each event.
 * Every test calls `start` for a machine of its own. The order of the sends matters, since loads
 * depend on what was added or deleted before them.
 */
import { startMachine } from '@/framework/machines/startMachine';

import actions from './actions';
import { customList, type CustomListContext } from './definition';

const listDocument = (id: string) => ({
  id,
  fields: [
    { key: 'userId', value: '7' },
    { key: 'name', value: `Lista ${id}` },
  ],
});

function start() {
  const machine = startMachine(customList, actions);
  // Taken once and read again after later events, so the tests rely on the actions changing this
  // same object.
  const context = machine.state().context as CustomListContext;
  return {
    send: (type: string, payload?: object) => machine.send({ type, ...payload }),
    names: () => context.lists?.map(({ name }) => name) ?? null,
  };
}

const failures = jest.spyOn(console, 'error');
afterEach(() => expect(failures).not.toHaveBeenCalled());

test('new lists come first, loaded ones last and only once', () => {
  const { names, send } = start();
  expect(names()).toBeNull();
  send('ADD', { id: 'a', nameList: 'Asado' });
  send('ADD', { id: 'b', nameList: 'Bebé' });
  // Neither makes an entry: "x" has no fields at all, and "y" has none with the key "name".
  const nameless = [{ id: 'x' }, { id: 'y', fields: [] }];
  send('ADD_LIST', {
    list: [listDocument('c'), ...nameless, listDocument('a'), listDocument('d')],
  });
  expect(names()).toEqual(['Bebé', 'Asado', 'Lista c', 'Lista d']);

  send('EDIT_LIST', { id: 'a', name: 'Asado del domingo' });
  send('EDIT_LIST', { id: 'unknown', name: 'Nada' });
  expect(names()).toEqual(['Bebé', 'Asado del domingo', 'Lista c', 'Lista d']);

  // The list was loaded before the app heard that it was made.
  send('ADD', { id: 'd', nameList: 'Lista d' });
  // "d" moves from the end to the front, because `add-list` drops the entry with the same id
  // before it adds its own.
  expect(names()).toEqual(['Lista d', 'Bebé', 'Asado del domingo', 'Lista c']);
});

test('a deleted list stays away, whatever the platform still says and who signs in', () => {
  const { names, send } = start();
  const list = ['a', 'b'].map(listDocument);
  // Nothing is loaded yet, so this records no deletion, and the next load still adds "a".
  send('DELETE_LIST', { id: 'a' });
  send('ADD_LIST', { list });
  send('DELETE_LIST', { id: 'unknown' });
  send('DELETE_LIST', { id: 'a' });
  send('ADD_LIST', { list });
  expect(names()).toEqual(['Lista b']);

  // Empties `lists` but leaves `deletedList`, which is why "a" is missing again after the next
  // load.
  send('CLEAR_LIST');
  expect(names()).toBeNull();
  send('ADD_LIST', { list });
  expect(names()).toEqual(['Lista b']);
});

test('a customer without lists has an empty one', () => {
  const { names, send } = start();
  send('ADD_LIST');
  expect(names()).toEqual([]);
});
