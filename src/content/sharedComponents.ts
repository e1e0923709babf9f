import type { ComponentType } from 'react';
import { View } from 'react-native';

import type { BlockNode, ComponentRole, SharedComponents } from '@/framework/documents';
import { IfConditionalHandler } from '@/framework/hooks/steps/IfConditionalHandler';
import { NormalizeDate } from '@/framework/hooks/steps/NormalizeDate';
import { cookieHelper } from '@/framework/storage/cookieHelper';
import { storageHelper } from '@/framework/storage/storageHelper';
import { makeid } from '@/framework/utilities/makeid';
import { randomPassword } from '@/framework/utilities/randomPassword';
import { getSearchVariables } from '@/providers/storefront/catalog/getSearchVariables';
import { NormalizeAddress, normalizePickupPoints } from '@/state/address/normalizers';
import { NormalizeUserAddress } from '@/state/address/NormalizeUserAddress';
import { normalizeIdCart } from '@/state/cart/normalizeIdCart';
import { NormalizeCartProducts } from '@/state/cart/requests/NormalizeCartProducts';
import { ProductSearch } from '@/state/catalog/ProductSearch';
import { NormalizeCustomerUpdate } from '@/state/customer/NormalizeCustomerUpdate';
import { settleDeletion } from '@/state/customer/settleDeletion';
import { NormalizeOrderPlaced } from '@/state/orders/NormalizeOrderPlaced';
import normalizeOrderDetail from '@/state/orders/normalizeOrderDetail';
import NormalizeOrders from '@/state/orders/NormalizeOrders';
import { normalizeUser, saidOnly } from '@/state/session/normalizeUser';
import { NormalizeSignup } from '@/state/signIn/NormalizeSignup';
import {
  expectEntry,
  moveInAfterwards,
  noteAskingScreen,
  noteEntry,
} from '@/state/signIn/moveInAfterwards';
import { settlePassword } from '@/state/signIn/settlePassword';
import { cmsLink } from '@/store/components/common/Banners/cmsLink';
import { ImageComponent } from '@/store/components/common/Banners/ImageComponent';
import { InfoCard } from '@/store/components/common/Banners/InfoCard';
import { SliderInfo } from '@/store/components/common/Banners/SliderInfo';
import { WhatsappChat } from '@/store/components/common/Banners/WhatsappChat';
import { icons } from '@/store/components/common/Icons/icons';
import { StoreIcons } from '@/store/components/common/Icons/StoreIcons';
import { ResendOtpCode } from '@/store/components/common/InputVariants/ResendOtpCode';
import { CloseModalComponent } from '@/store/components/common/Layout/CloseModalComponent';
import { DividerLine } from '@/store/components/common/Layout/DividerLine';
import { GridComponent } from '@/store/components/common/Layout/GridComponent';
import { GridComponentCustom } from '@/store/components/common/Layout/GridComponentCustom';
import { Modal } from '@/store/components/common/Layout/Modal';
import { RichText } from '@/store/components/common/Layout/RichText';
import { TabPage } from '@/store/components/common/Layout/TabPage';
import { TabsController } from '@/store/components/common/Layout/TabsController';
import { FormDatePicker } from '@/store/components/common/StoreForm/fields/FormDatePicker';
import { FormInput } from '@/store/components/common/StoreForm/fields/FormInput';
import { FormPicker } from '@/store/components/common/StoreForm/fields/FormPicker';
import { FormSelect } from '@/store/components/common/StoreForm/fields/FormSelect';
import { Form } from '@/store/components/common/StoreForm/Form';
import { SubmitButton } from '@/store/components/common/StoreForm/SubmitButton';
import { WebViewComponent } from '@/store/components/common/WebView/WebViewComponent';
import { WebViewComponentFAQ } from '@/store/components/common/WebView/WebViewComponentFAQ';
import { DeleteAccount } from '@/store/components/Custom/Account/DeleteAccount';
import { CardInfoLegal } from '@/store/components/Custom/Account/CardInfoLegal';
import { ProfileCustomer } from '@/store/components/Custom/Account/ProfileCustomer';
import {
  ActiveOrderStatus,
  ActiveOrderStatusVrumo,
} from '@/store/components/Custom/ActiveOrders/ActiveOrders';
import { Address } from '@/store/components/Custom/Address/Address';
import { MyAllies } from '@/store/components/Custom/Allies/MyAllies';
import { redeemWebview } from '@/store/components/Custom/Allies/redeemWebview';
import { Arrivals } from '@/store/components/Custom/Arrivals/Arrivals';
import { CartList } from '@/store/components/Custom/Cart/CartList';
import { CartSummaryNode } from '@/store/components/Custom/Cart/CartSummary';
import { RemoveButtonProducts } from '@/store/components/Custom/HeaderCustom/RemoveButtonProducts';
import { CategoryList } from '@/store/components/Custom/CategoryList/CategoryList';
import { CategoryListSlider } from '@/store/components/Custom/CategoryList/CategoryListSlider';
import NormalizeCategories from '@/store/components/Custom/CategoryList/NormalizeCategories';
import { Checkout } from '@/store/components/Custom/Checkout/Checkout';
import { PaymentMethods } from '@/store/components/Custom/Checkout/PaymentMethods';
import { CurrentOrderStatus } from '@/store/components/Custom/CurrentOrders/CurrentOrderStatus';
import { CustomList } from '@/store/components/Custom/CustomList/CustomList';
import { ListDetail } from '@/store/components/Custom/CustomList/ListDetail';
import { TabBarMyListsCustom } from '@/store/components/Custom/CustomList/TabBarMyListsCustom';
import { IfVrumo } from '@/store/components/Custom/ExpressStore/IfVrumo';
import { MostWantedSearchVrumo } from '@/store/components/Custom/ExpressStore/MostWantedSearchVrumo';
import { StoreLink } from '@/store/components/Custom/ExpressStore/StoreLink';
import { TitleVrumo } from '@/store/components/Custom/ExpressStore/TitleVrumo';
import { FormEmailValidate } from '@/store/components/Custom/SignIn/FormEmailValidate';
import { Header } from '@/store/components/Custom/Header/Header';
import { HeaderCustom } from '@/store/components/Custom/HeaderCustom/HeaderCustom';
import { TabBarCart } from '@/store/components/Custom/HeaderCustom/TabBarCart';
import { AddressActionSheet } from '@/store/components/Custom/IdentityVerification/ActionSheetUserValidation';
import { MyDataForm } from '@/store/components/Custom/MyData/MyDataForm';
import { WelcomeModal } from '@/store/components/Custom/MyData/WelcomeModal';
import { NUA_Chat } from '@/store/components/Custom/NuaChat/NUA_Chat';
import { OrderList } from '@/store/components/Custom/OrderList/OrderList';
import { DelayedOrderModal } from '@/store/components/Custom/OrderNotices/DelayedOrderModal';
import { DelayedOrderModalNRV } from '@/store/components/Custom/OrderNotices/DelayedOrderModalNRV';
import { DeliveredOrderModal } from '@/store/components/Custom/OrderNotices/DeliveredOrderModal';
import { DeliveredOrderModalNRV } from '@/store/components/Custom/OrderNotices/DeliveredOrderModalNRV';
import { ChatWebFrame } from '@/store/components/Custom/OrderChat/ChatWebFrame';
import { OrderDetail } from '@/store/components/Custom/OrderDetail/OrderDetail';
import { OrderPlaced } from '@/store/components/Custom/OrderPlaced/OrderPlaced';
import {
  OrderStatus,
  OrderStatusNorvanta,
} from '@/store/components/Custom/OrderStatus/OrderStatus';
import { PuntosCirel } from '@/store/components/Custom/Points/PuntosCirel';
import { PopUp } from '@/store/components/Custom/PopUps/PopUp';
import { PopUpV2 } from '@/store/components/Custom/PopUps/PopUpV2';
import { PdpRestrictionBanner } from '@/store/components/Custom/ProductDetail/PdpRestrictionBanner';
import { ProductDetailContainer } from '@/store/components/Custom/ProductDetail/ProductDetailContainer';
import { AgeRestrictionBanner } from '@/store/components/Custom/ProductList/AgeRestrictionBanner';
import { ProductList } from '@/store/components/Custom/ProductList/ProductList';
import { ProductListRefactor } from '@/store/components/Custom/ProductList/ProductListRefactor';
import { ProductPersonalizeRecommender } from '@/store/components/Custom/ProductShowcase/ProductPersonalizeRecommender';
import { ProductShowcase } from '@/store/components/Custom/ProductShowcase/ProductShowcase';
import { KnowMoreQp } from '@/store/components/Custom/Programme/KnowMoreQp';
import { MyEventsQP } from '@/store/components/Custom/Programme/MyEventsQP';
import { PromotionsList } from '@/store/components/Custom/Promotions/PromotionsList';
import { PromotionsListUs } from '@/store/components/Custom/Promotions/PromotionsListUs';
import { NotifyOnMessage } from '@/store/components/Custom/PushMessages/NotifyOnMessage';
import { AcquireTicketsButton } from '@/store/components/Custom/Raffles/AcquireTicketsButton';
import { MyRafflesDetails } from '@/store/components/Custom/Raffles/MyRafflesDetails';
import { RaffleOptions } from '@/store/components/Custom/Raffles/RaffleOptions';
import { RaffleScreen } from '@/store/components/Custom/Raffles/RaffleScreen';
import { WinnerLanding as RaffleWinnerLanding } from '@/store/components/Custom/Raffles/WinnerLanding';
import { SearchInputComponent } from '@/store/components/Custom/SearchInput/SearchInputComponent';
import { Logout } from '@/store/components/Custom/Session/Logout';
import { ValidateSession } from '@/store/components/Custom/Session/ValidateSession';
import { AuthTwoStoreForm } from '@/store/components/Custom/SignIn/AuthTwoStoreForm';
import {
  AuthTwoRecoveryPasswordEmail,
  AuthTwoRecoveryPasswordOtp,
  AuthTwoRecoveryResendOtp,
  AuthTwoRegisterData,
  AuthTwoRegisterEmail,
  AuthTwoRegisterPasswordOtp,
  AuthTwoRegisterResendOtp,
  AuthTwoResendOtp,
  AuthTwoSendCode,
  AuthTwoValidateOtp,
} from '@/store/components/Custom/SignIn/chainSteps';
import {
  ErrorMessageAuthOtp,
  ErrorMessageOtp,
} from '@/store/components/Custom/SignIn/ErrorMessage';
import {
  AuthCeroSendCode,
  CustomFormOtpAuthCero,
  CustomFormOtpRegisterAuthCero,
  RegisterDataAuthCero,
  RegisterStepFirstAuth,
  ResentOtpAuthCero,
} from '@/store/components/Custom/SignIn/providerSteps';
import {
  GivenAddress,
  recoverPasswordEmailValidate,
  SignUpData,
} from '@/store/components/Custom/SignIn/platformSteps';
import { RecommendationModal } from '@/store/components/Custom/SignInInvitation/RecommendationModal';
import { Slider } from '@/store/components/Custom/Slider/Slider';
import { splash } from '@/store/components/Custom/Start/splash';
import { WalkthroughView } from '@/store/components/Custom/Start/WalkthroughView';
import { StorylyView } from '@/store/components/Custom/Stories/StorylyView';
import { UserInformationModal } from '@/store/components/Custom/SupportOverlay/UserInformationModal';
import { WinnerLanding } from '@/store/components/Custom/Winners/WinnerLanding';

/** What a component gets from a block: the whole node, with the component's own values under `props`. */
interface DrawnNode extends BlockNode {
  props: any;
  [key: string]: any;
}

const drawnFromNodes = {
  'splash-view': splash,
  'walkthrough-view': WalkthroughView,
  header: Header,
  'header-custom': HeaderCustom,
  'tab-bar-cart': TabBarCart,
  slider: Slider,
  stories: StorylyView,
  'custom-list': CustomList,
  'list-detail': ListDetail,
  'notify-on-message': NotifyOnMessage,
  userInformationModal: UserInformationModal,
  'modal-recommended-login': RecommendationModal,
  'pop-up': PopUp,
  'pop-up-v2': PopUpV2,
  'validate-session': ValidateSession,
  logout: Logout,
  'delete-account': DeleteAccount,
  'profile-customer': ProfileCustomer,
  'info-legal': CardInfoLegal,
  grid: GridComponent,
  'grid-custom': GridComponentCustom,
  'tabs-controller': TabsController,
  'tabs-page': TabPage,
  'divider-line': DividerLine,
  'close-modal-component': CloseModalComponent,
  modal: Modal,
  'rich-text': RichText,
  'store-icons': StoreIcons,
  image: ImageComponent,
  'slider-info': SliderInfo,
  'cms-link': cmsLink,
  infoCard: InfoCard,
  'whatsapp-chat': WhatsappChat,
  'nua-chat': NUA_Chat,
  'web-view': WebViewComponent,
  'web-view-faq': WebViewComponentFAQ,
  'if-vrumo': IfVrumo,
  'most-wanted-search-vrumo': MostWantedSearchVrumo,
  'title-vrumo': TitleVrumo,
  link: StoreLink,
  'category-list': CategoryList,
  'category-list-slider': CategoryListSlider,
  'product-showcase': ProductShowcase,
  'product-recommender-for-you': ProductPersonalizeRecommender,
  'product-list': ProductList,
  'cart-list': CartList,
  'order-placed': OrderPlaced,
  'order-list': OrderList,
  'order-status': OrderStatus,
  'order-status-norvanta': OrderStatusNorvanta,
  'order-detail': OrderDetail,
  'current-order-status': CurrentOrderStatus,
  'delayed-order-modal': DelayedOrderModal,
  'delivered-order-modal': DeliveredOrderModal,
  'active-order-status': ActiveOrderStatus,
  'active-order-status-vrumo': ActiveOrderStatusVrumo,
  'chat-web-frame': ChatWebFrame,
  'know-more-qp': KnowMoreQp,
  'winners-landing': WinnerLanding,
  'puntos-cirel': PuntosCirel,
  'qp-events': MyEventsQP,
  'my-allies': MyAllies,
  'redeem-webview': redeemWebview,
  'my-raffles': RaffleScreen,
  'my-raffles-details': MyRafflesDetails,
  'my-raffles-winners': RaffleWinnerLanding,
  'acquire-tickets-button': AcquireTicketsButton,
  'my-promotions': PromotionsList,
  'just-for-us': PromotionsListUs,
  checkout: Checkout,
  'payment-methods': PaymentMethods,
  'clear-cart': RemoveButtonProducts,
  'cart-summary': CartSummaryNode,
  'product-detail': ProductDetailContainer,
  'pdp-restriction-banner': PdpRestrictionBanner,
  'product-list-refactor': ProductListRefactor,
  'age-restriction-banner': AgeRestrictionBanner,
  'search-input': SearchInputComponent,
  'address-screen': Address,
  'form-email-validate': FormEmailValidate,
  'user-validation': AddressActionSheet,
  'auth-two-store-form': AuthTwoStoreForm,
  'auth-two-send-code': AuthTwoSendCode,
  'auth-two-validate-otp': AuthTwoValidateOtp,
  'auth-two-resend-otp': AuthTwoResendOtp,
  'auth-two-recovery-password-email': AuthTwoRecoveryPasswordEmail,
  'auth-two-recovery-password-otp': AuthTwoRecoveryPasswordOtp,
  'auth-two-recovery-resend-otp': AuthTwoRecoveryResendOtp,
  'auth-two-register-email': AuthTwoRegisterEmail,
  'auth-two-register-data': AuthTwoRegisterData,
  'auth-two-register-password-otp': AuthTwoRegisterPasswordOtp,
  'auth-two-register-resend-otp': AuthTwoRegisterResendOtp,
  'auth-cero-send-code': AuthCeroSendCode,
  'auth-cero-register-first-step': RegisterStepFirstAuth,
  'auth-cero-register-data': RegisterDataAuthCero,
  'form-otp-auth-cero': CustomFormOtpAuthCero,
  'form-otp-register-auth-cero': CustomFormOtpRegisterAuthCero,
  'resent-otp-auth-cero': ResentOtpAuthCero,
  'my-data-form': MyDataForm,
  'welcome-modal': WelcomeModal,
  'password-email-validate': recoverPasswordEmailValidate,
  'sign-up-data': SignUpData,
  'given-address': GivenAddress,
  'error-message': ErrorMessageOtp,
  'auth-cero-error-message': ErrorMessageAuthOtp,
  'store-form': Form,
  'store-form.submit': SubmitButton,
  'store-form.input': FormInput,
  'store-form.select': FormSelect,
  'store-form.picker': FormPicker,
  'store-form.datepicker': FormDatePicker,
  'resend-otp-code': ResendOtpCode,
} satisfies Record<string, ComponentType<DrawnNode>>;

/** All components by their names in documents. Those that are added here don't read a node's `props`. */
const ui = {
  ...drawnFromNodes,
  default: View,
  'custom-tab-my-lists': TabBarMyListsCustom,
  'raffle-options': RaffleOptions,
  // Documents of earlier versions name these two the other way round.
  'delayed-order-modal-nrv': DeliveredOrderModalNRV,
  'delivered-order-modal-nrv': DelayedOrderModalNRV,
};

export type ComponentName = keyof typeof ui;

/**
 * The components that aren't content. A screen of which nothing else can be drawn says that it can't be shown; if the
 * platform sends such a one, the shipped one stays.
 */
const roles: Partial<Record<ComponentName, ComponentRole>> = {
  default: 'holder',
  grid: 'holder',
  'grid-custom': 'holder',
  'tabs-controller': 'holder',
  'tabs-page': 'holder',
  'if-vrumo': 'holder',
  'store-form': 'holder',
  'auth-two-store-form': 'holder',
  'auth-two-register-data': 'holder',
  'auth-cero-register-data': 'holder',
  'sign-up-data': 'holder',

  'rich-text': { shows: 'text' },
  link: { shows: 'text' },
  image: { shows: 'uri' },
  'store-icons': { shows: 'name' },
  'slider-info': { shows: 'title' },
  'cms-link': { shows: 'imageUrl' },
  infoCard: { shows: 'image' },

  'title-vrumo': { says: ['isActive', 'title'] },
  modal: { says: ['text'] },

  header: 'furniture',
  'header-custom': 'furniture',
  'tab-bar-cart': 'furniture',
  'clear-cart': 'furniture',
  'category-list-slider': 'furniture',
  'divider-line': 'furniture',
  'whatsapp-chat': 'furniture',
  'nua-chat': 'furniture',
  'close-modal-component': 'furniture',
  'cart-summary': 'furniture',

  // Only some customers see these, and only at times.
  stories: 'furniture',
  'product-recommender-for-you': 'furniture',
  'pop-up': 'furniture',
  'pop-up-v2': 'furniture',
  'modal-recommended-login': 'furniture',
  'welcome-modal': 'furniture',
  userInformationModal: 'furniture',
  'user-validation': 'furniture',
  'delayed-order-modal': 'furniture',
  'delivered-order-modal': 'furniture',
  'delayed-order-modal-nrv': 'furniture',
  'delivered-order-modal-nrv': 'furniture',
  'active-order-status': 'furniture',
  'active-order-status-vrumo': 'furniture',
  'current-order-status': 'furniture',
  'pdp-restriction-banner': 'furniture',
  'age-restriction-banner': 'furniture',
  'error-message': 'furniture',
  'auth-cero-error-message': 'furniture',

  // Nobody ever sees these.
  'notify-on-message': 'furniture',
  'validate-session': 'furniture',
  'given-address': 'furniture',
  'most-wanted-search-vrumo': 'furniture',
};

/** The one table through which documents reach code: components, icons and helpers by name. */
export const sharedComponents = {
  ui,
  roles,
  onEveryScreen: Arrivals,
  icons,
  utils: {
    AsyncStorage: storageHelper,
    CookieManager: cookieHelper,
    Conditions: { If: IfConditionalHandler },
    Commons: { RandomPassword: randomPassword, MakeId: makeid },
    ProductSearch: { ...ProductSearch, NormalizeOrderPlaced, GetVariables: getSearchVariables },
    CartList: { NormalizeCartProducts },
    CategorySearch: { NormalizeCategories },
    Customer: { NormalizeCustomerUpdate },
    UserData: {
      NormalizeUser: normalizeUser,
      SaidOnly: saidOnly,
      SettleDeletion: settleDeletion,
    },
    Signup: { NormalizeSignup },
    OrderSearch: { NormalizeOrders, normalizeOrderDetail },
    Account: {
      NoteEntry: noteEntry,
      ExpectEntry: expectEntry,
      NoteAskingScreen: noteAskingScreen,
      MoveIn: moveInAfterwards,
      SettlePassword: settlePassword,
    },
    Date: { NormalizeDate },
    Geolocalization: {
      normalizeIdCart,
      NormalizeUserAddress,
      NormalizeAddress,
      normalizePickupPoints,
    },
  },
} satisfies SharedComponents;
