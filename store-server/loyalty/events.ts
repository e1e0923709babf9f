import { writtenDay } from '../courier/colombianTime';
import { nowIn } from '../courier/followOrder';
import { signedIn } from '../customers/signedIn';
import type { Customer } from '../customers/types';
import type { Call } from '../http/types';
import { pictureAddress } from '../platform/pictureAddress';
import { winnersAddress } from './winners';

interface LoyaltyEvent {
  name: string;
  picture: string;
  description: string;
  prize: string;
  /** In how many days it ends. Less than 0 for one that is over. */
  days: number;
  /** Whether one can take part. */
  isOpen: boolean;
  /** Whether the winners' names are published. Null where everybody who redeems gets something. */
  winners: 'out' | '' | null;
}

const events: LoyaltyEvent[] = [
  {
    name: 'Cocina nueva',
    picture: 'evento-cocina',
    description: 'Redime 500 puntos y participa por una cocina completa para tu casa.',
    prize: 'una cocina integral con estufa, horno y nevera',
    days: 40,
    isOpen: true,
    winners: '',
  },
  {
    name: 'Vacaciones en familia',
    picture: 'evento-viaje',
    description: 'Un viaje para cuatro personas te espera. Abrimos inscripciones muy pronto.',
    prize: 'un viaje a Cartagena para cuatro personas, con tiquetes y hotel',
    days: 75,
    isOpen: false,
    winners: '',
  },
  {
    name: 'Mercado gratis por todo un año',
    picture: 'evento-mercado',
    description: 'Doce familias ganaron su mercado de cada mes.',
    prize: 'un mercado de $600.000 cada mes durante un año',
    days: -18,
    isOpen: false,
    winners: 'out',
  },
  {
    name: 'Doble de puntos',
    picture: 'evento-puntos',
    description: 'Los miércoles tus puntos valen el doble en frutas y verduras.',
    prize: 'el doble de valor por cada punto que redimas los miércoles',
    days: 12,
    isOpen: true,
    winners: null,
  },
];

const termsOf = ({ prize, winners }: LoyaltyEvent, end: string) =>
  (winners === null
    ? [
        `Aplica para los Clientes Puntos Norvanta que paguen con puntos hasta el ${end}.`,
        `El beneficio es ${prize}. No hay sorteo: lo reciben todos.`,
        'Identifícate con tu cédula en la caja antes de pagar.',
      ]
    : [
        `Participan los Clientes Puntos Norvanta mayores de 18 años que rediman puntos hasta el ${end}.`,
        `El premio es ${prize}. No se cambia por dinero ni por otros productos.`,
        `Cada ${pointsPerTicket} puntos redimidos en un solo pago dan una boleta. Las boletas se asignan a la cédula con la que te identificas en la caja.`,
        'Publicamos los ganadores en la app y los llamamos al celular que tenemos registrado. Si en diez días hábiles no logramos hablar con alguno, escogemos a la siguiente persona de la lista.',
        'Tus datos se usan solo para este evento, como explica nuestra Política de Privacidad.',
      ]
  ).join('\n\n');

const pointsPerTicket = 500;

/** The tickets of a customer, by what they had redeemed until the event was over. */
const ticketsOf = (customer: Customer | undefined, end: Date) =>
  (customer?.redemptions ?? [])
    .filter(({ date }) => date <= end)
    .reduce((tickets, { points }) => tickets + Math.floor(points / pointsPerTicket), 0);

/** What the programme draws among its members. Everybody may know; members also learn of their own tickets. */
export function presentEvents(call: Call) {
  const now = nowIn(call.store).getTime();
  const customer = signedIn(call);
  return events.map((event, index) => {
    const end = new Date(now + event.days * 24 * 3_600_000);
    const hasBegun = event.isOpen || event.winners === 'out';
    return {
      idEventoRedencion: 501 + index,
      activo: event.isOpen,
      imagenPrin: pictureAddress(event.picture, call.url.origin),
      nombre: event.name,
      vigenciaEvento: `Hasta ${writtenDay(end, ' ')}`,
      descripcion: event.description,
      tYC: termsOf(event, writtenDay(end)),
      pdf: event.winners === 'out' ? winnersAddress(event.picture, call) : event.winners,
      boletaEnEvento: hasBegun ? ticketsOf(customer, end) : 0,
    };
  });
}
