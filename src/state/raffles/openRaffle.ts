import { navigation } from '@/framework/navigation/linkTo';

import {
  type RaffleRecord,
  type RaffleRedemption,
  raffleStatus,
  type RaffleStatus,
} from './RaffleRecord';

/** What the screens of one raffle show. */
export interface RaffleRouteParams {
  title: string;
  subTitle: string;
  detailImageUrl: string;
  tickets: number;
  mechanics: string;
  redemtion?: RaffleRedemption[];
  initialDate: string;
  finalDate: string;
  status: RaffleStatus;
  /** The points that the customer could take part with, while the raffle is running. */
  points?: number;
  /** The address of the list of its winners, once the raffle is over. */
  pdfUrl?: string;
}

/** Opens the details of a raffle that is running, or the winners of one that is over. */
export function openRaffle(raffle: RaffleRecord, points?: number): void {
  const status = raffleStatus(raffle);
  const params: RaffleRouteParams = {
    title: raffle.titulo,
    subTitle: raffle.valido,
    detailImageUrl: raffle.imagenPrincipalMovil,
    tickets: raffle.boletas,
    mechanics: raffle.mecanica,
    redemtion: raffle.redencion,
    initialDate: raffle.fechaInicio,
    finalDate: raffle.fechaFinal,
    status,
    ...(status === 'active' ? { points } : { pdfUrl: raffle.pdf }),
  };
  navigation.navigate(status === 'active' ? 'my-raffles-details' : 'my-raffles-winners', params);
}
