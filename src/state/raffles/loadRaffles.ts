import type { CompiledHooks } from '@/framework/documents';
import { readPart, type Reply } from '@/framework/requests/Reply';
import { amountOf } from '@/framework/utilities/amountOf';
import { isRecord } from '@/framework/utilities/isRecord';
import { ofShape, type Shape } from '@/framework/utilities/ofShape';

import { userServiceFetch } from '../token/userServiceFetch';
import type { RaffleRecord } from './RaffleRecord';

interface Raffles {
  raffles: RaffleRecord[];
  /** The points that the customer can take part with. */
  points?: number;
}

interface RaffleAnswer {
  /** Why there is no result. */
  message?: string;
  result?: { sorteos?: RaffleRecord[]; usuario?: { puntos?: unknown } };
}

const rafflesShape: Shape<RaffleRecord[]> = [
  {
    titulo: 'text',
    valido: 'text',
    descripcion: 'text',
    boletas: 'number',
    imagenInternaSorteoMovil: 'text',
    imagenPrincipalMovil: 'text',
    mecanica: 'text',
    fechaInicio: 'text',
    fechaFinal: 'text',
    pdf: 'text',
  },
];

export const loadRaffles = async (hooks: CompiledHooks): Promise<Reply<Raffles>> =>
  readPart(
    await userServiceFetch(hooks, 'raffle-information'),
    ({ result, message }: RaffleAnswer) => {
      if (!result) return { refused: true as const, message };
      const raffles = isRecord(result) && ofShape(rafflesShape, result.sorteos ?? []);
      return raffles ? { raffles, points: amountOf(result.usuario?.puntos) } : undefined;
    },
  );
