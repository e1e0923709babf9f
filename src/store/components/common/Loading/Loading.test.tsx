/*
 * Checks the numbers from which the arc is drawn, and the text with its role for screen readers.
 */
import { render, screen } from '@testing-library/react-native';

import { Circle } from '@/device/svg';

import { Loading } from './Loading';

test('the arc covers three quarters of the ring, at any size', () => {
  render(<Loading />);
  // Two circles are drawn: the first is the full ring, the second the arc. Reading it through a
  // function gets the current props after `rerender`.
  const arc = () => screen.UNSAFE_getAllByType(Circle)[1]!.props;
  const lengths = () => [arc().r, ...arc().strokeDasharray, arc().strokeDashoffset].map(Math.round);
  // For a size of 48 the radius is 24 - 3 = 21. The dashes come from π × 48 ≈ 150.8, which gives
  // 113.1 and 37.7, and the offset is 37.7 too.
  expect(lengths()).toEqual([21, 113, 38, 38]);
  screen.rerender(<Loading sizeCircle={30} />);
  expect(lengths()).toEqual([12, 71, 24, 24]);
});

test('a text stands under the ring, in the style of the caller, and is what a screen reader says', () => {
  const style = { textLoading: { color: '#595959' } };
  render(<Loading textLoading="Buscando tu pedido" style={style} />);
  expect(screen.getByText('Buscando tu pedido').props.style).toBe(style.textLoading);
  expect(screen.getByRole('progressbar', { name: 'Buscando tu pedido' })).toBeTruthy();
});
