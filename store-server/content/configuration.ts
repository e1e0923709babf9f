/*
 * Assembles the app's settings as one object, mostly fixed values, around three inputs. The
 * catalog yields two menus from the same departments: one by all products, the other by the
 * express store's, so a category without express goods is missing only from the second. Every
 * picture name goes through pictureOf, here and inside buildMenu, so the caller alone decides what
 * a picture reference looks like. The express hours end up in the dates of a single benefit and
 * change nothing else.
 */
import type { Catalog } from '../catalog/types';
import { buildMenu } from './buildMenu';
import type { OpeningHours } from './expressRules';

/**
 * These become the keys of dateShow. Each day holds a list: with hours of 08:00 to 20:30 it has
 * that one entry, and with null it is empty, though the day itself is still there. All seven days
 * refer to the same hours object.
 */
const days = ['monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday', 'sunday'];

/**
 * What the chain's content team has set: the switches, texts and pictures of the app. It replaces the
 * app's own as a whole, so it names every section that the app reads.
 */
export const configuration = (
  { departments, products, expressProducts }: Catalog,
  pictureOf: (name: string) => string,
  expressHours: OpeningHours | null,
) => ({
  tCardPromotionFlags: {
    tabladepreciostcn: pictureOf('tarjeta-norvanta'),
    tabladeprecioscodensa: pictureOf('tarjeta-aliada'),
  },
  customFlags: [],
  flagsFiltered: { 'top-left': [], 'bottom-rigth': [], 'bottom-left': [], 'top-rigth': [] },
  megaMenu: buildMenu(departments, products, pictureOf),
  megaMenuVrumo: buildMenu(departments, expressProducts, pictureOf),
  pdpBenefits: [
    { img: pictureOf('beneficio-entrega'), text: 'Entrega en', textTitle: '15 minutos' },
    {
      img: pictureOf('beneficio-horario'),
      text: 'Servicio',
      textTitle: '24/7 horas',
      dateShow: Object.fromEntries(days.map((day) => [day, expressHours ? [expressHours] : []])),
    },
    { img: pictureOf('beneficio-pago'), text: 'Sólo pago', textTitle: 'en línea' },
  ],
  plpBenefits: [
    { name: 'Envio', image: pictureOf('anuncio-entrega'), href: '' },
    { name: 'Horas', image: pictureOf('anuncio-horario'), href: '' },
    { name: 'Pago', image: pictureOf('anuncio-pago'), href: '' },
  ],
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
  configExtendedWarranty: { isActive: true },
  bannerNoCQP: {
    showBanner: true,
    dropdownBanner: 'Únete gratis a Puntos Norvanta',
    imageBanner: pictureOf('fondo-puntos'),
    benefitsBanner: [
      'Acumula puntos con cada compra.',
      'Úsalos como parte de pago.',
      'Participa en eventos y sorteos.',
    ],
  },
});

/**
 * Stands under two keys of the configuration as one and the same object, so changing it through
 * either key would show under the other, and in every configuration built before or after. It may
 * be declared below the function that reads it because the function's body runs only when called;
 * a call before this module has finished loading would throw.
 */
const orderNotices = {
  showModalDelayed: true,
  imageModalDelayed: '',
  titleModalDelayed: 'Tu orden se ha retrasado',
  descriptionModalDelayed:
    'Esperamos entregar tu orden a la menor brevedad posible. Disculpa las molestias',
  showModalDelivered: true,
  imageModalDelivered: '',
  titleModalDelivered: '¡La orden fue entregada!',
  descriptionModalDelivered: 'Esperamos que estés disfrutando de tu pedido en estos momentos',
};
