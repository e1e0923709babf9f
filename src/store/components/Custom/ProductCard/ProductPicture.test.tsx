import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { PixelRatio } from 'react-native';

import { Picture } from '@/device/picture';
import { onConnectionReturn } from '@/device/reachability';

import { ProductPicture } from './ProductPicture';

jest.mock('@/device/reachability', () => ({ onConnectionReturn: jest.fn(() => () => {}) }));
beforeEach(() => void jest.spyOn(PixelRatio, 'get').mockReturnValue(2.6));

const upload = (name: string) => `https://tienda.example/arquivos/ids/1/${name}.jpg`;
const small = (name: string) => `https://tienda.example/arquivos/ids/1-450-450/${name}.jpg`;
const shown = () => screen.UNSAFE_queryAllByType(Picture).map(({ props }) => props.source);
const fail = ({ isRefused = true } = {}) =>
  fireEvent(screen.UNSAFE_getByType(Picture), 'error', isRefused);
const reconnect = () => act(() => jest.mocked(onConnectionReturn).mock.lastCall![0]());

test('a picture that cannot be had in its size is shown as it was uploaded, and then as a bag', () => {
  const { rerender } = render(<ProductPicture src={upload('arroz')} />);
  expect(shown()).toEqual([small('arroz')]);
  fail();
  expect(shown()).toEqual([upload('arroz')]);

  // A list shows another product in the same card.
  rerender(<ProductPicture src={upload('panela')} />);
  expect(shown()).toEqual([small('panela')]);
  fail();
  fail();
  expect(shown()).toEqual([]);
  reconnect();
  expect(shown()).toEqual([small('panela')]);
});

test('an iPhone that inverts colours makes no negative of a product', () => {
  render(<ProductPicture src={upload('arroz')} label="Arroz" />);
  expect(screen.getByLabelText('Arroz')).toHaveProp('accessibilityIgnoresInvertColors', true);
});

test('a small picture that a weak signal loses costs no large one', () => {
  render(<ProductPicture src={upload('arroz')} />);
  fail({ isRefused: false });
  expect(shown()).toEqual([]);
  reconnect();
  expect(shown()).toEqual([small('arroz')]);
});

test("a large one has a card's in its place until it has come, if the phone has that", () => {
  const placeholder = () => screen.UNSAFE_getByType(Picture).props.placeholder;
  const large = <ProductPicture src={upload('cacao')} isUpload />;
  const { unmount } = render(large);
  expect([shown(), placeholder()]).toEqual([[upload('cacao')], undefined]);
  unmount();

  render(<ProductPicture src={upload('cacao')} />);
  fireEvent(screen.UNSAFE_getByType(Picture), 'load', { width: 450, height: 450 });
  render(large);
  expect([shown(), placeholder()]).toEqual([[upload('cacao')], small('cacao')]);
  fail({ isRefused: false });
  expect(shown()).toEqual([small('cacao')]);
});
