import { askForCode } from './askForCode';

test('nobody looks at a spinner for long when the request for a code hangs', async () => {
  jest.useFakeTimers();
  const asking = askForCode({ hook: 'useCode' }, 'ana@example.co', {
    useCode: () => new Promise(() => {}),
  });
  await jest.advanceTimersByTimeAsync(15_000);
  expect(await asking).toBe('Ocurrió un error. Por favor, intenta de nuevo.');
  jest.useRealTimers();
});

const blocked = 'Por motivos de seguridad hemos\n bloqueado temporalmente su cuenta.';
const isLate = 'El código se venció, por favor reenvía otro.';
const unclear = 'Ocurrió un error. Por favor, intenta de nuevo.';
const sent = { message: 'OTP enviado exitosamente.' };

test.each([
  ['useAuthVtexSendCodeOtp', sent, undefined],
  ['useAuthVtexSendCodeOtp', { message: 'No se pudo enviar el OTP.' }, blocked],
  ['useAuthVtexRecoveryPassword', {}, blocked],
  ['useAuthVtexReSendCodeOtp', {}, undefined],
  ['useAuthVtexReSendCodeOtp', { code: 'ProxyTimeout', message: 'Gateway' }, isLate],
  ['useAuthVtexReSendCodeOtp', { code: 'ProxyTimeout', refused: true, unavailable: true }, isLate],
  ['useAuthVtexReSendCodeOtp', { code: 'Other' }, unclear],
])('%s that answers %j has the customer told %j', async (hook, answer, said) => {
  const hooks = { [hook]: async () => ({ [hook]: answer }) };
  const request = { hook, refusals: { ProxyTimeout: isLate } };
  expect(await askForCode(request, 'ana@example.co', hooks)).toBe(said);
});
