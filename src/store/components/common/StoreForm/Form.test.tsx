/*
 * Tests a store form from the outside: a node tree is drawn through the real providers, fields are
 * typed in, the button is pressed, and the calls that leave the form are compared. Those calls end
 * in mocks for analytics, marketing events, toasts, navigation and the visits action, while hooks
 * are handed in by each test. The machine host and the mocks are shared by all tests, so recorded
 * calls are cleared before each one.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { useController } from 'react-hook-form';
import { Text, TextInput, View } from 'react-native';

import { logAnalyticsEvent } from '@/device/analytics';
import type { BlockNode, CompiledHooks, HookResult, JsonRecord } from '@/framework/documents';
import { createMachineHost } from '@/framework/machines/createMachineHost';
import { GlobalStateContext } from '@/framework/machines/GlobalStateContext';
import { ExtensionProvider } from '@/framework/screens/ExtensionProvider';
import { useChildren } from '@/framework/screens/useChildren';
import { StyleguideProvider } from '@/framework/styles/StyleguideProvider';
import { logMarketingEvent } from '@/framework/telemetry/logMarketingEvent';
import { refuse } from '@/framework/toasts/topToasts';

import { Form } from './Form';
import { SubmitButton } from './SubmitButton';

// Jest lifts these mocks above the imports, so the form is loaded with them already in place.
jest.mock('@/device/analytics', () => ({ logAnalyticsEvent: jest.fn() }));
jest.mock('@/framework/toasts/topToasts', () => ({ refuse: jest.fn() }));
jest.mock('@/framework/telemetry/logMarketingEvent', () => ({ logMarketingEvent: jest.fn() }));

/**
 * A minimal field that finds its form through the context of react-hook-form, as it gets no form
 * by props. It writes out its error message, which lets the tests read the outcome of validation
 * as text.
 */
function Field({ props }: { props: { name: string } }) {
  const { field, fieldState } = useController({ name: props.name });
  const { ref, value, onChange } = field;
  return (
    <>
      <TextInput
        ref={ref}
        accessibilityLabel={props.name}
        value={value ?? ''}
        onChangeText={onChange}
      />
      <Text>{fieldState.error?.message}</Text>
    </>
  );
}

/**
 * The keys under `ui` are the names that nodes give as `componentName`; this is how a plain tree
 * of data becomes the form, its fields and its button.
 */
const styleguide = {
  theme: { spacing: [], fontSize: [], fonts: {}, palette: { type: 'main' } },
  styles: {},
  CustomComponents: {},
  sharedComponents: {
    ui: { default: View, 'store-form': Form, 'store-form.submit': SubmitButton, field: Field },
    icons: {},
    utils: {},
  },
};

/**
 * Builds a machine with a single state that runs one action at one event and stays where it is.
 */
const machine = (context: JsonRecord, event: string, action: string) => ({
  config: {
    id: action,
    initial: 'on',
    context,
    states: { on: { on: { [event]: { actions: [action] } } } },
  },
});
jest.spyOn(console, 'log').mockImplementation(() => {});
/**
 * Receives the `visits` that the form sends along with `SAVE-USER-VISITS`, since the action below
 * passes them on.
 */
const onVisits = jest.fn();
/**
 * The user has an email but an empty phone, and no name at all. The tests of first values at the
 * end rely on these three cases.
 */
const machines = createMachineHost({
  machine: {
    authentication: machine({ user: { email: 'ana@context.co', phone: '' } }, 'LOGIN', 'login'),
    geoManager: machine({}, 'SAVE-USER-VISITS', 'visits'),
  },
  machineActions: {
    authentication: { login: () => {} },
    geoManager: { visits: (_, { visits }) => onVisits(visits) },
  },
});
/**
 * Clearing the mocks forgets calls but not return values, so a test that depends on the focus sets
 * `isFocused` itself.
 */
const navigation = { goBack: jest.fn(), isFocused: jest.fn(() => true) };

/**
 * `useChildren` is a hook and needs a component to run in, below the providers.
 */
function Screen({ node }: { node: { children: BlockNode[] } }) {
  return useChildren(node);
}

/** Draws a form with the fields `email` and `phone`, and a button that sends it. */
function open(props: JsonRecord, hooks: CompiledHooks = {}, screenName?: string) {
  const children = [
    { componentName: 'field', props: { name: 'email' } },
    { componentName: 'field', props: { name: 'phone' } },
    { componentName: 'store-form.submit', props: { buttonText: 'Entrar', screen: screenName } },
  ];
  // The form gets the props under test, and the fields and the button are its children, as in a
  // node tree of a real screen.
  const node = { children: [{ componentName: 'store-form', props, children }] };
  render(
    <NavigationContext value={navigation as never}>
      <GlobalStateContext value={machines}>
        <StyleguideProvider config={styleguide}>
          <ExtensionProvider data={{ hooks }}>
            <Screen node={node} />
          </ExtensionProvider>
        </StyleguideProvider>
      </GlobalStateContext>
    </NavigationContext>,
  );
}

/**
 * Looks the button up anew at each use, so a check sees its current state.
 */
const button = () => screen.getByRole('button', { name: 'Entrar' });
const press = () => userEvent.press(button());
const valueOf = (label: string) => screen.getByLabelText(label).props.value;

/** A hook that answers when told to. */
function slowHook() {
  // Does nothing until the hook is called, which puts the resolver of its promise here. The
  // returned `answer` reads the variable late for that reason, and `act` lets the form finish its
  // work before the test goes on.
  let answer = () => {};
  const hook = jest.fn(() => new Promise<null>((resolve) => (answer = () => resolve(null))));
  return { hook, answer: () => act(async () => answer()) };
}

/**
 * Covers three kinds of target: braces are filled from a field, a text without braces stays as it
 * is, and a number passes through. With the email typed below, `login` becomes that address while
 * `phone` remains the word "phone".
 */
const parseInput = { to: { login: '{email}', profile: { phone: 'phone' }, attempts: 1 } };
/**
 * The phone has no rule, so the email alone can hold a submission back.
 */
const schemaValidation = [
  {
    id: 'email',
    validationType: 'string',
    validations: [{ type: 'required', params: ['Falta el correo'] }],
  },
];

/**
 * Keeps the expected warnings out of the output and lets a test count them.
 */
const warned = jest.spyOn(console, 'warn').mockImplementation(() => {});
beforeEach(() => jest.clearAllMocks());

test('values that pass are mapped and reach the hook once, while the button waits', async () => {
  const { hook, answer } = slowHook();
  const hooks = { useLogin: hook };
  open({ schemaValidation, parseInput, context: 'useLogin' }, hooks, 'LoginScreen');

  // The email is still empty, so the form stops at its schema: neither the hook nor any event may
  // go out.
  await press();
  expect(screen.getByText('Falta el correo')).toBeVisible();
  expect(hook).not.toHaveBeenCalled();
  expect(logAnalyticsEvent).not.toHaveBeenCalled();
  expect(onVisits).not.toHaveBeenCalled();

  fireEvent.changeText(screen.getByLabelText('email'), 'ana@tienda.co');
  // Kept to be compared by identity later. A form that mounted its fields anew during the
  // submission would fail there, and would lose the focus of the customer.
  const field = screen.getByLabelText('email');
  // Both presses fall into one `act`, so the second comes before the button is drawn as disabled.
  // The single call expected below shows that the form doesn't rely on the disabled button alone.
  await act(async () => {
    fireEvent.press(button());
    fireEvent.press(button());
  });
  expect(button()).toBeDisabled();
  expect(screen.queryByText('Falta el correo')).toBeNull();
  expect(screen.getByLabelText('email')).toBe(field);
  // A third press, now on the disabled button, must not count either.
  await press();

  await answer();
  expect(button()).toBeEnabled();
  // The mapped values arrive together with the record of all hooks, under `hooks`.
  expect(hook.mock.calls).toEqual([
    [{ login: 'ana@tienda.co', profile: { phone: 'phone' }, attempts: 1, hooks }],
  ]);
  expect(jest.mocked(logAnalyticsEvent).mock.calls).toEqual([['login', { method: 'email' }]]);
  expect(jest.mocked(logMarketingEvent).mock.calls).toEqual([['af_login', { method: 'email' }]]);
  // The count of visits is sent once, as 0, although the button was pressed four times.
  expect(onVisits.mock.calls).toEqual([[0]]);
  expect(screen.getByLabelText('email')).toBe(field);
  expect(navigation.goBack).not.toHaveBeenCalled();
});

test('without a mapping the hook gets the values by the names of their fields', async () => {
  const hook = jest.fn(async () => null);
  open({ context: 'useLogin' }, { useLogin: hook });
  fireEvent.changeText(screen.getByLabelText('email'), 'ana@tienda.co');
  await press();
  // Compared in part, because the hook gets more than the values of the fields.
  expect(hook).toHaveBeenCalledWith(expect.objectContaining({ email: 'ana@tienda.co' }));
});

test('after a failed submission a field is validated while it is typed', async () => {
  open({ schemaValidation, parseInput, context: 'useLogin' }, { useLogin: async () => null });
  await press();
  screen.getByText('Falta el correo');
  // One letter is enough, as the schema asks for some text and not for the form of an address. The
  // message goes without a second press.
  await act(async () => fireEvent.changeText(screen.getByLabelText('email'), 'a'));
  expect(screen.queryByText('Falta el correo')).toBeNull();
});

test('a sign-up counts as one', async () => {
  // The name of the screen makes the difference: `LoginScreen` above is logged as a login, this
  // one as a sign-up without a marketing event.
  open({ parseInput, context: 'useLogin' }, { useLogin: async () => null }, 'SignUpScreen');
  await press();
  expect(jest.mocked(logAnalyticsEvent).mock.calls).toEqual([['sign_up', { method: 'email' }]]);
  expect(logMarketingEvent).not.toHaveBeenCalled();
});

// The columns are the `context` of the form, whether its screen has the focus, and how often it
// goes back. Going back takes all three: the name `useEditUserProfile`, given in a list, on a
// screen that is still in front.
test.each([
  ['named in a list', ['useEditUserProfile'], true, 1],
  ['named in a list, of a screen that was left', ['useEditUserProfile'], false, 0],
  ['named in a text', 'useEditUserProfile', true, 0],
  ['of another name', ['useLogin'], true, 0],
])('a hook %s, goes back so many screens', async (_, context, isFocused, times) => {
  const hook = jest.fn(async () => null);
  navigation.isFocused.mockReturnValue(isFocused);
  open({ parseInput, context }, { useEditUserProfile: hook, useLogin: hook });
  await press();
  // The hook runs in every case; only the step back differs.
  expect(hook).toHaveBeenCalledTimes(1);
  expect(navigation.goBack).toHaveBeenCalledTimes(times);
});

// A result of `null` means that no service took the values, and a record with an entry for the
// hook means that one did. The refusal is shown for `null` alone, and not once the customer has
// left the screen.
test.each<[string, HookResult | null, boolean, number]>([
  ['nobody has taken', null, true, 1],
  ['nobody has taken, of a screen that was left', null, false, 0],
  ['a service has taken', { useLogin: {} }, true, 0],
])('of values that %s the customer hears', async (_, results, isFocused, times) => {
  navigation.isFocused.mockReturnValue(isFocused);
  open({ parseInput, context: 'useLogin' }, { useLogin: async () => results });
  await press();
  expect(refuse).toHaveBeenCalledTimes(times);
});

// Every object inherits a `toString`, so this name would be found by a lookup that didn't keep to
// the record's own hooks.
test.each([
  ['no hook', { parseInput }],
  ['a hook that the screen lacks', { parseInput, context: 'toString' }],
])('a form with %s says so to developers and stays usable', async (_, props) => {
  const hook = jest.fn(async () => null);
  open(props, { useLogin: hook });
  await press();
  expect(hook).not.toHaveBeenCalled();
  expect(warned).toHaveBeenCalledTimes(1);
  // An enabled button shows that the failed attempt didn't leave the form loading.
  expect(button()).toBeEnabled();
});

// A path that leads to nothing, as `user.name` does here, gives an empty text instead of the
// template itself. Plain values and templates may be mixed in one record.
test.each<[string, JsonRecord, email: string, phone: string]>([
  ['plain', { email: 'context', phone: '300' }, 'context', '300'],
  [
    'taken from a machine',
    { email: '{context.user.email}', phone: '{context.user.phone}' },
    'ana@context.co',
    '',
  ],
  ['partly a template', { email: '{context.user.name}', phone: '300' }, '', '300'],
])('first values that are %s', (_, defaultValues, email, phone) => {
  // `context_state` names the machine whose context fills the templates.
  open({ defaultValues, context_state: 'authentication' });
  expect([valueOf('email'), valueOf('phone')]).toEqual([email, phone]);
});

test('first values from a machine that does not exist are empty', () => {
  // No machine has this name, so the template has nothing to read from and the field must still
  // start empty.
  open({ defaultValues: { email: '{context.user.email}' }, context_state: 'nobody' });
  expect(valueOf('email')).toBe('');
});
