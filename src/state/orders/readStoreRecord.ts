import type { CompiledHooks } from '@/framework/documents';
import { askHookInTime } from '@/framework/requests/askHook';
import { readPart, type Reply } from '@/framework/requests/Reply';
import { ofShape } from '@/framework/utilities/ofShape';

import { type StoreOrderRecord, storeRecordShape } from './StoreOrderRecord';

export const readStoreRecord = async (
  hooks: CompiledHooks,
  order: string,
): Promise<Reply<StoreOrderRecord>> =>
  readPart(
    await askHookInTime<{ result: StoreOrderRecord }>(hooks, 'useOrderDetailNorvanta', {
      input: { order },
    }),
    ({ result }) => ofShape(storeRecordShape, result),
  );
