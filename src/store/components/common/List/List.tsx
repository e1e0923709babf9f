import {
  LegendList,
  type LegendListProps,
  type LegendListRef,
  type LegendListRenderItemProps,
} from '@legendapp/list/react-native';
import { type ReactNode, type Ref, use, useEffect, useState } from 'react';
import {
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { FailureBoundary } from '@/framework/screens/FailureBoundary';
import { FailureBox } from '@/framework/screens/FailureBox';
import { texts } from '@/theme/looks';

import { seeThrough } from '../InView/seeThrough';
import { SightContext } from '../InView/Sight';
import { Text } from '../primitives';

export type ListProps<Item> = Omit<LegendListProps<Item>, 'style' | 'children' | 'renderItem'> & {
  data: readonly Item[];
  renderItem: DrawRow<Item>;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<ListHandle>;
};

type Row<Item> = LegendListRenderItemProps<Item>;
type DrawRow<Item> = (row: Row<Item>) => ReactNode;

/** What a list can do and tell through its ref. */
export type ListHandle = LegendListRef;

/**
 * A list that mounts only what lies near its visible part, however long it is. It fills the room that it gets. A row
 * that can't be drawn is left out.
 */
export function List<Item>(given: ListProps<Item>) {
  const { style, onScroll, onEndReached, renderItem, ...props } = given;
  const around = use(SightContext);
  const [{ sight, attach }] = useState(() => seeThrough(around));
  useEffect(() => around.watch(sight.moved), [around, sight]);
  const [failed] = useState(() => new Set<Item>());
  const isLast = ({ item, data }: Row<Item>) => {
    failed.add(item);
    return data.every((each) => failed.has(each));
  };
  /** In a browser a list that another screen covers has no size, and its end seems near. */
  const [hasSize, setHasSize] = useState(true);

  function noteSize({ nativeEvent: { layout } }: LayoutChangeEvent) {
    sight.moved();
    setHasSize(layout.width > 0 && layout.height > 0);
  }

  return (
    <SightContext value={sight}>
      <View ref={attach} style={[styles.frame, style]} collapsable={false} onLayout={noteSize}>
        <LegendList<Item>
          // A recycled row would show what it has loaded or chosen for another item.
          recycleItems={false}
          {...(props as LegendListProps<Item>)}
          renderItem={(row: Row<Item>) => (
            <FailureBoundary
              part="fila"
              fallback={({ error }) =>
                isLast(row) ? <NothingLeft /> : <FailureBox error={error} />
              }
            >
              <DrawnRow row={row} draw={renderItem} />
            </FailureBoundary>
          )}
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

/** Calls `draw` inside the row's boundary, so that an item on which it fails costs only its row. */
const DrawnRow = <Item,>({ row, draw }: { row: Row<Item>; draw: DrawRow<Item> }) => draw(row);

const NothingLeft = () => <Text style={styles.note}>No pudimos mostrar lo que hay aquí.</Text>;

const styles = StyleSheet.create({
  frame: { flex: 1 },
  note: { ...texts.body, padding: 16, textAlign: 'center' },
});
