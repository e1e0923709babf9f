/*
 * Joins the blocks of the app's screens into one record, keyed by `store.` and the name of the
 * screen. The names come from the tree of routes, which is imported as a type alone, so this
 * module loads no route code when it runs. The two types below turn that tree into a union of
 * keys, and `satisfies` holds the record against it: a screen that has a route but no block stops
 * the build.
 */
import type { routes } from '../routes';
import { infoLegal, myData, myProfile, paymentMethods } from './account';
import { address } from './address';
import {
  chainRecoveryCode,
  chainRecoveryEmail,
  chainSignInByCode,
  chainSignInByPassword,
  chainSignInCode,
  chainSignUpCode,
  chainSignUpData,
  chainSignUpEmail,
} from './auth/chainSignIn';
import {
  platformRecovery,
  platformRecoveryCode,
  platformRecoveryPassword,
  platformSignInByCode,
  platformSignInByPassword,
  platformSignInCode,
  platformSignUpCode,
  platformSignUpData,
  platformSignUpEmail,
  platformSignUpPassword,
} from './auth/platformSignIn';
import {
  providerSignInByCode,
  providerSignInCode,
  providerSignUpCode,
  providerSignUpData,
  providerSignUpEmail,
} from './auth/providerSignIn';
import { cart } from './cart';
import { categories } from './categories';
import { checkout, orderPlaced } from './checkout';
import { home } from './home';
import { homeVrumo } from './homeVrumo';
import { listDetail, lists } from './lists';
import { loyalty } from './loyalty';
import { orders } from './orders';
import { product } from './product';
import { plpSearch, plpSearchVrumo } from './productLists';
import { splash, walkthrough } from './start';
import type { ContentBlock } from './types';
import { webPages } from './webPages';

/** The names of the screens in a tree of navigators. */
type ScreenOf<Screens> = {
  /**
   * A navigator is replaced by the names inside it, at whatever depth, and its own name is
   * dropped. For `{ tabs: { screens: { home: X } }, cart: Y }` the result is `'home' | 'cart'`;
   * the index at the end turns the mapped object into that union.
   */
  [Name in keyof Screens]: Screens[Name] extends { screens: infer Inner } ? ScreenOf<Inner> : Name;
}[keyof Screens];

/**
 * `keyof` may also yield numbers and symbols, and `& string` leaves those out. A screen `home`
 * becomes the key `store.home`.
 */
type BlockKey = `store.${ScreenOf<(typeof routes)['screens']> & string}`;

/**
 * The groups are spread first, so an entry written below them would replace one of theirs with the
 * same key. Two auth blocks stand under two keys each: `chainSignUpEmail` for the first and fourth
 * steps of signing up, and `chainRecoveryEmail` for asking for a new password and setting it. A
 * change to either block reaches both of its screens.
 */
const blocks = {
  ...webPages,
  ...orders,
  ...loyalty,
  'store.splash': splash,
  'store.walkthrough': walkthrough,
  'store.login-vtex-auth': chainSignInByPassword,
  'store.signin-vtex-auth-with-otp': chainSignInByCode,
  'store.signin-vtex-auth-otp-code-validate': chainSignInCode,
  'store.signin.with-otp-auth-cero': providerSignInByCode,
  'store.signin.auth-cero-otp-code-validate': providerSignInCode,
  'store.signup-auth-cero-first-step': providerSignUpEmail,
  'store.signup-auth-cero-second-step': providerSignUpData,
  'store.signup-auth-cero-third-step': providerSignUpCode,
  'store.signup-vtex-auth-step-first': chainSignUpEmail,
  'store.signup-vtex-auth-step-second': chainSignUpData,
  'store.signup-vtex-auth-third-step': chainSignUpCode,
  'store.signup-vtex-auth-fourth-step': chainSignUpEmail,
  'store.recover-vtex-auth-password': chainRecoveryEmail,
  'store.recover-vtex-auth-password-validate-otp': chainRecoveryCode,
  'store.recover-vtex-auth-password-redefine': chainRecoveryEmail,
  'store.login': platformSignInByPassword,
  'store.signin.with-otp': platformSignInByCode,
  'store.signin.otp-code-validate': platformSignInCode,
  'store.recover.password': platformRecovery,
  'store.recover.password-validate-otp': platformRecoveryCode,
  'store.recover.password-redefine': platformRecoveryPassword,
  'store.signup-first-step': platformSignUpEmail,
  'store.signup-second-step': platformSignUpData,
  'store.signup-third-step': platformSignUpCode,
  'store.signup-fourth-step': platformSignUpPassword,
  'store.home': home,
  'store.home_vrumo': homeVrumo,
  'store.categories': categories,
  'store.plp-search': plpSearch,
  'store.plp-search-vrumo': plpSearchVrumo,
  'store.product': product,
  'store.address': address,
  'store.lists': lists,
  'store.list-detail': listDetail,
  'store.cart.customer': cart,
  'store.checkout': checkout,
  'store.order-placed': orderPlaced,
  'store.my-account.customer': myData,
  'store.my-profile.customer': myProfile,
  'store.info_legal': infoLegal,
  'store.payment_methods': paymentMethods,
} satisfies Record<BlockKey, ContentBlock>;

export default blocks;
