import type { RawHooks } from '@/framework/documents';

import * as auctions from './auctions';
import * as cart from './cart';
import * as catalog from './catalog';
import * as chainSignIn from './chainSignIn';
import * as checkout from './checkout';
import * as courier from './courier';
import * as customer from './customer';
import * as documents from './documents';
import * as loyalty from './loyalty';
import * as members from './members';
import * as orders from './orders';
import * as personalData from './personalData';
import * as platformCodeSignIn from './platformCodeSignIn';
import * as platformPasswordSignIn from './platformPasswordSignIn';
import * as platformRecovery from './platformRecovery';
import * as platformSignUp from './platformSignUp';
import * as providerSignIn from './providerSignIn';
import * as recommendations from './recommendations';
import * as session from './session';
import * as support from './support';
import * as tokens from './tokens';

/** Whatever these files export is a hook. */
const hooks = Object.values({
  ...auctions,
  ...cart,
  ...catalog,
  ...chainSignIn,
  ...checkout,
  ...courier,
  ...customer,
  ...documents,
  ...loyalty,
  ...members,
  ...orders,
  ...personalData,
  ...platformCodeSignIn,
  ...platformPasswordSignIn,
  ...platformRecovery,
  ...platformSignUp,
  ...providerSignIn,
  ...recommendations,
  ...session,
  ...support,
  ...tokens,
});

/** A hook that screens may import. */
export type HookName = (typeof hooks)[number]['name'];

/** The parts that call these stand on many screens, and a newer block needn't know of them. */
const everywhere: HookName[] = [
  // Moving between the two stores
  'useAppSettings',
  'useSelectedAddress',
  'useCustomDataOrderForm',
  // Checking whether the customer is still signed in
  'useValidateCredentialVtex',
  'useRefreshTokenAuthTwo',
  'useExChangenTokenVtexAuthCero',
  'useLogout',
  // Knowing the customer, who may have said in a sign-up who they are
  'useCustomer',
  'useEditUserProfileSignup',
  // Emptying the cart
  'useObservationOrder',
  // The search bar
  'useTopSearches',
  'useProductSuggestions',
  'useSearch',
  // Saving a product into a list
  'useGetDocuments',
  'useCreateDocument',
];

export const rawHooks = { hooks, everywhere } satisfies RawHooks;
