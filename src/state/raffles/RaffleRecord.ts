/** A raffle of the loyalty programme, as its service tells it. */
export interface RaffleRecord {
  id: number | string;
  titulo: string;
  /** Until when it runs, in the service's words. */
  valido: string;
  descripcion: string;
  /** How many tickets the customer has in it. */
  boletas: number;
  imagenInternaSorteoMovil: string;
  imagenPrincipalMovil: string;
  mecanica: string;
  redencion?: RaffleRedemption[];
  /** As in "2024-03-01", like the last day. */
  fechaInicio: string;
  fechaFinal: string;
  /** The address of the list of its winners, once there are any. */
  pdf?: string;
}

/** So many tickets for so many points. */
export interface RaffleRedemption {
  puntos_por_boleta: number;
  max_boletas: number;
}

export type RaffleStatus = 'active' | 'finished';

export const raffleStatus = ({ pdf }: RaffleRecord): RaffleStatus => (pdf ? 'finished' : 'active');
