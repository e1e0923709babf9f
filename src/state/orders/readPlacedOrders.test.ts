import { forgetCustomer } from '@/framework/storage/sessionCookies';

import { readPlacedOrders } from './readPlacedOrders';

test('the orders of who has signed out aren’t asked for again', async () => {
  jest.useFakeTimers();
  const useOrderPlaced = jest.fn(async () => {
    await forgetCustomer();
    return {};
  });
  const reading = readPlacedOrders({ useOrderPlaced }, '1500');
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await reading).toMatchObject({ came: 'nothing' });
  expect(useOrderPlaced).toHaveBeenCalledTimes(1);
});
