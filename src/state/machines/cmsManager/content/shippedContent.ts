import type { CmsManagerContext } from '../types';
import { pdpBenefits, plpBenefits } from './benefits';
import { cardLogos } from './cardLogos';
import { customFlags } from './customFlags';
import { megaMenu, megaMenuVrumo } from './megaMenus';
import { orderNotices } from './orderNotices';

/** What the app shows until a document of the platform brings another configuration. */
export const shippedContent: CmsManagerContext = {
  tCardPromotionFlags: cardLogos,
  customFlags,
  flagsFiltered: { 'top-left': [], 'bottom-rigth': [], 'bottom-left': [], 'top-rigth': [] },
  megaMenu,
  megaMenuVrumo,
  pdpBenefits,
  plpBenefits,
  configVrumo: { vrumoButtonText: 'En 15 min', availableVrumoCMS: true },
  configCMS: { showDetails: false },
  ordersStatuses: orderNotices,
  orderStateCopyNorvanta: orderNotices,
  topSortActive: { isActive: true },
  configMostPopular: {
    showMostPopularCategories: true,
    showDescription: false,
    text: 'Los más populares',
    description: 'Disfruta lo que mejor se adapta a ti',
  },
  blockedCategories: {
    isActive: true,
    categories: ['Medicamentos', 'Mundo del bebé', 'Supermercado'],
  },
  configPDP: { useNewPDP: true },
  configHeaderSubtotal: { showSubTotalVrumo: true, showSubTotalNorvanta: true },
  configUpselling: {
    showUpsellingShowCase: true,
    showTitle: true,
    showSubTitle: true,
    subTitleText: 'Disfruta lo que mejor se adapta a ti',
    analyticsTag: 'modelo1 pdp',
    isActiveShowAnalytics: true,
  },
  configCrosselling: {
    showCrossellingShowCase: true,
    showTitle: true,
    titleText: 'Complementa tu elección',
    showSubTitle: true,
    subTitleText: 'Agrega los siguientes productos a tu compra',
    analyticsTag: 'cross selling',
    isActiveShowAnalytics: true,
  },
  configBarcode: { showBarcode: true },
};
