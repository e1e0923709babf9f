/*
 * Gathers the style sheets of the separate modules into one flat map, in which a sheet is found by
 * its name, such as `styles.modal-QR`. A new module needs both an import and a spread below; with
 * the import alone its sheets stay out of the map. Modules such as `installations` and
 * `lastCraving` are not spread here, because they hold loose entries for use inside other sheets
 * and not sheets with names.
 */
import type { SheetMap } from '@/framework/documents';

import { accountDeletion } from './accountDeletion';
import { account } from './account';
import { activeOrders } from './activeOrders';
import { addressBook } from './addressBook';
import { addressForm } from './addressForm';
import { ageValidation } from './ageValidation';
import { allies } from './allies';
import { cart } from './cart';
import { cartControls } from './cartControls';
import { cartSummary } from './cartSummary';
import { categories } from './categories';
import { categoryMenu } from './categoryMenu';
import { currentOrders } from './currentOrders';
import { customList } from './customList';
import { fields } from './fields';
import { forms } from './forms';
import { guestEmail } from './guestEmail';
import { headers } from './headers';
import { homeBlocks } from './homeBlocks';
import { homeCards } from './homeCards';
import { homeHeader } from './homeHeader';
import { knowMoreQp } from './knowMoreQp';
import { loyalty } from './loyalty';
import { memberCard } from './memberCard';
import { identity } from './identity';
import { notices } from './notices';
import { nuaChat } from './nuaChat';
import { orderDetail } from './orderDetail';
import { orderChat } from './orderChat';
import { orderList } from './orderList';
import { orderStatus } from './orderStatus';
import { orderNotices } from './orderNotices';
import { orderPlaced } from './orderPlaced';
import { orderProducts } from './orderProducts';
import { points } from './points';
import { popUps } from './popUps';
import { productCards } from './productCards';
import { productDetail } from './productDetail';
import { productLists } from './productLists';
import { productShowcase } from './productShowcase';
import { recommendations } from './recommendations';
import { searchBars } from './searchBars';
import { searchFields } from './searchFields';
import { signIn } from './signIn';
import { signInInvitation } from './signInInvitation';
import { sliders } from './sliders';
import { start } from './start';
import { storeSwitch } from './storeSwitch';
import { waiting } from './waiting';
import { walkthrough } from './walkthrough';
import { webView } from './webView';
import { winners } from './winners';

/**
 * The spread is shallow and the later module wins: if `homeCards` and `cart` both had a sheet of
 * the same name, the one from `cart` would replace the other whole, without merging their entries.
 * TypeScript doesn't report such a clash between two spreads, so sheet names must be kept unique
 * by hand. As long as they are, the order of the lines has no effect on the looks. `satisfies`
 * checks the map against `SheetMap` yet keeps its exact type, so the sheet names stay known to the
 * compiler, which a plain type annotation could widen.
 */
export const styles = {
  ...notices,
  ...fields,
  ...signIn,
  ...signInInvitation,
  ...identity,
  ...popUps,
  ...start,
  ...waiting,
  ...walkthrough,
  ...homeHeader,
  ...storeSwitch,
  ...headers,
  ...homeBlocks,
  ...sliders,
  ...homeCards,
  ...productShowcase,
  ...recommendations,
  ...productCards,
  ...productLists,
  ...cart,
  ...cartControls,
  ...cartSummary,
  ...categories,
  ...categoryMenu,
  ...currentOrders,
  ...customList,
  ...searchBars,
  ...searchFields,
  ...productDetail,
  ...forms,
  ...addressBook,
  ...addressForm,
  ...nuaChat,
  ...orderDetail,
  ...activeOrders,
  ...orderList,
  ...orderNotices,
  ...orderPlaced,
  ...ageValidation,
  ...guestEmail,
  ...orderProducts,
  ...orderChat,
  ...orderStatus,
  ...webView,
  ...winners,
  ...memberCard,
  ...loyalty,
  ...knowMoreQp,
  ...points,
  ...allies,
  ...accountDeletion,
  ...account,
} satisfies SheetMap;
