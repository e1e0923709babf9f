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
  /** Of a raffle that is running: what the customer could take part with. */
  points?: number;
  /** Of one that is over: the address of the list of its winners. */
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
