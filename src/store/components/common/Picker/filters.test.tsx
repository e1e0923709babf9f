/*
 * Checks that the filters shrink their texts in a low window, both in the closed fields and in the
 * opened list of options.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';

import { FilterDate } from './FilterDate';
import { FilterOptions } from './FilterOptions';

const large = { fontSize: 14 };
const sheet = {
  dateText: large,
  filterText: large,
  filterButtonText: large,
  smallText: { fontSize: 12 },
  smallOption: { fontSize: 12 },
};
const items = ['Todos', 'Vencidos'].map((label) => ({ label, value: label }));

// The two heights lie on either side of the limit: 360 still counts as large, 359 is low.
test.each([
  [360, 14],
  [359, 12],
])('in a window %d high the texts of filters have %d points', (height, fontSize) => {
  Dimensions.set({ window: { width: 360, height, scale: 2, fontScale: 1 } });
  render(
    <>
      <FilterDate sheet={sheet} write={String} onPick={() => {}} />
      <FilterOptions sheet={sheet} items={items} value="Todos" onPick={() => {}} />
    </>,
  );
  // The date pattern stands in both empty day fields, hence the first match is taken.
  for (const text of ['DD/MM/AA', 'Filtrar por:', 'Todos']) {
    expect(screen.getAllByText(text)[0]).toHaveStyle({ fontSize });
  }
  fireEvent.press(screen.getByRole('button', { name: 'Filtrar por: Todos' }));
  // The sheet here has no `optionText`, so at 360 the 14 comes from the row's own text style, and
  // at 359 `smallOption` overrides it.
  expect(screen.getByText('Vencidos')).toHaveStyle({ fontSize });
});
