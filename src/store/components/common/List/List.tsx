import { LegendList, type LegendListProps, type LegendListRef } from '@legendapp/list/react-native';
import { type Ref, use, useEffect, useState } from 'react';
import {
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { seeThrough } from '../InView/seeThrough';
import { SightContext } from '../InView/Sight';

export type ListProps<Item> = Omit<LegendListProps<Item>, 'style' | 'children'> & {
  data: readonly Item[];
  style?: StyleProp<ViewStyle>;
  ref?: Ref<ListHandle>;
};

/** What else a list can do and tell. */
export type ListHandle = LegendListRef;

/** However long it is, only what lies near its visible part is mounted. It fills the room that it gets. */
export function List<Item>({ style, onScroll, onEndReached, ...props }: ListProps<Item>) {
  const around = use(SightContext);
  const [{ sight, attach }] = useState(() => seeThrough(around));
  useEffect(() => around.watch(sight.moved), [around, sight]);
  /** In a browser neither a list that another screen covers has any size nor its rows, and its end seems near. */
  const [hasSize, setHasSize] = useState(true);

  function noteSize({ nativeEvent: { layout } }: LayoutChangeEvent) {
    sight.moved();
    setHasSize(layout.width > 0 && layout.height > 0);
  }

  return (
    <SightContext value={sight}>
      <View ref={attach} style={[styles.frame, style]} collapsable={false} onLayout={noteSize}>
        <LegendList<Item>
          // What a row has loaded or chosen is its own.
          recycleItems={false}
          {...(props as LegendListProps<Item>)}
          style={styles.frame}
          onEndReached={hasSize ? onEndReached : undefined}
          onScroll={(event) => {
            sight.moved();
            onScroll?.(event);
          }}
        />
      </View>
    </SightContext>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1 } });
