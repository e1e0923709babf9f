import type { RawHooks } from '@/framework/documents';

import type { openHooks } from '../openNames';
import {
  useAuthVtexSendCodeOtp,
  useAuthVtexReSendCodeOtp,
  useValidateOtpAuthTwo,
  useAuthVtexEmailAndPassword,
  useAuthVtexRecoveryPassword,
  useAuthVtexRecoveryResendOtp,
  useAuthVtexResendAccessRegister,
  useAuthVtexRecoveryPasswordValidateOtp,
  useAuthVtexRedefinePassword,
  useCustomerSignup,
} from './accountSignIn';
import {
  useCategoryOrSearchAuction,
  useSendAuctionEventsClicks,
  useSendAuctionEventsImpressions,
  useSendAuctionEventsPurchases,
} from './auctions';
import {
  useAddOffering,
  useCart,
  useCreateNewValidationAge,
  useCustomDataOrderForm,
  useObservationOrder,
  useOrderForm,
  useRemoveOffering,
  useSelectableGifts,
  useSelectedAddress,
  useSetOrderFormValidationAge,
  useUpdateItemToCart,
} from './cart';
import {
  useCategorySearch,
  useProduct,
  useProductPersonalizeById,
  useProductsByIdentifier,
  useProductsByIdentifierSC,
  useProductSuggestions,
  useSearch,
  useTopSearches,
} from './catalog';
import { useUpdateProfileCheckout, useUpdateProfileCheckoutUnauthorized } from './checkout';
import {
  useSendCodeSigninWithOtp,
  useStartSigninWithOtp,
  useValidateCodeSigninWithOtp,
} from './codeSignIn';
import {
  useCustomer,
  useGetAddress,
  useGetUserAddressApi,
  useValidateExistAccount,
} from './customer';
import {
  useAuthCeroResentSendCode,
  useAuthCeroSendCode,
  useValidateOtpAuthCero,
} from './identityProvider';
import { useCheckUserQP, useGetNorvantaEmployee, useIsPuntosCirel } from './members';
import { useOrderDetail, useOrderPlaced, useOrderSearch } from './orders';
import {
  useSignInWithEmailAndPassword,
  useSignInWithEmailAndPasswordAuthentication,
} from './passwordSignIn';
import {
  useRedefinePassword,
  useSendCodeOTP,
  useStartRecoverPasswordWithOTP,
  useStartValidateCodeOTP,
  useValidateCodeOTP,
} from './recovery';
import {
  useGetPersonalData,
  useSetPersonalData,
  useGetBillingAddress,
  useSetBillingAddress,
  useSetClientProfileData,
  useGetHaveData,
  useSendOtpVerify,
  useVerifyOtp,
} from './personalData';
import {
  useAlsoViewedRecommender,
  useAlsoViewedUpsell,
  useCrossellingProducts,
  useGetMostPopular,
  useGetUserID,
} from './recommendations';
import { useCreateSession, useDeleteAccount, useLogout, useValidateSession } from './session';
import {
  useEditUserProfileSignup,
  useResendAccessKey,
  useSendAccessKey,
  useTyC,
  useUserDataSignUp,
  useValidateOTP,
} from './signUp';
import { useGetDataToCart, useUserInformation } from './support';
import {
  useAppSettings,
  useExChangenTokenVtexAuthCero,
  useRefreshTokenAuthTwo,
  useRevalidateToken,
  useValidateCredentialVtex,
} from './tokens';

const hooks = [
  useUpdateItemToCart,
  useObservationOrder,
  useSelectableGifts,
  useAddOffering,
  useRemoveOffering,
  useSelectedAddress,
  useCustomDataOrderForm,
  useOrderForm,
  useSetOrderFormValidationAge,
  useCreateNewValidationAge,
  useCart,
  useUpdateProfileCheckout,
  useUpdateProfileCheckoutUnauthorized,
  useGetAddress,
  useGetUserAddressApi,
  useCategorySearch,
  useValidateSession,
  useCreateSession,
  useCustomer,
  useSignInWithEmailAndPasswordAuthentication,
  useSignInWithEmailAndPassword,
  useTopSearches,
  useValidateExistAccount,
  useUserDataSignUp,
  useSendAccessKey,
  useValidateOTP,
  useRedefinePassword,
  useEditUserProfileSignup,
  useResendAccessKey,
  useStartRecoverPasswordWithOTP,
  useSendCodeOTP,
  useStartValidateCodeOTP,
  useValidateCodeOTP,
  useOrderSearch,
  useOrderDetail,
  useOrderPlaced,
  useStartSigninWithOtp,
  useSendCodeSigninWithOtp,
  useValidateCodeSigninWithOtp,
  useLogout,
  useDeleteAccount,
  useGetDataToCart,
  useUserInformation,
  useTyC,
  useSearch,
  useProduct,
  useProductSuggestions,
  useProductsByIdentifier,
  useProductPersonalizeById,
  useProductsByIdentifierSC,
  useGetUserID,
  useGetMostPopular,
  useAlsoViewedRecommender,
  useAlsoViewedUpsell,
  useCrossellingProducts,
  useCategoryOrSearchAuction,
  useSendAuctionEventsImpressions,
  useSendAuctionEventsClicks,
  useSendAuctionEventsPurchases,
  useValidateCredentialVtex,
  useRefreshTokenAuthTwo,
  useExChangenTokenVtexAuthCero,
  useRevalidateToken,
  useAppSettings,
  useIsPuntosCirel,
  useCheckUserQP,
  useGetNorvantaEmployee,
  useAuthVtexSendCodeOtp,
  useAuthVtexReSendCodeOtp,
  useValidateOtpAuthTwo,
  useAuthVtexEmailAndPassword,
  useAuthVtexRecoveryPassword,
  useAuthVtexRecoveryResendOtp,
  useAuthVtexResendAccessRegister,
  useAuthVtexRecoveryPasswordValidateOtp,
  useAuthVtexRedefinePassword,
  useCustomerSignup,
  useGetPersonalData,
  useSetPersonalData,
  useGetBillingAddress,
  useSetBillingAddress,
  useSetClientProfileData,
  useGetHaveData,
  useSendOtpVerify,
  useVerifyOtp,
  useAuthCeroSendCode,
  useAuthCeroResentSendCode,
  useValidateOtpAuthCero,
];

/** A hook that screens may import. */
export type HookName = (typeof hooks)[number]['name'] | (typeof openHooks)[number];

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
  'useCustomer',
  'useLogout',
  // Emptying the cart
  'useObservationOrder',
  // The search bar
  'useTopSearches',
  'useProductSuggestions',
  'useSearch',
];

export const rawHooks = { hooks, everywhere } satisfies RawHooks;
