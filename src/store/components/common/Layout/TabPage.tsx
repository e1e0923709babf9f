import { use } from 'react';
import { StyleSheet, View } from 'react-native';

import type { BlockNode } from '@/framework/documents';
import { useChildren } from '@/framework/screens/useChildren';

import { TabsContext } from './TabsContext';

interface TabPageNode extends BlockNode {
  /** Its place among the tabs, from 0 on. */
  props?: { index?: number };
}

/** What a tab shows. It is built when the tab is first selected, and keeps its state from then on. */
export function TabPage(node: TabPageNode) {
  const { index = 0 } = node.props ?? {};
  const { labels, selected, opened } = use(TabsContext);
  const children = useChildren(node);
  if (!opened.has(index)) return null;
  return (
    <View
      role="tabpanel"
      aria-label={labels[index]}
      style={selected === index ? styles.page : styles.hidden}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, flexShrink: 1 },
  hidden: { display: 'none' },
});
