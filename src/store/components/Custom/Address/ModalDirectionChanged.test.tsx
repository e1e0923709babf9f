import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect, useState } from 'react';

import { ModalDirectionChanged } from './ModalDirectionChanged';

const mockLinkTo = jest.fn();
const mockSend = jest.fn();
const mockNavigation = { canGoBack: jest.fn(), goBack: jest.fn(), isFocused: jest.fn() };
let mockIsExpress: boolean;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
}));
jest.mock('@/framework/commerce/useCommons', () => ({
  useCommons: () => ({
    Navigation: { linkTo: mockLinkTo },
    StateMachine: {
      getData: () => ({
        context: { settings: [{ active: !mockIsExpress }, { active: mockIsExpress }] },
      }),
      send: mockSend,
    },
  }),
}));
jest.useFakeTimers();

beforeEach(() => {
  jest.clearAllMocks();
  mockIsExpress = false;
  mockNavigation.canGoBack.mockReturnValue(true);
  mockNavigation.isFocused.mockReturnValue(true);
});

let setNotice: (notice: { show: boolean; value?: string }) => void;
function Host() {
  const [visible, setVisible] = useState<{ show: boolean; value?: string }>({ show: false });
  useEffect(() => {
    setNotice = setVisible;
  }, []);
  return <ModalDirectionChanged visible={visible} setShowModal={setVisible} />;
}
function open(value = 'Todos') {
  render(<Host />);
  act(() => setNotice({ show: true, value }));
}
const pass = (time: number) => act(() => jest.advanceTimersByTime(time));
const ways = () => [
  ...mockNavigation.goBack.mock.calls.map(() => 'back'),
  ...mockLinkTo.mock.calls.map(([path]) => path),
];

test.each([
  ['its time is over', () => pass(5000)],
  ['its button is pressed', () => fireEvent.press(screen.getByText('¡Entendido!'))],
  ['its host hides it', () => act(() => setNotice({ show: false }))],
])('leaves the screen once, when %s', (_, end) => {
  open();
  pass(4999);
  expect(ways()).toEqual([]);
  end();
  pass(20_000);
  expect(ways()).toEqual(['back']);
  expect(mockSend.mock.calls).toEqual([['geoManager', 'REGISTERED-ADDRESS']]);
  expect(screen.queryByText('¡Entendido!')).toBeNull();
});

test.each([
  [
    'to the home when nothing lies behind',
    () => mockNavigation.canGoBack.mockReturnValue(false),
    ['/home'],
  ],
  ['to the home of the express store', () => (mockIsExpress = true), ['/vrumo']],
  ['nowhere from another screen', () => mockNavigation.isFocused.mockReturnValue(false), []],
])('leads %s', (_, prepare, expected) => {
  prepare();
  open();
  pass(5000);
  expect(ways()).toEqual(expected);
});

test('says where only appliances are delivered', () => {
  const line = 'Para la dirección seleccionada solo tenemos productos de electrohogar';
  open();
  expect(screen.queryByText(line)).toBeNull();
  act(() => setNotice({ show: true, value: 'ElectroHogar' }));
  expect(screen.getByText(line)).toBeTruthy();
});
