import { fireEvent, render, screen } from '@testing-library/react-native';

import { OptionsListComponent } from './OptionsListComponent';
import { Quantity } from './Quantity';

jest.mock('@/framework/screens/useChildren', () => ({
  useChildren: ({ children = [] }: { children?: unknown[] }) => children,
}));

const list = ['A', 'B'].map((title) => ({ title, value: title, children: [] }));

test.each([
  ['one', false, ['A', 'B', 'B'], 'B'],
  ['several', true, [['A'], ['A', 'B'], ['A']], 'A'],
])('chooses %s', (_, multi, reports, chosen) => {
  const report = jest.fn();
  render(<OptionsListComponent list={list} multi={multi} onChangeText={report} />);
  const options = screen.getAllByRole(multi ? 'checkbox' : 'radio');
  expect(options.filter(({ props }) => props.accessibilityState.checked)).toEqual([]);

  for (const title of ['A', 'B', 'B']) fireEvent.press(screen.getByText(title));
  expect(report.mock.calls).toEqual(reports.map((value) => [value]));
  screen.getByRole(multi ? 'checkbox' : 'radio', { name: chosen, checked: true });
});

test.each([
  [0, undefined, []],
  [1, undefined, ['Una más']],
  [6, undefined, ['Una menos']],
  [9, 10, ['Una menos', 'Una más']],
  [10, 10, ['Una menos']],
])('a quantity of %i with the most %p can go: %j', (value, max, steps) => {
  const step = jest.fn();
  const props = { value, max, increase: step, decrease: step, handleRemove: step };
  render(<Quantity {...props} />);
  const enabled = screen.getAllByRole('button', { disabled: false });
  expect(enabled.map(({ props }) => props.accessibilityLabel)).toEqual(['Quitar', ...steps]);
});
