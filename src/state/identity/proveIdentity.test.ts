import { tooLate } from '@/framework/requests/Reply';

import { requestCode } from './proveIdentity';

test('nobody waits long for a service that is silent', async () => {
  jest.useFakeTimers();
  const hooks = { useGetHaveData: () => new Promise<never>(() => {}) };
  const asking = requestCode({ documentType: 'CC', documentNumber: '1020456789' }, hooks);
  jest.advanceTimersByTime(15_000);
  expect(await asking).toEqual(tooLate);
});

test('a telephone can come as a number', async () => {
  const result = { phone: 3001112233, timeToResend: '60' };
  const hooks = {
    useGetHaveData: async () => ({ useGetHaveData: { status: 'success' } }),
    useSendOtpVerify: async () => ({ useSendOtpVerify: { result } }),
  };
  const sent = await requestCode({ documentType: 'CC', documentNumber: '1020456789' }, hooks);
  expect(sent).toEqual({ came: 'answer', answer: { phone: '3001112233', timeToResend: 60 } });
});
