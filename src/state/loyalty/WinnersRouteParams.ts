import { isSignedIn } from '../session/isSignedIn';
import type { EventWithWinners } from './LoyaltyEvent';

/** What the route "winners-landing" shows of an event that is over. */
export interface WinnersRouteParams {
  urlPDF: string;
  titulo?: string;
  endDate?: string;
  /** The customer's own. Guests have none to speak of. */
  tickets?: number;
  mecanica?: string;
  image?: string;
}

export const winnersRouteParams = (event: EventWithWinners): WinnersRouteParams => ({
  urlPDF: event.pdf,
  titulo: event.nombre,
  endDate: event.vigenciaEvento,
  tickets: isSignedIn() ? event.boletaEnEvento : undefined,
  mecanica: event.tYC,
  image: event.imagenPrin,
});
