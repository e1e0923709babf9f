import type { ReactNode } from 'react';

import type { Blocks, RawHooks, RouteTree } from '../documents';

export interface EngineData {
  blocks: Blocks;
  routes: RouteTree;
  rawHooks: RawHooks;
}

export declare function EngineProvider(props: {
  data: EngineData;
  children?: ReactNode;
}): ReactNode;
/** An empty record outside the provider. */
export declare function useEngine(): EngineData;
