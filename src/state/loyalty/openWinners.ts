import { navigation } from '@/framework/navigation/linkTo';

import { isSignedIn } from '../session/isSignedIn';
import type { EventWithWinners } from './LoyaltyEvent';

/** What the page of an event's winners shows. */
export interface WinnersRouteParams {
  urlPDF: string;
  titulo?: string;
  endDate?: string;
  /** The customer's tickets. Missing for guests. */
  tickets?: number;
  mecanica?: string;
  image?: string;
}

export function openWinners(event: EventWithWinners): void {
  const params: WinnersRouteParams = {
    urlPDF: event.pdf,
    titulo: event.nombre,
    endDate: event.vigenciaEvento,
    tickets: isSignedIn() ? event.boletaEnEvento : undefined,
    mecanica: event.tYC,
    image: event.imagenPrin,
  };
  navigation.navigate('winners-landing', params);
}
