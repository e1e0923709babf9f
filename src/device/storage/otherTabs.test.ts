import { onChangeElsewhere } from './otherTabs.web';

test('a tab hears what is stored by now, which may be newer than the change', () => {
  const addEventListener = jest.fn();
  Object.assign(window, { addEventListener, localStorage: { getItem: () => 'newer' } });
  const hear = jest.fn();
  onChangeElsewhere('cart-storage', hear);
  const [, tell] = addEventListener.mock.lastCall!;
  tell({ key: 'cart-storage', newValue: 'older' });
  tell({ key: 'another', newValue: 'older' });
  expect(hear.mock.calls).toEqual([['newer']]);
});
