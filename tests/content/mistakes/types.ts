import type { GraphQLSchema } from 'graphql';

import type {
  Blocks,
  MachineDefinition,
  RawHooks,
  RouteTree,
  SharedComponents,
  SheetMap,
  Theme,
} from '@/framework/documents';

/** All that ships with the app as data, and what it may name. */
export interface Content {
  routes: RouteTree;
  blocks: Blocks;
  rawHooks: RawHooks;
  queries: Record<string, string>;
  styles: SheetMap;
  theme: Theme;
  machine: Record<string, MachineDefinition>;
  sharedComponents: SharedComponents;
  schema: GraphQLSchema;
}

/** Says what is wrong, and where: "blocks › store.home › children[2]". */
export type Report = (place: (string | number)[], mistake: string) => void;
