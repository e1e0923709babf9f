import type { BlockNode, Blocks, JsonRecord } from '@/framework/documents';

/**
 * The shipped screens as people write them who don't know this code: without its hooks and sheets, and only with the
 * names in the lists below. The app has to bring whatever else its components need.
 */
export function byOtherHands(blocks: Blocks): Blocks {
  const screens = {
    ...blocks,
    // Their sign-up asks only for an e-mail address and then for its code, which is our third step.
    'store.signup-vtex-auth-step-second': blocks['store.signup-vtex-auth-third-step'],
    'store.signup-auth-cero-second-step': blocks['store.signup-auth-cero-third-step'],
  };
  return Object.fromEntries(
    Object.entries(screens).map(([name, block]) => [
      name,
      { children: block!.children.flatMap(rewrite) },
    ]),
  );
}

function rewrite(node: BlockNode): BlockNode[] {
  const { componentName = '', props = {}, children, childrenNotVrumo, ...own } = node;
  if (componentName === 'sign-up-data') return rewrite({ ...node, ...plainForm(props) });
  if (!components.has(componentName)) return [];
  const known = knownFields(props);
  const rewritten: BlockNode = { componentName, ...knownFields(own) };
  if (Object.keys(known).length > 0) rewritten.props = known;
  if (children) rewritten.children = children.flatMap(rewrite);
  if (childrenNotVrumo) {
    rewritten.childrenNotVrumo = (childrenNotVrumo as BlockNode[]).flatMap(rewrite);
  }
  return [rewritten];
}

/** Other people use the general form `store-form` where the app's own screens have `sign-up-data`. */
function plainForm(props: JsonRecord): BlockNode {
  const names = ['firstName', 'lastName', 'typeDocument', 'document', 'homePhone', 'birthDate'];
  const to = Object.fromEntries(names.map((name) => [name, name]));
  return {
    componentName: 'store-form',
    props: { ...props, context: 'useUserDataSignUp', parseInput: { to } },
  };
}

function knownFields(record: JsonRecord): JsonRecord {
  const known = Object.entries(record).filter(([name]) => fields.has(name));
  return Object.fromEntries(
    known.map(([name, value]) => {
      const isHook = typeof value === 'string' && /^use[A-Z]/.test(value);
      return [name, isHook && !hooks.has(value) ? `${value}OfOthers` : value];
    }),
  );
}

const words = (text: string) => new Set(text.trim().split(/\s+/));

// Add a name to these lists only once people outside of this project use it in their documents.

const components = words(`
  active-order-status active-order-status-vrumo address-screen auth-cero-register-first-step
  auth-cero-send-code auth-two-recovery-password-email auth-two-recovery-password-otp
  auth-two-recovery-resend-otp auth-two-register-email auth-two-register-password-otp
  auth-two-register-resend-otp auth-two-resend-otp auth-two-send-code auth-two-store-form
  auth-two-validate-otp cart-list category-list chat-web-frame checkout close-modal-component
  cms-link current-order-status custom-list delayed-order-modal delete-account
  delivered-order-modal error-message form-email-validate form-otp-auth-cero
  form-otp-register-auth-cero grid grid-custom header header-custom if-vrumo info-legal
  just-for-us know-more-qp link list-detail logout modal modal-recommended-login
  most-wanted-search-vrumo my-allies my-data-form my-promotions my-raffles my-raffles-details
  my-raffles-winners notify-on-message nua-chat order-detail order-list order-placed order-status
  order-status-norvanta password-email-validate payment-methods pop-up product-detail product-list
  product-list-refactor product-recommender-for-you product-showcase profile-customer puntos-cirel
  qp-events redeem-webview resend-otp-code resent-otp-auth-cero rich-text slider slider-info
  splash-view store-form store-form.datepicker store-form.input store-form.picker
  store-form.submit stories title-vrumo userInformationModal validate-session walkthrough-view
  web-view web-view-faq whatsapp-chat winners-landing
`);
const fields = words(`
  active address analyticsTag autoComplete autoplay autoplayInterval backgroundColorHeader
  backText button buttonText cancelOrder category category_l1 collection config container context
  context_state contextCancel contextDetail contextSendOTP continue continueText continueUrl
  cooldownMinutes data defaultValue defaultValues department description descriptionBannerGuest
  descriptionBannerGuestBold descriptionToast emailIdentification emptyState enableClose
  firstToolTipText form guest guestText guestUrl headerText headerTitle height heightHeader
  heightImages href iconCart iconColor iconLeftLogicGoBack iconNameLeft imageBackground
  imageBackgroundToolTipNorvanta imageBackgroundToolTipVrumo imageSrcAvatar imageUrl indexImage
  isActive isActiveComponentCms isActiveHeaderSubTitleCms isActiveHeaderTitleCms
  isActiveShowAnalytics isActiveShowCaseCms isMostPopular isPassword isSlider justifyContentHeader
  keyboardType label labelPassword labelRepitPassword link linkText list menuItems message
  modalLastCravingProps mode multi name numColumns OnBoardingActive openEvent openWith options
  orderBy paginationOutside parseInput phone placeholder placeholderBox placeholderInBox
  placeholderPassword placeholderTextColor plp redirectionUrl redirecTo restrictedMessages route
  schemaValidation screen searchPlp secondToolTipText selector separator showAmbrelToast
  showBannerGuest showJustForUsMenu showMyAddresses showMyAllies showMyData showMyKCEvents
  showMyKCExclusivePromotions showMyKCPoints showMyKCRaffles showMyLists showMyOrders
  showMyPaymentMethods showNewTagMyAllies showNUAAvatar signup signupText signupUrl sliderData
  storylyId subCategory subtitle subTitle subTitleCopy terms text textLink title titleBannerGuest
  titleToast type typeOpen uri uriImage uriImageBannerGuest urlToast value variant variantUrl
  visibleDots widthContainer widthImages
`);
const hooks = words(`
  useEditUserProfileSignup useGetDocuments useLogout useOrderDetail useProduct useRedefinePassword
  useResendAccessKey useSignInWithEmailAndPasswordAuthentication useStartRecoverPasswordWithOTP
  useStartSigninWithOtp useStartValidateCodeOTP useUserDataSignUp useValidateCodeSigninWithOtp
  useValidateExistAccount useValidateOTP
`);
