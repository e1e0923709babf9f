import type { ReactNode } from 'react';

import type { BlockNode } from '../documents';

/**
 * The drawn children of a node. The list is built again only for another node record: a container
 * hands in the same record at every draw, or its children lose their state.
 */
export declare function useChildren(node: { children?: BlockNode[] } | undefined): ReactNode[];
