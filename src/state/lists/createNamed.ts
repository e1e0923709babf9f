import type { CompiledHooks } from '@/framework/documents';

import { createList, isNameTaken } from './customLists';

export const nameIsTaken = 'Existe una lista con el mismo nombre';

/** Makes a list of the name that a customer has typed. Gives the text to tell them where that can't be. */
export async function createNamed(
  hooks: CompiledHooks,
  name: string,
  skuIds?: string[],
): Promise<string | undefined> {
  if (!name) return 'Tienes que agregar un nombre a tu lista';
  if (isNameTaken(name, skuIds)) return nameIsTaken;
  const { came } = await createList(hooks, name, skuIds);
  return came === 'answer' ? undefined : 'No pudimos crear tu lista. Intenta de nuevo.';
}
