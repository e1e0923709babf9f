import type { CompiledHooks } from '@/framework/documents';
import { readPart, type Reply } from '@/framework/requests/Reply';

import { userServiceFetch } from '../token/userServiceFetch';

/** A partner of the programme, where members can pay with their points. */
export interface Ally {
  id: string;
  /** The address of its picture. */
  image?: string;
  title?: string;
  description?: string;
}

type Answer = Record<string, Partial<Ally> | null>;

const isAlly = (ally: Partial<Ally> | null) => ally?.title || ally?.image || ally?.description;

export const readAllies = async (hooks: CompiledHooks): Promise<Reply<Ally[]>> =>
  readPart(await userServiceFetch(hooks, 'getAliados'), (answer: Answer) => {
    const entries = Object.entries(answer);
    const allies = entries
      .filter(([, ally]) => isAlly(ally))
      .map(([id, ally]) => ({ id, ...ally }));
    // An error of the service comes in the same place: then there are entries, but no ally among them.
    return allies.length > 0 || entries.length === 0 ? allies : undefined;
  });
