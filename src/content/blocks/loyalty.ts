/*
 * Builds the screens of the points programme: one that explains it, and others for points, events,
 * allies, raffles and promotions. The long texts at the top feed the menu of the explaining
 * screen. Most other screens come from `screenOf`, which adds a bar, the membership hooks and the
 * message node around one component, while `detail` makes the plainer ones that are opened from
 * another screen. The record at the end gives each block its key, and index.ts spreads it into the
 * full set.
 */
import { assetPicture } from '../pictures';
import type { ComponentName } from '../sharedComponents';
import type { HookName } from '../hooks';
import { notifyOnMessage, redBar, titleBar } from './furniture';
import type { ContentBlock } from './types';

// Each sentence is shown as a line of its own.

const programme =
  'Puntos Norvanta es nuestro programa para agradecerte cada compra. ' +
  'Identifícate con tu documento en las cajas de nuestras tiendas, o inicia sesión en la web y en la app, y disfruta los precios para miembros. ' +
  'Por cada $100 en compras acumulas 1 punto que luego puedes usar como parte de pago. ' +
  'También puedes participar en los eventos y sorteos del programa. ' +
  '¿Aún no haces parte? Regístrate y empieza a acumular.';

/**
 * Each piece but the last ends in a space, because `+` adds none: without it two sentences would
 * run together, as in "almacén.Los usas".
 */
const benefits =
  'Acumulas puntos con tus compras de supermercado y de almacén. ' +
  'Los usas como parte de pago en tus siguientes compras. ' +
  'Encuentras precios y promociones pensados para miembros. ' +
  'Participas en eventos y sorteos. ' +
  'Y en la app consultas tu saldo y tus movimientos cuando quieras.';

/**
 * Six sentences, so six lines on the screen. An abbreviation with a full stop could be taken for
 * the end of a sentence.
 */
const redemption =
  'Puedes usar tus puntos como parte de pago en las tiendas Norvanta. ' +
  'La parte de la compra que pagas con ellos depende del formato de la tienda y del día de la semana. ' +
  'Antes de pagar, pregunta en la caja cuánto puedes cubrir con tus puntos. ' +
  'Para redimirlos, presenta tu documento de identidad en la caja. ' +
  'Te enviaremos un código para confirmar tu identidad. ' +
  'No lo compartas con nadie más.';

/**
 * A summary that sends readers to the full text in the app, so a change to the rules may have to
 * be made here as well as on the page that webPages.ts shows under
 * `store.reglamento_tarjetaCirel`.
 */
const rules =
  'El reglamento explica cómo te unes al programa y cómo acumulas y redimes puntos. ' +
  'Puedes leerlo completo en la app, en Información Legal. ' +
  'Usamos tus datos personales para administrar tu cuenta de puntos. ' +
  'En la Política de Privacidad te contamos cómo los tratamos y cuáles son tus derechos. ' +
  'La fecha de la última actualización aparece en el reglamento completo.';

/** Whether the customer is a member. */
const membership: HookName[] = ['useIsPuntosCirel', 'useCheckUserQP'];

/**
 * Written out in full because its component needs props, which `screenOf` and `detail` don't pass
 * on. In each menu item `button` is the shorter label and `title` the heading that goes with
 * `content`; the `id` has to differ from item to item.
 */
const knowMoreQp: ContentBlock = {
  importContext: ['useGetEventsQP', 'useGetWinnersQP', ...membership],
  children: [
    {
      componentName: 'know-more-qp',
      props: {
        imageUrl: assetPicture('puntos-norvanta'),
        menuItems: [
          {
            id: 1,
            button: '¿Qué es Puntos Norvanta?',
            title: '¿Qué es el programa Puntos Norvanta?',
            content: programme,
          },
          {
            id: 2,
            button: '¿Qué Beneficios obtengo?',
            title: '¿Qué beneficios obtengo al ser cliente Puntos Norvanta?',
            content: benefits,
          },
          {
            id: 3,
            button: '¿Dónde puedo redimir mis puntos?',
            title: '¿Dónde puedo redimir mis Puntos Norvanta?',
            content: redemption,
          },
          {
            id: 4,
            button: 'Reglamento Puntos Norvanta',
            title: 'Reglamento Puntos Norvanta',
            content: rules,
          },
        ],
      },
    },
    notifyOnMessage,
  ],
};

/**
 * Takes two plain strings so that it fits the `bar` parameter of `screenOf`, whose type is
 * inferred from this function. Another bar, such as `redBar`, must accept the same two arguments.
 */
const storeBar = (title: string, subTitle: string) => titleBar(title, { subTitle });

/**
 * The screen's own hooks come first and the two of `membership` after them, so a call without
 * hooks still gets those two. For `my-allies` the result imports `useGetQPTotalPoints`,
 * `useIsPuntosCirel` and `useCheckUserQP`, and has three children: bar, component, message node.
 * To choose another bar, a caller has to give the hooks as well, since `bar` is the last
 * parameter.
 */
const screenOf = (
  componentName: ComponentName,
  [title, subTitle]: [string, string],
  importContext: HookName[] = [],
  bar = storeBar,
): ContentBlock => ({
  importContext: [...importContext, ...membership],
  children: [bar(title, subTitle), { componentName }, notifyOnMessage],
});

/** What is handed over by the screen before; it has a bar of its own. */
const detail = (componentName: ComponentName): ContentBlock => ({
  children: [{ componentName }, notifyOnMessage],
});

/**
 * `satisfies` checks the blocks but keeps the exact keys. With a `Record<string, ContentBlock>`
 * annotation they would widen to `string`, and index.ts could no longer prove that these screens
 * are present.
 */
export const loyalty = {
  'store.know-more-qp': knowMoreQp,
  'store.winners-landing': detail('winners-landing'),

  'store.puntos_cirel': screenOf(
    'puntos-cirel',
    ['Mis Puntos Norvanta', 'Consulta el movimiento de tus puntos'],
    ['useGetQPPoints', 'useGetQPTotalPoints', 'useCreateSession', 'useValidateSession'],
    redBar,
  ),
  'store.qp_events': screenOf(
    'qp-events',
    ['Mis eventos', 'Participa con tus puntos'],
    ['useGetEventsQP', 'useGetQPTotalPoints'],
  ),
  'store.my_allies': screenOf(
    'my-allies',
    ['Mis Aliados', 'Usa tus puntos en otros lugares'],
    ['useGetQPTotalPoints'],
  ),
  'store.redeem-webview': screenOf('redeem-webview', [
    'Canjea tus puntos',
    'Muestra el código en la estación',
  ]),

  'store.my-raffles': screenOf(
    'my-raffles',
    ['Mis sorteos', 'Tus boletas y los ganadores'],
    ['useRaffleInformation'],
  ),
  'store.my-raffles-details': detail('my-raffles-details'),
  'store.my-raffles-winners': detail('my-raffles-winners'),

  'store.my-promotions': screenOf('my-promotions', [
    'Mis promociones',
    'Solo para Clientes Puntos Norvanta',
  ]),
  'store.just-for-us': screenOf(
    'just-for-us',
    ['Solo para nosotros', 'Promociones para quienes trabajan aquí'],
    ['useGetNorvantaEmployee', 'useGetPromotionsEmployeeInfo', 'useGetDetailPromotionsEmployee'],
  ),
} satisfies Record<string, ContentBlock>;
