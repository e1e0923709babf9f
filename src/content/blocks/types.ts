import type { BlockNode, ScreenBlock } from '@/framework/documents';

import type { HookName } from '../hooks';
import type { ComponentName } from '../sharedComponents';

/** A node of a block that ships with the app: it can only name what the app has. */
export interface ContentNode extends BlockNode {
  componentName: ComponentName;
  children?: ContentNode[];
}

export interface ContentBlock extends ScreenBlock {
  importContext?: HookName[];
  children: ContentNode[];
}
