import type { routes } from '../routes';
import { infoLegal, myData, myProfile, paymentMethods } from './account';
import { address } from './address';
import { signInByCode, signInByProvider, signInCode, signInProviderCode } from './auth/signIn';
import { recoveryCode, recoveryEmail } from './auth/recovery';
import { signInByPassword } from './auth/signInByPassword';
import {
  providerSignUpCode,
  providerSignUpData,
  providerSignUpEmail,
  signUpCode,
  signUpData,
  signUpEmail,
} from './auth/signUp';
import {
  classicRecovery,
  classicRecoveryCode,
  classicRecoveryPassword,
  classicSignIn,
  classicSignInByCode,
  classicSignInCode,
  classicSignUpCode,
  classicSignUpData,
  classicSignUpEmail,
  classicSignUpPassword,
} from './auth/platformSignIn';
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
  [Name in keyof Screens]: Screens[Name] extends { screens: infer Inner } ? ScreenOf<Inner> : Name;
}[keyof Screens];

type BlockKey = `store.${ScreenOf<(typeof routes)['screens']> & string}`;

const blocks = {
  ...webPages,
  ...orders,
  ...loyalty,
  'store.splash': splash,
  'store.walkthrough': walkthrough,
  'store.login-vtex-auth': signInByPassword,
  'store.signin-vtex-auth-with-otp': signInByCode,
  'store.signin-vtex-auth-otp-code-validate': signInCode,
  'store.signin.with-otp-auth-cero': signInByProvider,
  'store.signin.auth-cero-otp-code-validate': signInProviderCode,
  'store.signup-auth-cero-first-step': providerSignUpEmail,
  'store.signup-auth-cero-second-step': providerSignUpData,
  'store.signup-auth-cero-third-step': providerSignUpCode,
  'store.signup-vtex-auth-step-first': signUpEmail,
  'store.signup-vtex-auth-step-second': signUpData,
  'store.signup-vtex-auth-third-step': signUpCode,
  'store.signup-vtex-auth-fourth-step': signUpEmail,
  'store.recover-vtex-auth-password': recoveryEmail,
  'store.recover-vtex-auth-password-validate-otp': recoveryCode,
  'store.recover-vtex-auth-password-redefine': recoveryEmail,
  'store.login': classicSignIn,
  'store.signin.with-otp': classicSignInByCode,
  'store.signin.otp-code-validate': classicSignInCode,
  'store.recover.password': classicRecovery,
  'store.recover.password-validate-otp': classicRecoveryCode,
  'store.recover.password-redefine': classicRecoveryPassword,
  'store.signup-first-step': classicSignUpEmail,
  'store.signup-second-step': classicSignUpData,
  'store.signup-third-step': classicSignUpCode,
  'store.signup-fourth-step': classicSignUpPassword,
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
