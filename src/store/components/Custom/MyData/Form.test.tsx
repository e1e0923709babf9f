import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { DatePicker } from '@/device/datePicker';
import { documentNames } from '@/state/customer/documentNames';
import { editableInputsSchema, requiredInputSchema, validationSchema } from '@/state/myData/rules';
import { emptyUserData, type UserFormData } from '@/state/myData/UserFormData';

import { changesBy } from './changesBy';
import { Form } from './Form';
import { FormCheck } from './FormCheck';
import { FormDate } from './FormDate';
import { FormProvider, useForm } from './FormProvider';

const mockOpen = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({}),
}));
jest.mock('@/framework/navigation/useLinkTo', () => ({ useLinkTo: () => mockOpen }));
jest.mock('./useSaveMyData', () => ({ useSaveMyData: () => ({ isSaving: false }) }));

const said: UserFormData = {
  ...emptyUserData,
  firstName: 'Ana',
  firstLastName: 'Ruiz',
  documentType: 'CC',
  documentNumber: '52000111',
  email: 'ana@example.co',
  phone: '3001112233',
  department: 'Amazonas',
  city: 'Leticia',
  address: 'Calle 8 # 9-10',
  cqp: true,
  privacityCheck: true,
  termsAndConditionsCheck: true,
};

const setShowValidate = jest.fn();
const inForm = (
  children: ReactNode,
  data = said,
  entered: Partial<UserFormData> = {},
  onEnter?: (changes: Partial<UserFormData>) => void,
) => (
  <FormProvider
    initialUserData={data}
    validationSchema={validationSchema}
    editableInputsSchema={editableInputsSchema}
    requiredInputSchema={requiredInputSchema}
    userType="unregistered"
    setShowValidate={setShowValidate}
    setRefreshData={jest.fn()}
    readEntered={() => entered}
    onEnter={onEnter}
  >
    {children}
  </FormProvider>
);
const press = (role: 'button' | 'checkbox' | 'radio', name: string | RegExp) =>
  fireEvent.press(screen.getByRole(role, { name }));
const canSave = () =>
  !screen.getByRole('button', { name: 'Guardar cambios' }).props.accessibilityState.disabled;

test('the button waits for consent, or for a no to membership, which takes consent back', () => {
  render(inForm(<Form />));
  screen.getByText('Falta: aviso de privacidad');
  expect(canSave()).toBe(false);
  press('checkbox', /^He leído/);
  expect(canSave()).toBe(true);

  press('radio', 'No');
  expect(screen.queryByText('Dirección de contacto')).toBeNull();
  expect(canSave()).toBe(true);
  press('radio', 'Si');
  screen.getByText('Falta: aviso de privacidad');
});

test('a wrong number says why at its field and over the button, until it is right', () => {
  render(inForm(<Form />, { ...said, cqp: false }));
  const phone = screen.getByLabelText('Número de celular');
  fireEvent.changeText(phone, '30011');
  screen.getByText('Debe tener mínimo 10 números');
  screen.getByText('Revisa: número de celular');
  expect(canSave()).toBe(false);
  fireEvent.changeText(phone, '3001112233');
  expect(screen.queryByText('Debe tener mínimo 10 números')).toBeNull();
  expect(canSave()).toBe(true);
});

test.each(['300 123 4567', '+57 (300) 123-4567', '573001234567'])(
  'the number "%s" is taken as it was copied',
  (copied) => {
    const enter = jest.fn();
    render(inForm(<Form />, { ...said, phone: '', cqp: false }, {}, enter));
    fireEvent.changeText(screen.getByLabelText('Número de celular'), copied);
    expect(screen.queryByText('Debe contener solo numeros')).toBeNull();
    expect(canSave()).toBe(true);
    expect(enter).toHaveBeenCalledWith({ phone: '3001234567' });
  },
);

test('a wrong number stays one when the form is read again', () => {
  const entered = { phone: '30011', gender: '' };
  render(inForm(<Form />, { ...said, cqp: false, ...entered }, entered));
  screen.getByText('Debe tener mínimo 10 números');
  expect(canSave()).toBe(false);
  fireEvent.changeText(screen.getByLabelText('Número de celular'), '3001112233');
  expect(canSave()).toBe(true);
});

test('a document that is known changes by proving another one', () => {
  render(inForm(<Form />));
  expect(screen.getByLabelText('Número Documento').props.editable).toBe(false);
  press('button', 'Pulsa aqui para modificar este campo');
  expect(setShowValidate).toHaveBeenCalledWith(true);
});

test.each<[keyof UserFormData, string, Partial<UserFormData>]>([
  ['gender', 'Masculino', { gender: 'M' }],
  ['gender', 'Femenino', { gender: 'F' }],
  ['documentType', documentNames.CE!, { documentType: 'CE' }],
  ['department', 'Antioquia', { department: 'Antioquia', city: '' }],
  ['city', 'Puerto Nariño', { department: 'Amazonas', city: 'Puerto Nariño' }],
  ['documentNumber', ' 1.020.456 ', { documentNumber: '1020456' }],
  ['address', 'Calle 1 # 2-3', { address: 'Calle 1 # 2-3' }],
])('%s "%s" is kept as %p', (name, value, change) =>
  expect(changesBy(name, value, said)).toEqual(change),
);

test('what stands between asterisks of a consent is a link, and who takes it back is told why not', () => {
  const text = 'Acepto la *Política* de Norvanta';
  const props = { hasTooltip: true, descriptionTooltip: 'Mira los beneficios' };
  render(inForm(<FormCheck name="cqp" text={text} href="/data_privacy" {...props} />));
  expect(screen.getAllByRole('link').map((link) => link.props.children)).toEqual(['Política']);
  fireEvent.press(screen.getByRole('link'));
  expect(mockOpen).toHaveBeenCalledWith('/data_privacy');

  expect(screen.queryByText(props.descriptionTooltip)).toBeNull();
  press('checkbox', 'Acepto la Política de Norvanta');
  screen.getByText(props.descriptionTooltip);
  press('button', 'Cerrar ayuda');
  expect(screen.queryByText(props.descriptionTooltip)).toBeNull();
  expect(screen.getByRole('checkbox', { checked: false })).toBeTruthy();
});

describe('the birth date', () => {
  const Shown = () => useForm().formData.birthDate;
  afterEach(() => void jest.useRealTimers());

  test.each([
    [new Date(2026, 11, 24, 20), new Date(2008, 11, 24)],
    [new Date(2028, 1, 29), new Date(2010, 2, 1)],
  ])('on %s the latest is %s', (now, latest) => {
    jest.useFakeTimers({ now });
    render(inForm(<FormDate name="birthDate" />));
    expect(screen.UNSAFE_getByType(DatePicker).props.maximum).toEqual(latest);
  });

  test('is the day that was picked, at any hour', () => {
    render(
      inForm(
        <>
          <FormDate name="birthDate" />
          <Shown />
        </>,
      ),
    );
    act(() => screen.UNSAFE_getByType(DatePicker).props.onPick(new Date(1990, 4, 12, 23, 30)));
    screen.getByText('12/05/1990');
    expect(screen.toJSON()).toContain('1990-05-12');
  });
});

test('a field outside of a form says so', () => {
  jest.spyOn(console, 'error').mockImplementation();
  expect(() => render(<FormDate name="birthDate" />)).toThrow(
    'useForm debe ser usado dentro de un FormProvider',
  );
});
