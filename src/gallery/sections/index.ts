import type { Section } from '../Section';

import { addressBook } from './addressBook';
import { addressForm } from './addressForm';
import { bars } from './bars';
import { blocks } from './blocks';
import { cartControls } from './cartControls';
import { categories } from './categories';
import { conversation } from './conversation';
import { controls } from './controls';
import { checkoutQuestions } from './checkoutQuestions';
import { favourites } from './favourites';
import { fields } from './fields';
import { forms } from './forms';
import { html } from './html';
import { icons } from './icons';
import { identity } from './identity';
import { lists } from './lists';
import { loyalty } from './loyalty';
import { notes } from './notes';
import { opinions } from './opinions';
import { orders } from './orders';
import { productCards } from './productCards';
import { productChoice } from './productChoice';
import { productLists } from './productLists';
import { productPage } from './productPage';
import { productPictures } from './productPictures';
import { scanner } from './scanner';
import { search } from './search';
import { shelves } from './shelves';
import { signIn } from './signIn';
import { storeSwitch } from './storeSwitch';
import { suggestedProducts } from './suggestedProducts';
import { toasts } from './toasts';
import { webPages } from './webPages';

/** The pages of the gallery, by the last part of their address. */
export const sections: Record<string, Section> = {
  addressBook,
  addressForm,
  bars,
  blocks,
  cartControls,
  categories,
  checkoutQuestions,
  controls,
  conversation,
  favourites,
  fields,
  forms,
  html,
  icons,
  identity,
  lists,
  loyalty,
  notes,
  opinions,
  orders,
  productCards,
  productChoice,
  productLists,
  productPage,
  productPictures,
  scanner,
  search,
  shelves,
  signIn,
  storeSwitch,
  suggestedProducts,
  toasts,
  webPages,
};
