/*
 * Tests the phones' date picker as either system, with the native pickers replaced. A press on the
 * field leads to Android's mocked dialog, whose options are read from its last call, or to the
 * sheet, whose wheels are found in the rendered tree.
 */
import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { DatePicker } from '.';

/**
 * Jest lifts the mocks above this line and lets their factories use outer variables only if the
 * names begin with "mock".
 */
const mockSystem = jest.fn();
jest.mock('../platform', () => ({
  // A getter, so that each read asks anew and one file can play both systems.
  get systemName() {
    return mockSystem();
  },
}));
// A plain text as the component renders as an element of that name, whose props and events the
// tests can reach.
jest.mock('@react-native-community/datetimepicker', () => ({
  __esModule: true,
  default: 'Wheels',
  DateTimePickerAndroid: { open: jest.fn() },
}));

const maximum = new Date(2008, 11, 23);
const onPick = jest.fn();

function open(system: string, value?: Date, isRecent?: boolean) {
  onPick.mockClear();
  mockSystem.mockReturnValue(system);
  render(
    <DatePicker {...{ value, maximum, isRecent, onPick }} label="Fecha">
      <Text>DD/MM/AAAA</Text>
    </DatePicker>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Fecha' }));
}

// Without isRecent the choice begins in the middle, 1980; with it at the maximum, in 2008.
test.each([
  [undefined, 1980],
  [true, 2008],
])('without a date, and isRecent %s, the choice begins in %i', (isRecent, year) => {
  open('android', undefined, isRecent);
  const [{ value }] = jest.mocked(DateTimePickerAndroid.open).mock.lastCall!;
  expect(value.getFullYear()).toBe(year);
});

test('on Android a picked date is the start of its day', () => {
  open('android');
  const { onValueChange } = jest.mocked(DateTimePickerAndroid.open).mock.lastCall![0];
  onValueChange!({} as never, new Date(1990, 4, 12, 21, 30));
  expect(onPick).toHaveBeenCalledWith(new Date(1990, 4, 12));
});

test.each(['android', 'ios'])(
  '%s shows the right days, though its clock was an hour off then',
  (system) => {
    const born = new Date(1960, 6, 4);
    open(system, born);
    const { value, minimumDate, maximumDate } =
      system === 'ios'
        ? screen.UNSAFE_getByType('Wheels' as never).props
        : jest.mocked(DateTimePickerAndroid.open).mock.lastCall![0];
    // Taking off an hour plays the differing clock: noon becomes 11:00 of the same day, where
    // midnight would become 23:00 of the day before.
    const shown = [value, minimumDate, maximumDate].map((day) =>
      new Date(day.getTime() - 3_600_000).toDateString(),
    );
    expect(shown).toEqual([born, new Date(1900, 0, 1), maximum].map((day) => day.toDateString()));
  },
);

test('on iOS turning the wheels picks nothing until the button is pressed', () => {
  open('ios');
  const wheels = screen.UNSAFE_getByType('Wheels' as never);
  // This changes the sheet's state alone, so onPick must still be untouched.
  fireEvent(wheels, 'valueChange', {}, new Date(1990, 4, 12));
  expect(onPick).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('Listo'));
  expect(onPick).toHaveBeenCalledWith(new Date(1990, 4, 12));
  expect(screen.queryByText('Listo')).toBeNull();
});
