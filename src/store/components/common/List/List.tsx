import { LegendList, type LegendListProps, type LegendListRef } from '@legendapp/list/react-native';
import { type Ref, use, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { seeThrough } from '../InView/seeThrough';
import { SightContext } from '../InView/Sight';

export type ListProps<Item> = Omit<LegendListProps<Item>, 'style' | 'children'> & {
  data: readonly Item[];
  style?: StyleProp<ViewStyle>;
  ref?: Ref<ListHandle>;
};

/** What a list can do and tell through its ref. */
export type ListHandle = LegendListRef;

/** A list that mounts only what lies near its visible part, however long it is. It fills the room that it gets. */
export function List<Item>({ style, onScroll, ...props }: ListProps<Item>) {
  const around = use(SightContext);
  const [{ sight, attach }] = useState(() => seeThrough(around));
  useEffect(() => around.watch(sight.moved), [around, sight]);

  return (
    <SightContext value={sight}>
      <View ref={attach} style={[styles.frame, style]} collapsable={false} onLayout={sight.moved}>
        <LegendList<Item>
          // What a row has loaded or chosen is its own.
          recycleItems={false}
          {...(props as LegendListProps<Item>)}
          style={styles.frame}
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
