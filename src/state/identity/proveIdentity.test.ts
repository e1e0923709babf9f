import { tooLate } from '@/framework/requests/Reply';

import { requestCode } from './proveIdentity';

test('nobody waits long for a service that is silent', async () => {
  jest.useFakeTimers();
  const hooks = { useGetHaveData: () => new Promise<never>(() => {}) };
  const asking = requestCode({ documentType: 'CC', documentNumber: '1020456789' }, hooks);
  jest.advanceTimersByTime(15_000);
  expect(await asking).toEqual(tooLate);
});
