import { createContext, type ReactNode, useContext, useMemo } from 'react';

import type { Blocks, RawHooks, RouteTree } from '../documents';

export interface EngineData {
  blocks: Blocks;
  routes: RouteTree;
  rawHooks: RawHooks;
}

const EngineContext = createContext({} as EngineData);

/** Offers the documents that screens and navigators are built from. */
export function EngineProvider(props: { data: EngineData; children?: ReactNode }) {
  const { blocks, routes, rawHooks } = props.data;
  const value = useMemo(() => ({ blocks, routes, rawHooks }), [blocks, routes, rawHooks]);
  return <EngineContext value={value}>{props.children}</EngineContext>;
}

/** An empty record outside the provider. */
export function useEngine() {
  return useContext(EngineContext);
}
