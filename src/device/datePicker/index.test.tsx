import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { DatePicker } from '.';

const mockSystem = jest.fn();
jest.mock('../platform', () => ({
  get systemName() {
    return mockSystem();
  },
}));
jest.mock('@react-native-community/datetimepicker', () => ({
  __esModule: true,
  default: 'Wheels',
  DateTimePickerAndroid: { open: jest.fn() },
}));

const maximum = new Date(2008, 11, 23);
const onPick = jest.fn();

function open(system: string) {
  onPick.mockClear();
  mockSystem.mockReturnValue(system);
  render(
    <DatePicker maximum={maximum} onPick={onPick} label="Fecha">
      <Text>DD/MM/AAAA</Text>
    </DatePicker>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Fecha' }));
}

test('on Android a picked date is the start of its day', () => {
  open('android');
  const { value, onValueChange } = jest.mocked(DateTimePickerAndroid.open).mock.lastCall![0];
  expect(value).toEqual(maximum);
  onValueChange!({} as never, new Date(1990, 4, 12, 21, 30));
  expect(onPick).toHaveBeenCalledWith(new Date(1990, 4, 12));
});

test('on iOS turning the wheels picks nothing until the button is pressed', () => {
  open('ios');
  const wheels = screen.UNSAFE_getByType('Wheels' as never);
  fireEvent(wheels, 'valueChange', {}, new Date(1990, 4, 12));
  expect(onPick).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('Listo'));
  expect(onPick).toHaveBeenCalledWith(new Date(1990, 4, 12));
  expect(screen.queryByText('Listo')).toBeNull();
});
