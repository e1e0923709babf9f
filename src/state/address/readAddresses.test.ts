/*
 * Checks which addresses `readAddresses` answers with when the profile, the cart and the sign-in
 * behave in different ways. The requests and the sign-in check are mocked, while the cart store is
 * real, so a test sets `orderFormId` there to let the cart be asked at all.
 */
import { answered, refusal, tooLate } from '@/framework/requests/Reply';

import { askAboutCart } from '../cart/askAboutCart';
import { useCartStore } from '../cart/useCartStore';
import { isSignedIn } from '../session/isSignedIn';
import { checkSignIn } from '../token/checkSignIn';
import { setCookie } from '../token/setCookie';
import { readProfile } from './profileAddresses';
import { readAddresses } from './readAddresses';

jest.mock('../cart/askAboutCart');
jest.mock('../session/isSignedIn');
jest.mock('../token/checkSignIn');
jest.mock('./profileAddresses');

test('shops and places that were only looked for are no addresses of the customer', async () => {
  const types = ['residential', 'pickup', 'search', undefined];
  jest.mocked(isSignedIn).mockReturnValue(true);
  jest
    .mocked(readProfile)
    .mockResolvedValue(answered(types.map((addressType) => ({ addressType }))));
  // The entry without a type stays, since a missing type counts as an empty one and not as a shop
  // or a search.
  expect(await readAddresses({})).toMatchObject({
    answer: { addresses: [{ addressType: 'residential' }, { addressType: undefined }] },
  });
});

test('a sign-in that has run out is renewed first: the cart has only some of the addresses', async () => {
  jest.mocked(isSignedIn).mockReturnValue(true);
  // Renewing is imitated by a new cookie. The first reading of the profile is refused and the next
  // one succeeds.
  jest.mocked(checkSignIn).mockImplementation(() => setCookie('VtexIdclientAutCookie', 'renewed'));
  const [ofCart, other] = [{ street: 'Calle 10 # 43-12' }, { street: 'Calle 50 # 70-20' }];
  jest
    .mocked(readProfile)
    .mockResolvedValueOnce(refusal('Only for customers'))
    .mockResolvedValue(answered([ofCart, other]));
  // The cart knows one address of two, so an answer with both can only come from the second
  // reading of the profile.
  jest
    .mocked(askAboutCart)
    .mockResolvedValue(answered({ shippingData: { availableAddresses: [ofCart] } }));
  useCartStore.setState({ orderFormId: 'cart' });
  expect(await readAddresses({})).toMatchObject({ answer: { addresses: [ofCart, other] } });
});

test('who has waited for a silent profile waits no second time for a silent cart', async () => {
  jest.useFakeTimers();
  const givenUp = () =>
    new Promise<typeof tooLate>((resolve) => setTimeout(() => resolve(tooLate), 15_000));
  jest.mocked(isSignedIn).mockReturnValue(true);
  jest.mocked(readProfile).mockImplementation(givenUp);
  jest.mocked(askAboutCart).mockImplementation(givenUp);
  // Without a cart id the cart would be skipped, and the test would pass without a second wait to
  // cut short.
  useCartStore.setState({ orderFormId: 'cart' });
  const told = jest.fn();
  readAddresses({}).then(told);
  // Profile and cart take 15 seconds each, so one after the other would need 30. An answer by 18
  // shows that one limit covers both.
  await jest.advanceTimersByTimeAsync(18_000);
  expect(told).toHaveBeenCalledWith(tooLate);
});
