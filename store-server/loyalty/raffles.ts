import { colombianDay, dayNear, writtenDay } from '../courier/colombianTime';
import { nowIn } from '../courier/followOrder';
import { mustBeMember } from '../customers/signedIn';
import type { Call } from '../http/types';
import { ownPurchases } from '../platform/ownOrders';
import { pictureAddress } from '../platform/pictureAddress';
import { pointsAccount } from './pointsAccount';
import { winnersAddress } from './winners';

interface Raffle {
  title: string;
  /** Its small picture; the wide one is called so too, with "-grande" behind it. */
  picture: string;
  description: string;
  /** Its first and last day, as `dayNear` finds them. */
  from: [monthsAhead: number, day: number];
  to: [monthsAhead: number, day: number];
  isOver?: boolean;
}

const raffles: Raffle[] = [
  {
    title: 'Gran sorteo de motos',
    picture: 'sorteo-moto',
    description: 'Cinco motos para que llegues a tiempo a todas partes.',
    from: [0, 1],
    to: [1, 0],
  },
  {
    title: 'Televisores para ver todos los partidos',
    picture: 'sorteo-televisor',
    description: 'Diez televisores de 65 pulgadas.',
    from: [-1, 15],
    to: [1, 15],
  },
  {
    title: 'Útiles escolares',
    picture: 'sorteo-utiles',
    description: 'Cien familias estrenan útiles para todo el año.',
    from: [-1, 5],
    to: [2, 10],
  },
  {
    title: 'Bicicletas para estrenar',
    picture: 'sorteo-bicicleta',
    description: 'Veinte bicicletas con casco y luces.',
    from: [-3, 1],
    to: [-2, 20],
    isOver: true,
  },
  {
    title: 'Un año de mercado',
    picture: 'sorteo-mercado',
    description: 'Tres familias no pagan su mercado en un año.',
    from: [-5, 1],
    to: [-4, 0],
    isOver: true,
  },
];

const mechanics = [
  'Por cada $50.000 en compras recibes una boleta. Si pagas con puntos recibes otra.',
  'Identifícate siempre con tu cédula, en la caja o en la app: así las boletas quedan a tu nombre.',
  'El sorteo se hace ante un delegado de la autoridad de juegos. Llamamos a los ganadores el mismo día.',
].join('\n\n');

/** What the programme raffles among its members, and the points that they have for it. */
export function presentRaffles(call: Call) {
  mustBeMember(call);
  const now = nowIn(call.store);
  const date = (place: Raffle['from']) => dayNear(now, ...place);
  const bought = ownPurchases(call).length;
  return {
    usuario: { puntos: pointsAccount(call).points },
    sorteos: raffles.map((raffle, index) => ({
      id: 71 + index,
      titulo: raffle.title,
      valido: `${raffle.isOver ? 'Finalizó el' : 'Válido hasta el'} ${writtenDay(date(raffle.to))}`,
      descripcion: raffle.description,
      boletas: bought * (index + 1),
      imagenInternaSorteoMovil: pictureAddress(raffle.picture, call.url.origin),
      imagenPrincipalMovil: pictureAddress(`${raffle.picture}-grande`, call.url.origin),
      mecanica: mechanics,
      redencion: [
        { puntos_por_boleta: 500, max_boletas: 1 },
        { puntos_por_boleta: 2000, max_boletas: 5 },
      ],
      fechaInicio: colombianDay(date(raffle.from)),
      fechaFinal: colombianDay(date(raffle.to)),
      pdf: raffle.isOver ? winnersAddress(raffle.picture, call) : '',
    })),
  };
}
