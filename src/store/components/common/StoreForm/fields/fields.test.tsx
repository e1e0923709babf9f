import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { FormProvider, useForm, type UseFormReturn } from 'react-hook-form';
import { Keyboard } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { DatePicker } from '@/device/datePicker';
import type { CompiledHooks, JsonRecord } from '@/framework/documents';
import { createMachineHost } from '@/framework/machines/createMachineHost';
import { GlobalStateContext } from '@/framework/machines/GlobalStateContext';
import { ExtensionProvider } from '@/framework/screens/ExtensionProvider';
import { StyleguideProvider } from '@/framework/styles/StyleguideProvider';
import theme from '@/theme';

import { FormDatePicker } from './FormDatePicker';
import { FormInput } from './FormInput';
import { FormPicker } from './FormPicker';

jest.mock('@/device/datePicker', () => ({ DatePicker: jest.fn(({ children }) => children) }));

jest.spyOn(console, 'log').mockImplementation(() => {});

const styleguide = {
  theme,
  styles: {},
  CustomComponents: {},
  sharedComponents: { ui: {}, icons: {}, utils: {} },
};

interface Surroundings {
  value?: unknown;
  error?: string;
  hooks?: CompiledHooks;
  user?: JsonRecord;
}

/** Draws the field "it" in a form, and gives the form. */
function open(Field: ComponentType<any>, props: JsonRecord, surroundings: Surroundings = {}) {
  const { value, error, hooks = {}, user } = surroundings;
  const config = { id: 'a', initial: 'on', context: { user }, states: { on: {} } };
  const machines = createMachineHost({
    machine: { authentication: { config } },
    machineActions: { authentication: {} },
  });
  let form!: UseFormReturn<{ it: unknown }>;
  function Form() {
    form = useForm({ defaultValues: { it: value } });
    return (
      <FormProvider {...form}>
        <Field props={{ name: 'it', placeholder: 'Campo', ...props }} />
      </FormProvider>
    );
  }
  render(
    <GlobalStateContext value={machines}>
      <StyleguideProvider config={styleguide}>
        <ExtensionProvider data={{ hooks }}>
          <SafeAreaInsetsContext value={{ top: 0, bottom: 0, left: 0, right: 0 }}>
            <Form />
          </SafeAreaInsetsContext>
        </ExtensionProvider>
      </StyleguideProvider>
    </GlobalStateContext>,
  );
  if (error) act(() => form.setError('it', { message: error }));
  return form;
}

test('an input gives the form what is typed and says what is wrong with it', () => {
  const form = open(FormInput, { variant: 'nobody knows it' }, { value: 'ana' });
  fireEvent.changeText(screen.getByDisplayValue('ana'), 'ana@correo.co');
  expect(form.getValues('it')).toBe('ana@correo.co');

  act(() => form.setError('it', { message: 'Ya existe' }));
  screen.getByText('Ya existe');
  act(() => form.setError('it', { message: 'falta AceptaTyCApp' }));
  screen.getByText('Para continuar acepta los términos y condiciones');
});

test('an address stays as it is typed, and the form has it as accounts do', () => {
  const form = open(FormInput, { keyboardType: 'email-address' }, { value: 'eva@example.co' });
  const field = () => screen.getByLabelText('Campo');
  fireEvent.changeText(field(), ' Ana@Example.co ');
  expect([field().props.value, form.getValues('it')]).toEqual([
    ' Ana@Example.co ',
    'ana@example.co',
  ]);
  // What the app sets takes its place.
  act(() => form.reset());
  expect(field().props.value).toBe('eva@example.co');
});

test('an input calls its hook once, when it first shows', () => {
  const hooks = { useTerms: jest.fn(async () => null) };
  const form = open(FormInput, { context: 'useTerms' }, { hooks });
  act(() => form.setValue('it', 'otra cosa'));
  expect(hooks.useTerms.mock.calls).toEqual([[]]);
});

test.each([
  ['the customer’s own', [{ key: 'documentType', value: 'C.E' }], 'C.C', 'C.E'],
  ['the default one', undefined, 'C.C', 'C.C'],
  ['none', undefined, undefined, undefined],
])('a picker begins with %s', (_, customFieldsDocumentType, defaultValue, chosen) => {
  const user = { customFieldsDocumentType };
  const form = open(FormPicker, { defaultValue }, { user, value: 'of the form' });
  expect(form.getValues('it')).toBe(chosen);
  screen.getByLabelText(chosen ? `Campo: ${chosen}` : 'Campo');
});

test('a choice closes the list and reaches the form, without the keyboard of another field', async () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  const form = open(FormPicker, { options: ['C.C', 'Pasaporte'], defaultValue: 'C.C' });
  await userEvent.press(screen.getByLabelText('Campo: C.C'));
  expect(dismiss).toHaveBeenCalledTimes(1);
  await userEvent.press(screen.getByRole('radio', { name: 'Pasaporte' }));
  expect(form.getValues('it')).toBe('Pasaporte');
  screen.getByLabelText('Campo: Pasaporte');
  expect(screen.queryByRole('radio')).toBeNull();
});

test('a birth date lies 18 years back, and picking one clears the error', () => {
  jest.useFakeTimers({ now: new Date(2028, 1, 29, 12) });
  const form = open(FormDatePicker, { placeholderInBox: 'DD/MM/AAAA' }, { error: 'Falta' });
  screen.getByText('DD/MM/AAAA');
  screen.getByText('Falta');
  const { maximum, onPick } = jest.mocked(DatePicker).mock.lastCall![0];
  expect(maximum).toEqual(new Date(2010, 1, 28));

  act(() => onPick(new Date(1990, 4, 12)));
  expect(form.getValues('it')).toEqual(new Date(1990, 4, 12));
  screen.getByText('12/05/1990');
  expect(screen.queryByText('Falta')).toBeNull();
  jest.useRealTimers();
});
