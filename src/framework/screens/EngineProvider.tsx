import { createContext, type ReactNode, use } from 'react';

import type { Blocks, RawHooks, RouteTree } from '../documents';

export interface EngineData {
  blocks: Blocks;
  routes: RouteTree;
  rawHooks: RawHooks;
}

const EngineContext = createContext({} as EngineData);

/** Offers the documents that screens and navigators are built from. */
export function EngineProvider(props: { data: EngineData; children?: ReactNode }) {
  return <EngineContext value={props.data}>{props.children}</EngineContext>;
}

/** The documents that screens and navigators are built from; an empty record outside the provider. */
export function useEngine() {
  return use(EngineContext);
}
