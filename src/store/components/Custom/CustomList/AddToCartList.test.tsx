import { act, fireEvent, render, screen } from '@testing-library/react-native';

import type { ListDetailData } from '@/state/lists/useListDetail';

import { AddToCartList } from './AddToCartList';

const skus: ListDetailData['skus'] = [{ skuId: '9001', found: 'failed', mayBeExpress: false }];
const buy = jest.fn(async () => {});
const emptyList = jest.fn(async () => {});

const show = (list: Partial<ListDetailData>) =>
  render(<AddToCartList list={{ state: 'filled', skus, buy, emptyList, ...list }} style="" />);
const button = (name: string) => screen.getByRole('button', { name });
const press = (name: string) => fireEvent.press(button(name));
const areDisabled = () =>
  ['Vaciar lista', 'Comprar lista'].map(
    (name) => !!button(name).props.accessibilityState?.disabled,
  );

test.each<[string, Partial<ListDetailData>, boolean]>([
  ['is being read', { state: 'waiting', skus: [] }, true],
  ['is empty', { state: 'empty', skus: [] }, true],
  ['waits for its products', { skus: [{ skuId: '9001', mayBeExpress: false }] }, true],
  ['is there', {}, false],
])('both buttons heed whether the list %s', (_, list, isDisabled) => {
  show(list);
  expect(areDisabled()).toEqual([isDisabled, isDisabled]);
});

test('one purchase at a time, and no emptying meanwhile', async () => {
  let finish = () => {};
  buy.mockReturnValue(new Promise((resolve) => (finish = resolve)));
  show({});
  const purchase = button('Comprar lista');
  fireEvent.press(purchase);
  fireEvent.press(purchase);
  expect(buy).toHaveBeenCalledTimes(1);
  expect(button('Vaciar lista').props.accessibilityState.disabled).toBe(true);
  await act(async () => finish());
  expect(areDisabled()).toEqual([false, false]);
});

test('only who says yes empties the list', async () => {
  show({});
  press('Vaciar lista');
  press('No');
  expect(screen.queryByText('Si')).toBeNull();
  expect(emptyList).not.toHaveBeenCalled();
  press('Vaciar lista');
  await act(async () => press('Si'));
  expect(emptyList).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Si')).toBeNull();
});
