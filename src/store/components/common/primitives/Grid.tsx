import { type ReactNode, useMemo } from 'react';
import {
  type FlexStyle,
  KeyboardAvoidingView,
  ScrollView,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { systemName } from '@/device/platform';
import type { Sheet } from '@/framework/documents';

export interface GridProps extends Pick<FlexStyle, 'justifyContent' | 'alignItems' | 'flex'> {
  /** "scroll-view" makes the grid scroll. */
  mode?: string;
  /** Without it the grid is an item of another one, and `flex` counts in the place of `direction`. */
  container?: boolean;
  direction?: FlexStyle['flexDirection'];
  /** Keys `gridContainer`, `gridItem`, `scrollViewStyles` and `scrollContentContainerStyle`. */
  styles?: Sheet;
  horizontal?: boolean;
  showsVerticalScrollIndicator?: boolean;
  showsHorizontalScrollIndicator?: boolean;
  /** A scrolling grid then moves out of the keyboard's way. */
  form?: boolean;
  keyboardVerticalOffset?: number;
  keyboardVerticalOffsetios?: number;
  children?: ReactNode;
}

/** Lays out its children. */
export function Grid({ mode, container, form, styles, children, ...props }: GridProps) {
  const { direction, justifyContent, alignItems, flex } = props;
  const containerStyle = useMemo(
    () => [
      filling.container,
      { flexDirection: direction, justifyContent, alignItems } as ViewStyle,
      styles?.gridContainer,
    ],
    [direction, justifyContent, alignItems, styles],
  );
  const itemStyle = useMemo(
    () => [{ justifyContent, alignItems, flex } as ViewStyle, styles?.gridItem],
    [justifyContent, alignItems, flex, styles],
  );

  if (mode !== 'scroll-view') {
    return <View style={container ? containerStyle : itemStyle}>{children}</View>;
  }
  const scroll = (
    <ScrollView
      style={styles?.scrollViewStyles}
      contentContainerStyle={styles?.scrollContentContainerStyle}
      horizontal={props.horizontal}
      showsVerticalScrollIndicator={props.showsVerticalScrollIndicator ?? false}
      showsHorizontalScrollIndicator={props.showsHorizontalScrollIndicator ?? false}
    >
      {children}
    </ScrollView>
  );
  if (!form) return <View style={containerStyle}>{scroll}</View>;
  const { keyboardVerticalOffset = 25, keyboardVerticalOffsetios = 30 } = props;
  return (
    <KeyboardAvoidingView
      style={containerStyle}
      behavior={systemName === 'ios' ? 'padding' : 'height'}
      keyboardVerticalOffset={
        systemName === 'ios' ? keyboardVerticalOffsetios : keyboardVerticalOffset
      }
    >
      {scroll}
    </KeyboardAvoidingView>
  );
}

const filling = StyleSheet.create({
  // Not `flex: 1`: in a browser all grids of a scrolling body would get the height of the tallest.
  container: { flexGrow: 1, flexShrink: 1 },
});
