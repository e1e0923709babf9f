import type { ComponentType } from 'react';

import type { BlockNode, CompiledHooks } from '@/framework/documents';

/** A group of the kit's pieces, each in one state. */
export interface Section {
  title: string;
  /** Under the words that say what state it is: a node as documents hold it, or a component. */
  pieces: Record<string, BlockNode | ComponentType>;
  /** What the nodes find when they ask for a hook of their screen. */
  hooks?: CompiledHooks;
}
