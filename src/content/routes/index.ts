import { settings } from '@/device/settings';
import type { JsonRecord, RouteEntry, RouteTree } from '@/framework/documents';

import {
  checkoutHeader,
  codeHeader,
  coveringTabs,
  freshOnFocus,
  hiddenTab,
  listsTab,
  noHeader,
  signInHeader,
  stepHeaders,
  tabBar,
  tabItem,
} from './options';

const screen = (path: string, options?: JsonRecord): RouteEntry => ({
  type: 'Component',
  path,
  ...(options && { options }),
});

/** Screens without a header whose link paths are their names. */
const pages = <Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, screen(name, noHeader)])) as Record<
    Name,
    RouteEntry
  >;

const productList =
  'plp-search/:department?/:category?/:subCategory?/:brand?/:collection?' as const;
const expressProductList = `/vrumo/${productList}`;

const auth = {
  // By the platform's own identity service
  'signup-first-step': screen('signup/first-step', noHeader),
  'signup-second-step': screen('signup/second-step', noHeader),
  'signup-third-step': screen('signup/third-step', noHeader),
  'signup-fourth-step': screen('signup/fourth-step', noHeader),
  login: screen('signin/classic', signInHeader),
  'recover.password': screen('recover/password', stepHeaders[0]),
  'recover.password-validate-otp': screen('recover/password-validate-otp', stepHeaders[1]),
  'recover.password-redefine': screen('recover/password-redefine', stepHeaders[2]),
  'signin.with-otp': screen('signin/otp', codeHeader),
  'signin.otp-code-validate': screen('signin/otp/validate', codeHeader),

  // By the outside identity provider
  'signup-auth-cero-first-step': screen('signup/auth-cero-first-step', noHeader),
  'signup-auth-cero-second-step': screen('signup/auth-cero-second-step', noHeader),
  'signup-auth-cero-third-step': screen('signup/auth-cero-third-step', noHeader),
  'signin.with-otp-auth-cero': screen('signin/otp/auth-cero', codeHeader),
  'signin.auth-cero-otp-code-validate': screen('signin/auth-cero/otp/validate', codeHeader),

  // By the chain's own service, as the walkthrough offers it
  'signup-vtex-auth-step-first': screen('signup/vtex-auth/step-first', noHeader),
  'signup-vtex-auth-step-second': screen('signup/vtex-auth-step-second', noHeader),
  'signup-vtex-auth-third-step': screen('signup/vtex-auth-third-step', noHeader),
  'signup-vtex-auth-fourth-step': screen('signup/vtex-auth-fourth-step', noHeader),
  'login-vtex-auth': screen('signin/vtex-auth', signInHeader),
  'recover-vtex-auth-password': screen('recover/vtex-auth-password', stepHeaders[0]),
  'recover-vtex-auth-password-validate-otp': screen(
    'recover/vtex-auth-password-validate-otp',
    stepHeaders[1],
  ),
  'recover-vtex-auth-password-redefine': screen(
    'recover/vtex-auth-password-redefine',
    stepHeaders[2],
  ),
  'signin-vtex-auth-with-otp': screen('signin/vtex-auth/with-otp', codeHeader),
  'signin-vtex-auth-otp-code-validate': screen('signin/vtex-auth-otp-code-validate', codeHeader),
};

/** The tabs that both stores have beside their homes. */
const commonTabs = (ordersPath: string) => ({
  categories: screen('categories', tabItem('Categorías', 'CategoriesIcon')),
  lists: screen('lists', listsTab),
  'orders-TabBar': screen(ordersPath, {
    ...tabItem('Mis pedidos', 'OrdersIcon'),
    tabBarShowLabel: true,
    tabBarAllowFontScaling: true,
  }),
  'my-profile.customer': screen('my-profile', tabItem('Mi cuenta', 'AccountIcon')),
});

const main = {
  home: screen('home', tabItem('Tienda', 'HomeIcon')),
  ...commonTabs('orders'),
  'plp-search': screen(productList, { ...hiddenTab, ...noHeader }),
  'plp-search-vrumo': screen(expressProductList, hiddenTab),
};

const vrumo = {
  home_vrumo: screen('home_vrumo', tabItem('Tienda', 'HomeIcon')),
  ...commonTabs('my-orders'),
  'plp-search-vrumo': screen(expressProductList, hiddenTab),
};

const stack = <Screens extends Record<string, RouteEntry>>(path: string, screens: Screens) => ({
  type: 'Stack' as const,
  path,
  options: noHeader,
  screens,
});

/**
 * All screens of the app and the navigators that they lie in. Their order counts: of the tabs in their bar, and of
 * screens whose paths could match the same link.
 */
export const routes = {
  rootType: 'Stack',
  initialRouteName: 'splash',
  prefixes: [settings.NORVANTA_WEB_STORE, 'movil.norvanta.domicilios://'],
  screens: {
    splash: screen('splash', { ...noHeader, title: 'Splash' }),
    walkthrough: screen('walkthrough', { ...noHeader, title: 'Walkthrough' }),
    main: {
      type: 'Tab',
      path: 'home',
      options: { ...tabBar, gestureEnabled: false },
      ...freshOnFocus,
      screens: main,
    },
    vrumo: { type: 'Tab', path: 'vrumo', options: tabBar, ...freshOnFocus, screens: vrumo },
    auth: { ...stack('auth', auth), unMountIfIsAuthenticated: true },
    'my-account': stack('my-account', { 'my-account.customer': screen('customer') }),
    'my-orders': stack('orders', { orders: screen('/'), 'order-detail': screen('/:orderId') }),
    'plp-search': screen(productList, noHeader),
    'plp-search-vrumo': screen(expressProductList, coveringTabs),
    product: screen('product/:slug?/p/:sku?/:vrumo?', noHeader),
    geolocalization: stack('geo', { address: screen('address', noHeader) }),
    checkout: screen('checkout', checkoutHeader),
    cart: stack('cart', { 'cart.customer': screen('customer') }),
    'order-placed': screen('order-placed/:orderId', { ...noHeader, title: 'Order placed' }),
    ...pages(
      'tyc',
      'aviso_privacy',
      'nuestras_tiendas',
      'info_legal',
      'tyc_vrumo',
      'data_privacy',
      'derecho_retracto',
      'reglamento_tarjetaCirel',
      'politica_reversionPago',
      'info_tdt',
      'comunicacion_cliente',
      'facturacion_electronica',
      'linea_marcas',
      'comunicacion_proveedores',
      'terminos_marketplace',
      'frequently_asked_questions',
      'pqr',
      'tyc_generales',
      'tyc_nocivos',
      'tyc_promociones',
    ),
    'custom-list': stack('list', { lists: screen('/'), 'list-detail': screen('/:listId') }),
    ...pages('payment_methods', 'puntos_cirel'),
    'order-status': screen('order-status/:orderId', noHeader),
    ...pages(
      'know-more-qp',
      'winners-landing',
      'my-promotions',
      'qp_events',
      'just-for-us',
      'my-raffles',
      'my-raffles-details',
      'my-raffles-winners',
      'chat_web_frame',
      'my_allies',
      'redeem-webview',
    ),
  },
} satisfies RouteTree;
