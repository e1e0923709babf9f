/*
 * Picks which blocks to draw from the store's settings and hands them to useChildren as a node of
 * its own.
 */
import { useMemo } from 'react';

import { useCommons } from '@/framework/commerce/useCommons';
import type { BlockNode } from '@/framework/documents';
import { useChildren } from '@/framework/screens/useChildren';
import { validateActive } from '@/state/store/validateActive';

interface IfVrumoNode extends BlockNode {
  childrenNotVrumo?: BlockNode[];
  props?: { False?: BlockNode[] };
}

/** Shows its children in the express store, and others in the main one. */
export function IfVrumo({ children, childrenNotVrumo, props }: IfVrumoNode) {
  const { StateMachine } = useCommons();
  const isExpress = validateActive(StateMachine.getData('settingsStore')?.context.settings);
  // The fallback is only for null or undefined: an empty childrenNotVrumo list still wins over
  // props.False.
  const shown = isExpress ? children : (childrenNotVrumo ?? props?.False);
  return useChildren(useMemo(() => ({ children: shown }), [shown]));
}
