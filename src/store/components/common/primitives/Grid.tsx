import { type ComponentType, type ReactNode, useMemo } from 'react';
import {
  type FlexStyle,
  KeyboardAvoidingView,
  ScrollView,
  type ScrollViewProps,
  View,
  type ViewStyle,
} from 'react-native';

import { systemName } from '@/device/platform';
import type { Sheet } from '@/framework/documents';

import { FormScroll } from '../FormFlow/FormScroll';
import { useFootRoom } from '../Layout/useFootRoom';

export interface GridProps extends Pick<FlexStyle, 'justifyContent' | 'alignItems' | 'flex'> {
  /** "scroll-view" makes the grid scroll. */
  mode?: string;
  /**
   * Lays out its children. Without it the grid is an item of another one, and `flex` counts in the place of
   * `direction`.
   */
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

interface GridParts {
  /** Flex of a container. */
  containerFlex?: number;
  /** Draws what scrolls. */
  Scroll?: ComponentType<ScrollViewProps>;
}

/** Lays out its children. */
export function Grid(allProps: GridProps & GridParts) {
  const { mode, container, form, styles, children, ...props } = allProps;
  const { direction, justifyContent, alignItems, flex, containerFlex = 1 } = props;
  const { Scroll = form ? FormScroll : ScrollView } = props;
  const containerStyle = useMemo(
    () => [
      // A sheet that names a `flex`, even an undefined one, decides instead.
      'flex' in (styles?.gridContainer ?? {}) ? undefined : filling(containerFlex),
      { flexDirection: direction, justifyContent, alignItems } as ViewStyle,
      styles?.gridContainer,
    ],
    [direction, justifyContent, alignItems, containerFlex, styles],
  );
  const itemStyle = useMemo(
    () => [{ justifyContent, alignItems, flex } as ViewStyle, styles?.gridItem],
    [justifyContent, alignItems, flex, styles],
  );

  const scrolled = styles?.scrollContentContainerStyle;
  const atFoot = useFootRoom(scrolled);
  if (mode !== 'scroll-view') {
    return <View style={container ? containerStyle : itemStyle}>{children}</View>;
  }
  const scroll = (
    <Scroll
      style={styles?.scrollViewStyles}
      contentContainerStyle={props.horizontal ? scrolled : atFoot}
      horizontal={props.horizontal}
      showsVerticalScrollIndicator={props.showsVerticalScrollIndicator ?? false}
      showsHorizontalScrollIndicator={props.showsHorizontalScrollIndicator ?? false}
    >
      {children}
    </Scroll>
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

/** Not `flex`: in a browser all grids of a scrolling body would get the height of the tallest. */
const filling = (flex: number): ViewStyle => ({ flexGrow: flex, flexShrink: flex > 0 ? 1 : 0 });
