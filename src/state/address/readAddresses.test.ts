import { tooLate } from '@/framework/requests/Reply';

import { askAboutCart } from '../cart/askAboutCart';
import { useCartStore } from '../cart/useCartStore';
import { isSignedIn } from '../session/isSignedIn';
import { readProfile } from './profileAddresses';
import { readAddresses } from './readAddresses';

jest.mock('../cart/askAboutCart');
jest.mock('../session/isSignedIn');
jest.mock('./profileAddresses');

test('who has waited for a silent profile waits no second time for a silent cart', async () => {
  jest.useFakeTimers();
  const givenUp = () =>
    new Promise<typeof tooLate>((resolve) => setTimeout(() => resolve(tooLate), 15_000));
  jest.mocked(isSignedIn).mockReturnValue(true);
  jest.mocked(readProfile).mockImplementation(givenUp);
  jest.mocked(askAboutCart).mockImplementation(givenUp);
  useCartStore.setState({ orderFormId: 'cart' });
  const told = jest.fn();
  readAddresses().then(told);
  await jest.advanceTimersByTimeAsync(18_000);
  expect(told).toHaveBeenCalledWith(tooLate);
});
