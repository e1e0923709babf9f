/*
 * Runs the sign-in, sign-up and sign-out hooks against a service in memory. Each case stores or
 * removes the token, mounts the four hooks together, clears the record of the first load and only
 * then acts. It compares the message that the caller gets, the fields that were asked for in their
 * order, and the customer whom the hooks show, once from the cache and once after a fresh read.
 */
import { act } from '@testing-library/react-native';

import { openShop } from '../testing/openShop';
import { setCustomerToken } from './customerToken';
import useCustomer from './useCustomer';
import useLogin from './useLogin';
import useLogout from './useLogout';
import useSignup from './useSignup';

const ana = { firstName: 'Ana', lastName: 'Ruiz', email: 'ana@example.co', password: 'Mango-42' };
const luis = { ...ana, firstName: 'Luis', email: 'luis@example.co' };

/** A service that knows Ana, and whoever signs up. */
function openAccounts() {
  // Made anew for each case, so that a Luis who signs up in one is unknown in the next.
  const customers = [ana];
  const taken = { code: 'TAKEN', message: 'Email has already been taken' };
  const unknown = { code: 'UNIDENTIFIED_CUSTOMER', message: 'Unidentified customer' };
  const record = ({ email, firstName, lastName }: typeof ana) => ({
    id: email,
    email,
    firstName,
    lastName,
    displayName: firstName,
    tags: [],
    acceptsMarketing: false,
    createdAt: '2026-03-01',
  });
  return openShop({
    customer: ({ customerAccessToken }: { customerAccessToken: string }) =>
      record(customers.find(({ email }) => customerAccessToken === `token of ${email}`)!),
    customerCreate: ({ input }: { input: typeof ana }) => {
      const isTaken = customers.some(({ email }) => email === input.email);
      if (isTaken) return { customerUserErrors: [taken] };
      // The sign-in that follows a sign-up looks for the address and password in this same list.
      customers.push(input);
      return { customer: record(input), customerUserErrors: [] };
    },
    customerAccessTokenCreate: ({ input }: { input: typeof ana }) => {
      // Both must match within one record, so Ana's address with `mango` in place of `Mango-42` is
      // unknown.
      const isKnown = customers.some(
        ({ email, password }) => email === input.email && password === input.password,
      );
      if (!isKnown) return { customerUserErrors: [unknown] };
      const accessToken = `token of ${input.email}`;
      return {
        customerAccessToken: { accessToken, expiresAt: '2026-04-01' },
        customerUserErrors: [],
      };
    },
    customerAccessTokenDelete: ({ customerAccessToken }: { customerAccessToken: string }) => ({
      deletedAccessToken: customerAccessToken,
      userErrors: [],
    }),
  });
}

const useHooks = () => ({
  customer: useCustomer(),
  login: useLogin(),
  logout: useLogout(),
  signup: useSignup(),
});
type Hooks = ReturnType<typeof useHooks>;

interface Case {
  /** Ana has signed in before. */
  signedIn?: boolean;
  /**
   * The field whose answer gets lost. The service has already carried it out and noted it in
   * `asked` by then, so it still counts among `asks`.
   */
  loses?: string;
  does: (hooks: Hooks) => Promise<void>;
  /** Who is signed in afterwards. */
  then: string | undefined;
  /**
   * The message that the call must reject with. Left out, the call must succeed.
   */
  refusal?: string;
  /**
   * The fields asked for by the action itself, in order, without those of the first load.
   */
  asks: string[];
}
const create = 'customerAccessTokenCreate';

test.each<[string, Case]>([
  ['a sign-in', { does: ({ login }) => login(ana), then: 'Ana', asks: [create, 'customer'] }],
  [
    'a wrong password',
    {
      // The service says `Unidentified customer`, while the customer must read the text below: the
      // refusal is reworded on its way.
      does: ({ login }) => login({ ...ana, password: 'mango' }),
      then: undefined,
      refusal: 'Cannot find an account that matches the provided credentials',
      asks: [create],
    },
  ],
  [
    'no password',
    {
      // The empty password is refused before any request, hence the empty `asks`.
      does: ({ login }) => login({ ...ana, password: '' }),
      then: undefined,
      refusal: 'An email and password are required to login',
      asks: [],
    },
  ],
  [
    'a sign-in without an answer',
    {
      loses: create,
      does: ({ login }) => login(ana),
      then: undefined,
      refusal: 'Network request failed',
      asks: [create],
    },
  ],
  [
    'a sign-up',
    {
      does: ({ signup }) => signup(luis),
      then: 'Luis',
      asks: ['customerCreate', create, 'customer'],
    },
  ],
  [
    'a sign-up with a known address',
    {
      does: ({ signup }) => signup(ana),
      then: undefined,
      refusal: 'Email has already been taken',
      asks: ['customerCreate'],
    },
  ],
  [
    'a sign-up without a name',
    {
      does: ({ signup }) => signup({ ...luis, firstName: '' }),
      then: undefined,
      refusal: 'A first name, last name, email and password are required to signup',
      asks: [],
    },
  ],
  [
    'a sign-up that the sign-in doesn’t follow',
    {
      loses: create,
      // No refusal is expected: the account exists, and `handleAutomaticLogin` swallows the lost
      // answer. `customer` isn't asked for either, because without a token the read ends before
      // its request.
      does: ({ signup }) => signup(luis),
      then: undefined,
      asks: ['customerCreate', create],
    },
  ],
  [
    'a sign-out',
    {
      signedIn: true,
      // The customer isn't read again: the hook writes null to the cache and turns the refresh
      // off.
      does: ({ logout }) => logout(),
      then: undefined,
      asks: ['customerAccessTokenDelete'],
    },
  ],
  [
    'a sign-out without an answer',
    {
      signedIn: true,
      loses: 'customerAccessTokenDelete',
      // The stored token is removed only after the service has answered, so here it remains and
      // Ana stays signed in.
      does: ({ logout }) => logout(),
      then: 'Ana',
      refusal: 'Network request failed',
      asks: ['customerAccessTokenDelete'],
    },
  ],
])('%s', async (_, { signedIn, loses, does, then, refusal, asks }) => {
  // Has to come before the hooks are mounted, since their first read looks for the token.
  await setCustomerToken(signedIn ? `token of ${ana.email}` : undefined);
  const shop = openAccounts();
  const hooks = await shop.use(useHooks);
  // All four hooks read the customer, yet one request serves them together. Signed out, there is
  // none.
  expect(shop.asked).toEqual(signedIn ? ['customer'] : []);
  // Emptied in place, because the shop's fetcher goes on pushing to this very array.
  shop.asked.length = 0;
  shop.loses = loses;

  let message: string | undefined;
  // `message` stays undefined where the call succeeds, which matches a case without `refusal`.
  await act(() => does(hooks.current).catch((error) => (message = error.message)));
  expect(message).toBe(refusal);
  expect(shop.asked).toEqual(asks);
  expect(hooks.current.customer.data?.firstName).toBe(then);
  // Whoever comes next finds the same.
  await act(() => hooks.current.customer.mutate());
  expect(hooks.current.customer.data?.firstName).toBe(then);
});
