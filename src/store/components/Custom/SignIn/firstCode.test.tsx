import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { GlobalStateContext } from '@/framework/machines/GlobalStateContext';
import { startMachines, stateMachines } from '@/framework/machines/stateMachines';
import { refuse } from '@/framework/toasts/topToasts';
import { machine } from '@/state/machines/machine';
import { machineActions } from '@/state/machines/machineActions';
import { blocked } from '@/state/signIn/waysIn';

import {
  AuthTwoRecoveryPasswordEmail,
  AuthTwoRegisterPasswordOtp,
  AuthTwoRegisterResendOtp,
} from './chainSteps';
import { emailRoutes } from './emailRoutes';
import { CustomFormOtpRegisterAuthCero, ResentOtpAuthCero } from './providerSteps';

const mockMail = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));
jest.mock('@/framework/navigation/linkTo', () => ({ linkTo: jest.fn() }));
jest.mock('@/framework/toasts/topToasts', () => ({ refuse: jest.fn() }));
jest.mock('@/framework/screens/ExtensionProvider', () => ({
  useExtension: () => ({
    hooks: {
      useAuthVtexResendAccessRegister: mockMail,
      useAuthCeroResentSendCode: mockMail,
      useAuthVtexRecoveryPassword: mockMail,
      useAccounts: async () => ({ useAccounts: [{ email: 'ana@example.co' }] }),
    },
  }),
}));

const ana = 'ana@example.co';
const luis = 'luis@example.co';
const minute = 60_000;
const mailsTo = () => mockMail.mock.calls.map(([{ email }]) => email);

const props: any = { label: 'Código', placeholderBox: '', buttonText: 'Entrar' };
const byChain = (
  <>
    <AuthTwoRegisterPasswordOtp props={props} />
    <AuthTwoRegisterResendOtp props={{}} />
  </>
);
const byProvider = (
  <>
    <CustomFormOtpRegisterAuthCero props={props} />
    <ResentOtpAuthCero props={{}} />
  </>
);

let machines: ReturnType<typeof startMachines>;
beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
  jest.clearAllMocks();
  mockMail.mockImplementation(async () => ({
    useAuthVtexResendAccessRegister: {},
    useAuthCeroResentSendCode: {},
  }));
  machines = startMachines({ machine, machineActions });
});
afterEach(() => jest.useRealTimers());

/** Gives an address, and comes from there to the step that takes the code. Gives what leaves it again. */
async function signUp(email: string, codeStep = byChain): Promise<() => void> {
  emailRoutes.register({
    email,
    isRegistered: false,
    isCorrection: false,
    isWanted: () => true,
    signUp: '',
    steps: {},
    StateMachine: stateMachines,
    Navigation: { linkTo: jest.fn(), route: () => undefined },
  });
  const { unmount } = render(<GlobalStateContext value={machines}>{codeStep}</GlobalStateContext>);
  await act(async () => {});
  return unmount;
}

test.each([
  ['the chain', byChain, byProvider],
  ['the outside provider', byProvider, byChain],
])('%s mails one code to each address, until it has expired', async (_, codeStep, other) => {
  (await signUp(ana, codeStep))();
  (await signUp(luis, codeStep))();
  jest.advanceTimersByTime(9 * minute);
  (await signUp(ana, codeStep))();
  expect(mailsTo()).toEqual([ana, luis]);

  jest.advanceTimersByTime(minute);
  (await signUp(ana, codeStep))();
  expect(mailsTo()).toEqual([ana, luis, ana]);
  // The other service doesn't take that code.
  await signUp(ana, other);
  expect(mailsTo()).toEqual([ana, luis, ana, ana]);
});

test('a code that may never have been mailed is followed by another when the customer wants it', async () => {
  mockMail.mockResolvedValue(null);
  const leave = await signUp(ana);
  expect(refuse).toHaveBeenCalledTimes(1);
  screen.getByText('Reenviar código');
  leave();

  await signUp(ana);
  expect(mailsTo()).toEqual([ana]);
  mockMail.mockResolvedValue({ useAuthVtexResendAccessRegister: {} });
  await act(async () => fireEvent.press(screen.getByText('Reenviar código')));
  expect(mailsTo()).toEqual([ana, ana]);
  screen.getByText(/^Enviamos un código/);
});

test('a late answer changes nothing for who is there by then', async () => {
  let answer = (_: null) => {};
  mockMail.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  (await signUp(ana))();
  stateMachines.send('authentication', 'EMAIL_GUEST', { email: luis });
  const before = stateMachines.getData('authentication');
  await act(async () => answer(null));
  expect(stateMachines.getData('authentication')).toEqual(before);
  expect(refuse).not.toHaveBeenCalled();
});

test('who has forgotten their password is told that they are blocked, whatever the service refuses', async () => {
  mockMail.mockResolvedValue({ useAuthVtexRecoveryPassword: { error: 'Otro' } });
  const step = <AuthTwoRecoveryPasswordEmail props={{ ...props, context: 'useAccounts' }} />;
  render(<GlobalStateContext value={machines}>{step}</GlobalStateContext>);
  fireEvent.changeText(screen.getByLabelText(props.label), ana);
  await act(async () => fireEvent.press(screen.getByText(props.buttonText)));
  expect(refuse).toHaveBeenCalledWith(blocked);
});
