/*
 * Draws the children of a node in one of three boxes: one that scrolls, a container that grows and
 * shrinks with its surroundings, or a plain item. The mode is looked at first, so a scrolling grid
 * stays one whatever `container` says.
 */
import { ScrollView, StyleSheet, View, type FlexStyle } from 'react-native';

import type { BlockNode } from '@/framework/documents';
import { useChildren } from '@/framework/screens/useChildren';
import { useStyles } from '@/framework/styles/useStyles';

interface GridNode extends BlockNode {
  props?: Pick<FlexStyle, 'justifyContent' | 'alignItems' | 'flex'> & {
    style?: string;
    container?: boolean;
    direction?: FlexStyle['flexDirection'];
    /** "scroll-view" makes the grid scroll. */
    mode?: string;
    horizontal?: boolean;
  };
}

/** Lays out the nodes within it. */
export function Grid(node: GridNode) {
  // What isn't named here lands in `alignment` and so in the style of the outer box. A new prop
  // that is no style has to be taken out on this line.
  const { style, container, direction, mode, horizontal, ...alignment } = node.props ?? {};
  const sheet = useStyles(style);
  const children = useChildren(node);

  if (mode === 'scroll-view') {
    return (
      <View style={[styles.container, alignment, sheet.gridContainer]}>
        <ScrollView
          horizontal={horizontal}
          showsVerticalScrollIndicator={false}
          showsHorizontalScrollIndicator={false}
          style={sheet.scrollViewStyles}
          contentContainerStyle={sheet.scrollContentContainerStyle}
        >
          {children}
        </ScrollView>
      </View>
    );
  }
  // Later styles win: the sheet overrides the alignment, and that the direction.
  const box = container
    ? [styles.container, { flexDirection: direction }, alignment, sheet.gridContainer]
    : [alignment, sheet.gridItem];
  return <View style={box}>{children}</View>;
}

const styles = StyleSheet.create({
  // Not `flex: 1`: in a browser all grids of a scrolling body would get the height of the tallest.
  container: { flexGrow: 1, flexShrink: 1 },
});
