/*
 * Shows pages of the web store inside the app, each under a native title bar. `page` joins a title
 * and a path into a block, and `view` makes the web view with the list of CSS selectors for what
 * is to be hidden. Most pages use the common list, `surroundings`; some bring their own because
 * their layout differs. The record at the end gives the blocks their keys for index.ts.
 */
import { settings } from '@/device/settings';

import { notifyOnMessage, titleBar } from './furniture';
import type { ContentBlock, ContentNode } from './types';

/**
 * Paths are appended as they are and begin with a slash, so this address must not end in one.
 */
const webStore = settings.NORVANTA_WEB_STORE;
/**
 * Falls back to the main store when the setting is null or undefined. The policy on harmful
 * products is the page that uses it.
 */
const secondWebStore = settings.NORVANTA_SECOND_WEB_STORE ?? webStore;

// What the web store draws around a text: inside the app it is hidden.
const mobileHeader =
  '.vtex-flex-layout-0-x-flexRow.vtex-flex-layout-0-x-flexRow--main-header-mobile';
/**
 * Two class names without a space between them match an element that carries both, so a space
 * added here would change what is found.
 */
const optionsHeader = '.vtex-flex-layout-0-x-flexRow.vtex-flex-layout-0-x-flexRow--options-header';
const topBar = '.vtex-flex-layout-0-x-flexRow.vtex-flex-layout-0-x-flexRow--top-bar';
const pageTitle = '.vtex-rich-text-0-x-container.vtex-rich-text-0-x-container--terminos-title';
const deliveryPlace = '.norvanta-advance-geolocation-0-x-containerTrigger';
const legalLinks = '.vtex-flex-layout-0-x-flexCol--conoce-mas-informacion-legal';
/**
 * Part of every selector list in this file, whether through `surroundings` or spread directly, so
 * an entry added here applies to all the pages.
 */
const ending = [
  '.vtex-store-footer-2-x-footerLayout',
  '.vtex-sticky-layout-0-x-container--header-sticky-mobile',
  '.norvanta-kovrin-0-x-helpButton--closed',
];
/**
 * Pages that need more hidden spread this list and add to it. Those that must leave something out,
 * such as `pageTitle`, build theirs from the single constants.
 */
const surroundings = [
  mobileHeader,
  optionsHeader,
  topBar,
  pageTitle,
  deliveryPlace,
  legalLinks,
  ...ending,
];

/**
 * Without a `selector`, or with `undefined`, the common list applies. The questions page spreads
 * this node and sets `componentName` after it; in the other order `web-view` would win over
 * `web-view-faq`.
 */
const view = (uri: string, selector = surroundings): ContentNode => ({
  componentName: 'web-view',
  props: { uri, selector, style: 'web-view' },
});

/**
 * An omitted `selector` is passed on as `undefined`, which lets the default of `view` take effect.
 * Blocks that have no message node, need more settings in the bar or use the second store are
 * written out below instead.
 */
const page = (title: string, path: string, selector?: string[]): ContentBlock => ({
  children: [
    titleBar(title, { justifyContentHeader: 'flex-start' }),
    view(webStore + path, selector),
    notifyOnMessage,
  ],
});

/**
 * Made once because `store.tyc` and `store.tyc_generales` show the same page.
 */
const terms = page('Términos y Condiciones', '/terminos-y-condiciones');

/** Screens that show a page of the web store. */
export const webPages = {
  'store.tyc_vrumo': page('Términos y Condiciones Vrumo Norvanta', '/terminos-condiciones-vrumo'),
  'store.nuestras_tiendas': page('Nuestras Tiendas', '/nuestras-tiendas', [
    ...surroundings,
    '.vtex-store-components-3-x-imageElement--static',
  ]),
  'store.aviso_privacy': page('Aviso de Privacidad', '/aviso-de-privacidad', [
    mobileHeader,
    '.vtex-rich-text-0-x-wrapper.vtex-rich-text-0-x-wrapper--terminos-title',
    optionsHeader,
    topBar,
    deliveryPlace,
    legalLinks,
    ...ending,
  ]),
  'store.data_privacy': page('Política de Privacidad', '/politica-de-privacidad'),
  'store.derecho_retracto': page('Derecho De Retracto', '/derecho-de-retracto'),
  'store.reglamento_tarjetaCirel': page('Reglamento Puntos Norvanta', '/reglamento-tarjeta-cirel'),
  'store.politica_reversionPago': page('Política de Reversión de Pago', '/politica-de-reversion'),
  'store.info_tdt': page('TDT', '/preguntas-respuestas-sobre-tdt'),
  'store.comunicacion_cliente': page('Comunicación Cliente', '/comunicacion-a-clientes'),
  'store.facturacion_electronica': page('Facturación Electrónica', '/mifacturaelectronica'),
  'store.linea_marcas': page('Líneas de Atención a Marcas', '/lineas-atencion-marcas'),
  'store.comunicacion_proveedores': page(
    'Comunicación Proveedores',
    '/comunicacion-a-proveedores',
    [
      mobileHeader,
      optionsHeader,
      topBar,
      deliveryPlace,
      ...ending,
      '.vtex-flex-layout-0-x-flexCol--options-header',
    ],
  ),
  'store.frequently_asked_questions': {
    children: [
      titleBar('Preguntas Frecuentes', {
        justifyContentHeader: 'flex-start',
        imageBackground: '',
        heightHeader: 106,
      }),
      {
        ...view(`${webStore}/preguntas-frecuentes`, [
          mobileHeader,
          optionsHeader,
          topBar,
          deliveryPlace,
          legalLinks,
          ...ending,
          '.vtex-render__container-id-banner-preguntas-frecuentes',
        ]),
        componentName: 'web-view-faq',
      },
    ],
  },
  'store.pqr': {
    children: [
      titleBar('PQR', { justifyContentHeader: 'flex-start' }),
      view(`${webStore}/contactanos`),
    ],
  },
  'store.terminos_marketplace': page(
    'Términos de Marketplace',
    '/terminos-y-condiciones-marketplace',
  ),
  'store.tyc': terms,
  'store.tyc_generales': terms,
  'store.tyc_nocivos': {
    children: [
      titleBar('Política de Venta de Productos Nocivos', { justifyContentHeader: 'flex-start' }),
      view(`${secondWebStore}/politica-de-venta-productos-nocivos`),
      notifyOnMessage,
    ],
  },
  'store.tyc_promociones': page(
    'Términos y Condiciones de Promociones',
    '/terminos-y-condiciones-de-promociones',
    [
      ...surroundings,
      '.vtex-rich-text-0-x-headingLevel3--nt-rich-text-content',
      '.om-view-content-helper',
    ],
  ),
} satisfies Record<string, ContentBlock>;
