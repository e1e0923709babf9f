import { act, fireEvent, render, screen } from '@testing-library/react-native';

import {
  type AgeOutcome,
  setCustomDataValidationAge,
} from '@/state/checkout/age/setCustomDataValidationAge';

import { ModalValidationAge } from './ModalValidationAge';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));
jest.mock('@/store/components/common/primitives/Link', () => ({ Link: () => null }));
jest.mock('@/state/checkout/age/setCustomDataValidationAge', () => ({
  setCustomDataValidationAge: jest.fn(),
}));
const mockBirthDate = new Date(1956, 2, 4);
jest.mock('@/device/datePicker', () => ({
  DatePicker: ({ onPick }: { onPick: (day: Date) => void }) => {
    const { Text } = jest.requireActual('react-native');
    return <Text onPress={() => onPick(mockBirthDate)}>Fecha</Text>;
  },
}));

const onSuccess = jest.fn();
const failure = /No pudimos guardar tu confirmación/;
const confirm = () => act(async () => fireEvent.press(screen.getByText('Confirmar')));

function fill() {
  render(<ModalValidationAge isVisible onSuccessValidationAge={onSuccess} onCancel={jest.fn()} />);
  fireEvent.press(screen.getByText('Selecciona una opción'));
  fireEvent.press(screen.getByText('Cédula de ciudadanía'));
  fireEvent.changeText(screen.getByLabelText('Número de identificación'), '1.020.304');
  fireEvent.press(screen.getByText('Fecha'));
  fireEvent.press(screen.getByRole('checkbox'));
}

const answerWith = (...outcomes: AgeOutcome[]) =>
  outcomes.forEach((outcome) =>
    jest.mocked(setCustomDataValidationAge).mockResolvedValueOnce(outcome),
  );

beforeEach(() => jest.resetAllMocks());

test('two taps confirm once, with what the customer has said', async () => {
  answerWith('confirmed');
  fill();
  const button = screen.getByText('Confirmar');
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  expect(jest.mocked(setCustomDataValidationAge).mock.calls.map(([proof]) => proof)).toEqual([
    {
      documentType: 'Cédula de ciudadanía',
      documentNumber: '1020304',
      birthDate: mockBirthDate,
      termsAccepted: true,
    },
  ]);
  expect(onSuccess).toHaveBeenCalledTimes(1);
});

test.each<[string, AgeOutcome[]]>([
  ['a failure is told, and the next try counts', ['failed', 'confirmed']],
  ['a record that fails again keeps nobody from buying', ['in-cart-only', 'in-cart-only']],
])('%s', async (_, outcomes) => {
  answerWith(...outcomes);
  fill();
  await confirm();
  expect(screen.getByText(failure)).toBeTruthy();
  expect(onSuccess).not.toHaveBeenCalled();
  await confirm();
  expect(onSuccess).toHaveBeenCalledTimes(1);
});

test('what is missing is never sent', async () => {
  fill();
  fireEvent.press(screen.getByRole('checkbox'));
  await confirm();
  expect(screen.getByText('Debes aceptar los terminos y condiciones')).toBeTruthy();
  expect(setCustomDataValidationAge).not.toHaveBeenCalled();
});
