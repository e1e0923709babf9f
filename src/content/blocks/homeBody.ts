/*
 * Lists what scrolls on the home of the main store, from top to bottom in the order of the array.
 * Sliders, the order status and the stories come first, then the categories and the
 * recommendations, and after them department shelves alternate with banners and offers. The
 * builders from homeParts supply the common settings, and the entries here add texts, links and
 * the names for analytics. Moving an entry moves it on the screen but leaves its number in the
 * analytics names as it was, so 'VerMas Vitrina 3' stays with Juguetería wherever that shelf goes.
 */
import { assetPicture, testPicture } from '../pictures';
import { grid } from './furniture';
import { categoryCarousel, sectionTitle, shelf, slider, strip } from './homeParts';
import { brandItems, mainItems, offerItems, stripItems } from './sliderItems';
import type { ContentNode } from './types';

/**
 * What a department shelf must say for itself. All five are required, so a shelf that lacks its
 * link or its analytics name fails to compile instead of showing up incomplete.
 */
interface Department {
  /**
   * The heading of the shelf, shown to the customer, unlike value.
   */
  text: string;
  description: string;
  /**
   * Where 'Ver todas' leads. The path is written without a leading slash, as in
   * 'plp-search/jugueteria', and the key keeps this spelling because the shelves of the other home
   * use it too.
   */
  redirecTo: string;
  /**
   * Names the department for the shelf apart from its heading. It mostly repeats the text, but the
   * shelf 'Hogar' has 'hogar', so the one can't be derived from the other.
   */
  value: string;
  /**
   * Numbered by shelf, from 'VerMas Vitrina 1' for CollectionOne to 'VerMas Vitrina 5' for
   * CollectionFive. The sliders count on their own, with 'VerMas Slider 1' and 'VerMas Slider 2'.
   */
  analyticsTag: string;
}

/**
 * Wraps one shelf in a grid of its own and fixes the type and the text of the link, which
 * Department leaves out. When styles is missing, undefined is passed on and the default in shelf
 * takes over: CollectionOne gets 'default-slider-custom', while CollectionTwo brings
 * 'slider-custom-home'.
 */
const department = (name: string, props: Department, styles?: string) =>
  grid([shelf(name, { textLink: 'Ver todas', type: 'department', ...props }, styles)]);

/** What scrolls on the home of the main store. */
export const homeBody: ContentNode[] = [
  grid(
    [
      slider('SliderOne', stripItems, {
        style: 'home-slider-main-wincha',
        widthContainer: 47,
        visibleDots: false,
        height: 69,
      }),
    ],
    'home-slider-main-container',
  ),
  grid(
    [slider('SliderOne', mainItems, { widthContainer: 47, visibleDots: false })],
    'home-slider-main-container',
  ),
  { componentName: 'active-order-status', name: 'activeOrderNorvanta', props: { isActive: true } },
  grid(
    [
      {
        componentName: 'stories',
        name: 'stories',
        props: {
          isActive: true,
          title: 'Lo nuevo está en historias',
          subtitle: 'Descuentos increíbles que no podrás resistir',
          height: 200,
          // Holds the strip back: without the key the service's own stories would show.
          storylyId: null,
        },
      },
      sectionTitle('CategorySliderTittle', {
        title: 'Categorías destacadas',
        description: 'Obtén todo lo que necesitas aquí',
      }),
    ],
    'home-slider-main-container-secondary',
  ),
  categoryCarousel('category-slider', [
    ['Supermercado', 'plp-search/supermercado', 'supermercado'],
    ['Droguería', 'plp-search/medicamentos', 'medicamentos'],
    ['Licores', 'plp-search/supermercado/licores', 'licores'],
    ['Precios rojos', 'plp-search/?collection=13361', 'sello-precios-rojos'],
  ]),
  grid([
    shelf('CollectionMostPopular', {
      text: 'Los más populares',
      description: 'Disfruta lo que mejor se adapta a ti',
      isMostPopular: true,
      category_l1: 'Home-Principal',
      analyticsTag: 'Most Popular Product',
    }),
  ]),
  grid([
    {
      componentName: 'product-recommender-for-you',
      props: {
        style: 'product-recommender-for-you',
        department: 'Home-Principal',
        category: 'Not Available',
        subCategory: 'Not Available',
        subTitleCopy: 'Disfruta lo que mejor se adapta a ti',
        uriImage: assetPicture('fondo-recomendados'),
        analyticsTag: 'recommended for you',
        isActiveShowAnalytics: true,
        isActiveShowCaseCms: true,
        isActiveHeaderSubTitleCms: true,
      },
    },
  ]),
  department('CollectionOne', {
    text: 'Supermercado',
    description: 'Todo los que necesitas para tu día',
    redirecTo: 'plp-search/supermercado',
    value: 'Supermercado',
    analyticsTag: 'VerMas Vitrina 1',
  }),
  grid([
    grid(
      [
        sectionTitle('SliderTwoTittle', {
          title: '¡Super ofertas!',
          description: 'Descuentos imperdibles',
          linkText: 'Ver todas',
          link: 'plp-search/?collection=13361',
          separator: true,
          analyticsTag: 'VerMas Slider 1',
        }),
      ],
      'home-slider-main-container-secondary',
    ),
    slider('SliderTwo', offerItems, {
      widthImages: 235,
      heightImages: 282,
      paginationOutside: true,
      indexImage: 0.7,
      visibleDots: true,
    }),
  ]),
  strip('BannerHuinchaTwo', {
    name: 'Arroz',
    redirectionUrl: 'plp-search/supermercado/despensa/arroces-empacados-y-granel',
    imageUrl: testPicture('franja-arroz'),
    analyticsTag: 'Banner Huincha 2',
  }),
  department(
    'CollectionTwo',
    {
      text: 'Electrodomésticos y Tecnología',
      description: 'Preparate para el mundo digital',
      redirecTo: 'plp-search/electrodomesticos-y-tecnologia',
      value: 'Electrodomésticos y Tecnología',
      analyticsTag: 'VerMas Vitrina 2',
    },
    'slider-custom-home',
  ),
  strip('BannerHuinchaThree', {
    name: 'Tecnología',
    redirectionUrl: 'plp-search/electrodomesticos-y-tecnologia',
    imageUrl: testPicture('franja-tecnologia'),
    analyticsTag: 'Banner Huincha 3',
  }),
  department('CollectionThree', {
    text: 'Juguetería',
    description: 'Diversión para los más pequeños',
    redirecTo: 'plp-search/jugueteria',
    value: 'Juguetería',
    analyticsTag: 'VerMas Vitrina 3',
  }),
  strip('BannerHuinchaFour', {
    name: 'Medicamentos',
    redirectionUrl: 'plp-search/medicamentos',
    imageUrl: testPicture('franja-medicamentos'),
    analyticsTag: 'Banner Huincha 4',
  }),
  department('CollectionFour', {
    text: 'Medicamentos',
    description: 'Todo para tu botiquín',
    redirecTo: 'plp-search/medicamentos',
    value: 'Medicamentos',
    analyticsTag: 'VerMas Vitrina 4',
  }),
  strip('BannerHuinchaFive', {
    name: 'Hogar',
    redirectionUrl: 'plp-search/hogar-y-lenceria',
    imageUrl: testPicture('franja-hogar'),
    analyticsTag: 'Banner Huincha 5',
  }),
  department('CollectionFive', {
    text: 'Hogar',
    description: 'Renueva tu hogar',
    redirecTo: 'plp-search/hogar-y-lenceria',
    value: 'hogar',
    analyticsTag: 'VerMas Vitrina 5',
  }),
  grid(
    [
      sectionTitle('SliderThreeTittle', {
        title: '¡Nuestras marcas!',
        description: 'Las más populares y adoradas',
        linkText: 'Ver todas',
        link: 'plp-search/?collection=10591',
        separator: true,
        analyticsTag: 'VerMas Slider 2',
      }),
    ],
    'home-slider-main-container-secondary',
  ),
  slider('SliderThree', brandItems, {
    widthImages: 155,
    heightImages: 68,
    paginationOutside: true,
  }),
];
