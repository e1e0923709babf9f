import type { LoyaltyEvent } from './LoyaltyEvent';

/** What the route "winners-landing" shows of an event that is over. */
export interface WinnersRouteParams {
  urlPDF: string;
  titulo?: string;
  endDate?: string;
  tickets?: number;
  mecanica?: string;
  image?: string;
}

export const winnersRouteParams = (event: LoyaltyEvent & { pdf: string }): WinnersRouteParams => ({
  urlPDF: event.pdf,
  titulo: event.nombre,
  endDate: event.vigenciaEvento,
  tickets: event.boletaEnEvento,
  mecanica: event.tYC,
  image: event.imagenPrin,
});
