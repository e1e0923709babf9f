/** What the loyalty programme draws among its members, as its service tells it. */
export interface LoyaltyEvent {
  idEventoRedencion: number | string;
  /** Whether one can take part. */
  activo?: boolean;
  /** The address of its picture. */
  imagenPrin?: string;
  nombre: string;
  /** Until when it runs, as in "Hasta 5 de mayo 2025". */
  vigenciaEvento?: string;
  descripcion?: string;
  /** Its terms and conditions. */
  tYC?: string;
  /** The address of the list of its winners: "" until they are known, and missing for an event without winners. */
  pdf?: string;
  /** The customer's tickets in it. */
  boletaEnEvento?: number;
}

export type EventWithWinners = LoyaltyEvent & { pdf: string };

export const awaitsWinners = ({ pdf }: LoyaltyEvent) => pdf === '';
export const hasWinners = (event: LoyaltyEvent): event is EventWithWinners => !!event.pdf;
