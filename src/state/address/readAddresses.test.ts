import { answered, tooLate } from '@/framework/requests/Reply';

import { askAboutCart } from '../cart/askAboutCart';
import { useCartStore } from '../cart/useCartStore';
import { isSignedIn } from '../session/isSignedIn';
import { readProfile } from './profileAddresses';
import { readAddresses } from './readAddresses';

jest.mock('../cart/askAboutCart');
jest.mock('../session/isSignedIn');
jest.mock('./profileAddresses');

test('shops and places that were only looked for are no addresses of the customer', async () => {
  const types = ['residential', 'pickup', 'search', undefined];
  jest.mocked(isSignedIn).mockReturnValue(true);
  jest
    .mocked(readProfile)
    .mockResolvedValue(answered(types.map((addressType) => ({ addressType }))));
  expect(await readAddresses()).toMatchObject({
    answer: [{ addressType: 'residential' }, { addressType: undefined }],
  });
});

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
