/*
 * Draws the signs of an order's progress, the receipt for the row of tabs and a chat sign. The
 * status badges share one square size and are layered: first a ground, flat or sloping in colour,
 * then a white drawing over it. Later shapes cover earlier ones, so the ground has to stay first.
 */
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';

import { Circle, Defs, G, LinearGradient, Path, Rect, Stop } from '@/device/svg';
import type { IconProps } from '@/framework/documents';

import { drawn, Glyph, Line } from '../drawing';
import { receipt, truck } from '../glyphs';

const badge = { width: 34, height: 34 };
/**
 * Takes its width and height from the badge, so that the two cannot drift apart.
 */
const ground = { ...badge, rx: 6, stroke: 'none' };

/** A ground whose colour changes from its lower left to its upper right corner. */
function Slope({ from, to }: { from: string; to: string }) {
  // Each gradient needs its own id: a browser would take the first one of that id, even from a hidden icon.
  const id = useId();
  // The gradient's coordinates are fractions of the shape it fills, and y runs downwards, so y1 of
  // 1 is the bottom edge.
  return (
    <>
      <Defs>
        <LinearGradient id={id} x1="0" y1="1" x2="1" y2="0">
          <Stop offset="0" stopColor={from} />
          <Stop offset="1" stopColor={to} />
        </LinearGradient>
      </Defs>
      <Rect {...ground} fill={`url(#${id})`} />
    </>
  );
}

/**
 * One element serves two badges, which works because a React element is only a description and
 * holds no state.
 */
const whiteTruck = <Path d={truck} transform="translate(5.1 4.9)" fill="#fff" stroke="none" />;

/** Drawn low in its box, since the margin below the box lifts it in the row of tabs. */
const Receipt = drawn(
  { width: 19.179, height: 22, viewBox: '0 0 19.179 23' },
  ({ color = '#939393' }) => <Glyph d={receipt} size={22.5} x={-1.66} y={3.2} stroke={color} />,
);

/**
 * Hands on three props by name, so a caller's fill or style is dropped. A missing colour arrives
 * as undefined and lets the receipt's own default apply.
 */
const OrdersIcon = ({ width, height, color }: IconProps) => (
  <View style={styles.aboveTheLabel}>
    <Receipt width={width} height={height} color={color} />
  </View>
);

const styles = StyleSheet.create({ aboveTheLabel: { marginBottom: 8 } });

/**
 * A 24 wide drawing sits in the 34 wide badge by a shift of (34 - 24) / 2 = 5. The tick of
 * ConfirmedOrderIcon has the colour of the ground, so it looks cut out of the white receipt. The
 * dots of the chat sign are strokes 0.01 long, whose size comes from the stroke width.
 */
export const orders = {
  ChatActiveOrder: drawn({ width: 42, height: 42 }, () => (
    <>
      <Circle cx={21} cy={19} r={15} fill="#005ca9" stroke="none" />
      <Path
        d="M14.5 11.5h13a2.5 2.5 0 0 1 2.5 2.5v8a2.5 2.5 0 0 1-2.5 2.5H20l-4.2 3.3a.5.5 0 0 1-.8-.4V24.5h-.5A2.5 2.5 0 0 1 12 22V14a2.5 2.5 0 0 1 2.5-2.5Z"
        fill="#fff"
        stroke="none"
      />
      <Line d="M16.5 18h.01M21 18h.01M25.5 18h.01" stroke="#005ca9" strokeWidth={2.25} />
    </>
  )),
  ConfirmedOrderIcon: drawn(badge, () => (
    <>
      <Rect {...ground} fill="#089ad0" />
      <G transform="translate(5 5)">
        <Line
          d="M6.75 3.5h10.5a1.25 1.25 0 0 1 1.25 1.25V20.5L15.25 18.25 12 20.5 8.75 18.25 5.5 20.5V4.75A1.25 1.25 0 0 1 6.75 3.5Z"
          fill="#fff"
          stroke="#fff"
          strokeWidth={1}
        />
        <Line d="M8.6 11.25 11 13.65l4.5-4.8" stroke="#089ad0" strokeWidth={2} />
      </G>
    </>
  )),
  OnTheWayStatusIcon: drawn(badge, () => (
    <>
      <Slope from="#1771bc" to="#2c91e5" />
      {whiteTruck}
    </>
  )),
  OrdersIcon,
  PreparationStatusIcon: drawn(badge, () => (
    <>
      <Slope from="#ea9d0c" to="#ffb01c" />
      <G transform="translate(5 5)">
        <Path
          d="M6 8h12a1.25 1.25 0 0 1 1.25 1.1l1.1 9.75A1.5 1.5 0 0 1 18.85 20.5H5.15a1.5 1.5 0 0 1-1.5-1.65L4.75 9.1A1.25 1.25 0 0 1 6 8Z"
          fill="#fff"
          stroke="none"
        />
        <Line d="M8.5 8V6.75a3.5 3.5 0 0 1 7 0V8" stroke="#fff" />
        <Line d="M8.5 11.25a3.5 3.5 0 0 0 7 0" stroke="#ffb01d" />
      </G>
    </>
  )),
  TruckIcon: drawn(badge, () => (
    <>
      <Rect {...ground} fill="#005093" />
      {whiteTruck}
    </>
  )),
};
