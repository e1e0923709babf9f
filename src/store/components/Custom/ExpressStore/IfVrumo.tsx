import { useMemo } from 'react';

import type { BlockNode } from '@/framework/documents';
import { useChildren } from '@/framework/screens/useChildren';
import { useIsExpress } from '@/state/store/useIsExpress';

interface IfVrumoNode extends BlockNode {
  childrenNotVrumo?: BlockNode[];
  props?: { False?: BlockNode[] };
}

/** Shows its children in the express store, and others in the main one. */
export function IfVrumo({ children, childrenNotVrumo, props }: IfVrumoNode) {
  const isExpress = useIsExpress();
  const shown = isExpress ? children : (childrenNotVrumo ?? props?.False);
  return useChildren(useMemo(() => ({ children: shown }), [shown]));
}
