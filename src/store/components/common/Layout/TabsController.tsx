/*
 * Keeps the selected tab and the set of tabs opened so far, draws the bar over the pages, and
 * hands that state with the labels down through TabsContext. A press in the bar replaces both
 * values together, and each TabPage reads from them whether to build, show or hide itself.
 */
import { useMemo, useState } from 'react';
import { View } from 'react-native';

import type { BlockNode } from '@/framework/documents';
import { useChildren } from '@/framework/screens/useChildren';
import { useStyles } from '@/framework/styles/useStyles';

import { TabBar, type TabItem } from './TabBar';
import { TabsContext } from './TabsContext';

interface TabsNode extends BlockNode {
  props?: { items?: TabItem[]; style?: string; enableShadows?: boolean };
}

/** A bar of tabs over their pages, which are the "tabs-page" nodes within it. */
export function TabsController(node: TabsNode) {
  const { items = [], style, enableShadows = false } = node.props ?? {};
  const sheet = useStyles(style);
  const pages = useChildren(node);
  // Tab 0 counts as opened from the start, so its page is built at once. Selecting tab 2 next
  // makes a new set {0, 2}; nothing is taken out again, which is why pages keep their state.
  const [{ selected, opened }, setTabs] = useState({ selected: 0, opened: new Set([0]) });
  const tabs = useMemo(
    () => ({ selected, opened, labels: items.map(({ label }) => label) }),
    [selected, opened, items],
  );

  return (
    <View style={sheet.container}>
      <TabBar
        items={items}
        selected={selected}
        select={(index) => setTabs({ selected: index, opened: new Set(opened).add(index) })}
        indicatorStyle={sheet.indicatorStyle}
        hasShadow={enableShadows}
      />
      <View style={sheet.wrapper}>
        <TabsContext value={tabs}>{pages}</TabsContext>
      </View>
    </View>
  );
}
