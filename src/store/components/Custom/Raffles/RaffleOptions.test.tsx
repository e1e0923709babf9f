import { fireEvent, render, screen } from '@testing-library/react-native';

import { RaffleOptions } from './RaffleOptions';

test('one of the ways to get tickets can be chosen', () => {
  const redemption = [
    { puntos_por_boleta: 500, max_boletas: 1 },
    { puntos_por_boleta: 12000, max_boletas: 5 },
  ];
  render(<RaffleOptions redemption={redemption} />);
  const chosen = () => screen.queryAllByRole('radio', { checked: true });
  expect(chosen()).toEqual([]);
  for (const name of ['500 puntos por 1 boletas', '12.000 puntos por 5 boletas']) {
    const option = screen.getByRole('radio', { name });
    fireEvent.press(option);
    expect(chosen()).toEqual([option]);
  }
});
