/*
 * Puts together the home of the express store from the same builders as the main one. The body
 * holds what scrolls: a banner, the slider, the order status, then a supermarket part and a
 * pharmacy part, each with a title and a carousel, and more shelves. Around it stand the session
 * check, the most wanted searches, the order notices, the header and the pop-up. The pop-up has a
 * name of its own, which tells this home from the other.
 */
import { testPicture } from '../pictures';
import {
  grid,
  notifyOnMessage,
  orderNotices,
  storeHeader,
  supportOverlay,
  validateSession,
  whatsappChat,
} from './furniture';
import { expressHomeHooks } from './homeHooks';
import {
  categoryCarousel,
  promotion,
  scrollingBody,
  sectionTitle,
  shelf,
  slider,
  strip,
} from './homeParts';
import { mainItems } from './sliderItems';
import type { ContentBlock, ContentNode } from './types';

/**
 * A heading above a carousel, in the container that the main home uses for its section titles.
 * Each heading made here carries the name 'CategorySliderTittle', so that name alone doesn't tell
 * the supermarket heading from the pharmacy one.
 */
const title = (title: string, description: string) =>
  grid(
    [sectionTitle('CategorySliderTittle', { title, description })],
    'home-slider-main-container-secondary',
  );

/**
 * The common part of three shelves, which add their own analytics names. What a shelf writes after
 * the spread wins, as when CollectionThree_vrumo replaces textLink. The link spells out
 * department, category and subCategory in that order, 'supermercado/licores/cervezas', so a change
 * to one of these fields must be made in the link too.
 */
const beers = {
  text: 'Cervezas',
  description: 'Cervezas',
  textLink: 'Ver todas',
  redirecTo: 'plp-search/supermercado/licores/cervezas',
  type: 'subCategory',
  value: 'cervezas',
  department: 'supermercado',
  collection: '',
  category: 'licores',
  subCategory: 'cervezas',
};

/**
 * The order here is the order on the screen. Shelves of a collection give its number twice, in the
 * link and in value, as with '?collection=10591' and '10591', and both must change together. Both
 * carousels count their banners from 1: the eight supermarket categories are reported as 1, 2, 3
 * and then five times as 4, the five pharmacy ones as 1, 2, 3, 4, 4. 'CollectionThree_vrumo' and
 * 'CollectionThree Vrumo' are two different shelves, so the names must be copied exactly.
 */
const body: ContentNode[] = [
  strip('BannerBrenzoVrumo', {
    name: '¡Super ofertas!',
    redirectionUrl: 'plp-search/supermercado/despensa',
    imageUrl: testPicture('cinta-vrumo'),
    height: 69,
    analyticsTag: 'Brenzo Vrumo',
  }),
  grid(
    [slider('SliderOne Vrumo', mainItems, { widthContainer: 47, visibleDots: false })],
    'home-slider-main-container',
  ),
  {
    componentName: 'active-order-status-vrumo',
    name: 'activeOrderVrumo',
    props: { isActive: true },
  },
  { componentName: 'current-order-status', name: 'currentOrder', props: { isActive: true } },
  {
    componentName: 'title-vrumo',
    props: {
      isActive: true,
      title: 'Tienda Vrumo Norvanta',
      description: 'Todo lo que necesitas en tiempo récord',
    },
  },
  title('Supermercado', 'Tus productos a los mejores precios'),
  categoryCarousel(
    'category-slider-vrumo',
    [
      ['Despensa', 'plp-search/supermercado/despensa', 'despensa'],
      ['Frutas y verduras', 'plp-search/supermercado/frutas-y-verduras', 'frutas-y-verduras'],
      ['Congelados', 'plp-search/?collection=19280', 'congelados'],
      ['Mascotas', 'plp-search/supermercado/para-tu-mascota', 'para-tu-mascota'],
      ['Huevos, Lácteos y Derivados', 'plp-search/?collection=19279', 'huevos-y-derivados-lacteos'],
      ['Aseo Hogar', 'plp-search/supermercado/aseo-del-hogar', 'aseo-del-hogar'],
      [
        'Carne, Pollo y Pescado',
        'plp-search/supermercado/pollo-carne-y-pescado',
        'pollo-carne-y-pescado',
      ],
      [
        'Cuidado',
        'plp-search/supermercado/cuidado-personal-y-belleza',
        'cuidado-personal-y-belleza',
      ],
    ],
    { autoplay: false },
  ),
  grid([
    shelf('CollectionOne_vrumo', {
      text: 'Imperdibles',
      description: 'Description',
      textLink: 'Ver todas',
      redirecTo: 'plp-search/?collection=10591',
      type: 'collection',
      value: '10591',
      analyticsTag: 'VerMas_Vitrina_1',
    }),
    shelf('CollectionTwo_vrumo', {
      text: 'Lonchera ',
      description: 'Pasabocas',
      textLink: 'Ver todas',
      redirecTo: 'plp-search/?collection=29238',
      type: 'subCategory',
      value: '29238',
      department: 'supermercado',
      collection: '',
      category: 'pasabocas-y-helados',
      subCategory: 'pasabocas',
      analyticsTag: 'VerMas_Vitrina_2',
    }),
  ]),
  title('Droguería', 'Tus medicamentos en tiempo record'),
  categoryCarousel('category-slider-vrumo', [
    ['Dolor', 'plp-search/medicamentos/cuidado-de-la-salud/dolor', 'dolor'],
    ['Estómago', 'plp-search/medicamentos/cuidado-de-la-salud/salud-digestiva', 'salud-digestiva'],
    ['Formulados', 'plp-search/medicamentos/medicamentos-formulados', 'medicamentos-formulados'],
    ['Dermocosméticos', 'plp-search/medicamentos/dermocosmeticos', 'dermocosmeticos'],
    [
      'Suplementos',
      'plp-search/medicamentos/cuidado-de-la-salud/suplementos-nutricionales',
      'suplementos-nutricionales',
    ],
  ]),
  grid([
    shelf('CollectionThree_vrumo', {
      ...beers,
      textLink: '',
      analyticsTag: 'VerMas_Vitrina_3',
    }),
    shelf('CollectionFour_vrumo', { ...beers, analyticsTag: 'VerMas_Vitrina_4' }),
    shelf('CollectionFive_vrumo', { ...beers, analyticsTag: 'VerMas_Vitrina_5' }),
  ]),
  grid([
    shelf('CollectionThree Vrumo', {
      text: 'Precios rojos',
      description: 'No esperes más y ahorra hoy mismo',
      textLink: 'Ver todas',
      link: false,
      redirecTo: 'plp-search/?collection=24251',
      type: 'collection',
      value: '24251',
      analyticsTag: 'VerMas Vitrina 3',
    }),
  ]),
];

/** The home of the express store. */
export const homeVrumo: ContentBlock = {
  importContext: expressHomeHooks,
  children: [
    validateSession,
    {
      componentName: 'most-wanted-search-vrumo',
      props: { terms: ['Whisky', 'Cerveza', 'Pasabocas', 'Gaseosas', 'Suero', 'Hielo'] },
    },
    ...orderNotices,
    supportOverlay(),
    whatsappChat,
    storeHeader({ address: true }),
    scrollingBody(body),
    promotion('PopUpPromotionalVrumo'),
    notifyOnMessage,
  ],
};
