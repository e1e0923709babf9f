/*
 * Checks that rows which fail to draw are left out, and that a note appears only when every row
 * has failed.
 */
import { render, screen } from '@testing-library/react-native';

import { Text } from '../primitives';
import { List } from './List';

const note = 'No pudimos mostrar lo que hay aquí.';

// React reports errors that a boundary catches through `console.error`, which would fill the
// test's output.
beforeEach(() => void jest.spyOn(console, 'error').mockImplementation(() => {}));

// A name that is null or undefined makes `toUpperCase` throw. In the second case both rows fail,
// and the last one to fail draws the note; an empty list has no row that could.
test.each([
  [
    ['arroz', null, 'panela'],
    ['ARROZ', 'PANELA'],
  ],
  [[undefined, null], [note]],
  [[], []],
])('of %j it shows what can be drawn', (names, shown) => {
  Object.assign(globalThis, { __DEV__: false });
  render(
    <List
      data={names.map((name) => ({ name }))}
      estimatedItemSize={20}
      renderItem={({ item }) => <Text>{item.name!.toUpperCase()}</Text>}
    />,
  );
  expect(screen.queryAllByText(/./).map((text) => text.props.children)).toEqual(shown);
  Object.assign(globalThis, { __DEV__: true });
});
