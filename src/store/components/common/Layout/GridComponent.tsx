/*
 * Turns a document node into a grid: the style's name is looked up as a sheet, the node's children
 * are rendered, and the remaining props go to the grid unchanged as its layout.
 */
import type { BlockNode } from '@/framework/documents';
import { useChildren } from '@/framework/screens/useChildren';
import { useStyles } from '@/framework/styles/useStyles';

import { Grid, type GridProps } from '../primitives/Grid';

interface GridNode extends BlockNode {
  props?: Omit<GridProps, 'styles' | 'children'> & { style?: string };
}

/** Lays out the nodes within it. */
export function GridComponent(node: GridNode) {
  const { style, ...layout } = node.props ?? {};
  const styles = useStyles(style);
  const children = useChildren(node);
  return (
    <Grid {...layout} styles={styles}>
      {children}
    </Grid>
  );
}
