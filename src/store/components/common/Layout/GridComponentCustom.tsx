import type { BlockNode } from '@/framework/documents';
import { useChildren } from '@/framework/screens/useChildren';
import { useStyles } from '@/framework/styles/useStyles';

import type { GridProps } from '../primitives/Grid';
import { GridCustom } from './GridCustom';
import { useGradually } from './useGradually';

interface GridCustomNode extends BlockNode {
  props?: Omit<GridProps, 'styles' | 'children'> & { style?: string };
}

/** Lays out the nodes within it, which notice when they come into view. Forms have the other grid. */
export function GridComponentCustom(node: GridCustomNode) {
  const { style, ...layout } = node.props ?? {};
  const styles = useStyles(style);
  const children = useGradually(useChildren(node));
  return (
    <GridCustom {...layout} form={false} showsHorizontalScrollIndicator={false} styles={styles}>
      {children}
    </GridCustom>
  );
}
