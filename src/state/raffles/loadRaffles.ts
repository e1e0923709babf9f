import type { CompiledHooks } from '@/framework/documents';
import { readPart, type Reply } from '@/framework/requests/Reply';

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
  result?: { sorteos?: RaffleRecord[]; usuario?: { puntos?: number } };
}

export const loadRaffles = async (hooks: CompiledHooks): Promise<Reply<Raffles>> =>
  readPart(
    await userServiceFetch(hooks, 'raffle-information'),
    ({ result, message }: RaffleAnswer) =>
      result
        ? { raffles: result.sorteos ?? [], points: result.usuario?.puntos }
        : { refused: true as const, message },
  );
