import { useId } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Circle, Defs, G, LinearGradient, Path, Rect, Stop, Svg } from '@/device/svg';
import { useFootInset } from '@/store/components/common/Layout/useFootRoom';

/** The ground at its upper edge. */
export const topColour = '#D9000D';

/** A full bag below the store's arch, on red: behind the welcome's words and above its buttons. */
export function WalkthroughPicture() {
  // Each welcome needs an id of its own: a browser would take the gradient of a hidden one, and paint nothing.
  const ground = useId();
  const { fontScale } = useWindowDimensions();
  const between = {
    // Large letters reach further down.
    top: `${20 * Math.max(1, fontScale)}%`,
    // The buttons below it are raised as much.
    marginBottom: useFootInset(),
  } as const;
  return (
    <>
      <Svg style={StyleSheet.absoluteFill} width="100%" height="100%">
        <Defs>
          <LinearGradient id={ground} x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0" stopColor={topColour} />
            <Stop offset="1" stopColor="#8F0009" />
          </LinearGradient>
        </Defs>
        <Rect width="100%" height="100%" fill={`url(#${ground})`} />
      </Svg>
      <View style={[styles.drawing, between]}>
        <Svg
          width="100%"
          height="100%"
          viewBox="24 130 312 286"
          preserveAspectRatio="xMidYMax meet"
        >
          {/* the sign's arch */}
          <Path
            d="M60 412V286a120 120 0 0 1 240 0v126"
            fill="none"
            stroke="#fff"
            strokeOpacity=".1"
            strokeWidth="56"
          />
          <Path d="M88 412V286a92 92 0 0 1 184 0v126Z" fill="#fff" fillOpacity=".08" />
          {/* leaves behind */}
          <Path d="M150 300c-16-30-12-62 8-84 14 24 16 56 4 84Z" fill="#3E8E41" />
          <Path d="M168 300c-4-36 8-66 34-82 6 30-4 62-24 84Z" fill="#5BAF5E" />
          <Path
            d="M158 292c-2-24 0-44 3-60M180 294c2-26 9-46 17-60"
            stroke="#fff"
            strokeOpacity=".35"
            strokeWidth="2"
            fill="none"
            strokeLinecap="round"
          />
          {/* bread */}
          <Path d="M206 312l24-92c3-11 12-16 21-13s13 12 10 22l-27 90Z" fill="#E8A84C" />
          <Path
            d="M232 236l16 10M226 258l17 10M220 280l17 10"
            stroke="#B9772A"
            strokeWidth="4"
            strokeLinecap="round"
          />
          {/* milk */}
          <Path d="M108 268l10-22h30l10 22v60h-50Z" fill="#fff" />
          <Path d="M118 246h30v-12h-30Z" fill="#DCE9F5" />
          <Path d="M108 288h50v20h-50Z" fill="#005CA9" />
          {/* bag */}
          <Path d="M104 306h152l-10 106H114Z" fill="#F2C879" />
          <Path d="M104 306h152l-2 18H106Z" fill="#E3B25C" />
          <Path
            d="M161 386v-22a19 19 0 0 1 38 0v22"
            fill="none"
            stroke="#E30613"
            strokeWidth="12"
            strokeLinecap="round"
          />
          {/* front goods */}
          <G>
            <Path
              d="M262 412c-20 0-32-14-32-30 0-17 13-27 22-40 6-9 16-10 22-1 9 13 21 24 21 41 0 17-13 30-33 30Z"
              fill="#2F6B3A"
            />
            <Path
              d="M262 405c-16 0-25-11-25-23 0-14 12-23 20-35 4-6 9-6 13 0 7 11 18 21 18 35 0 13-10 23-26 23Z"
              fill="#DDE58A"
            />
            <Circle cx="262" cy="384" r="12" fill="#8A5A33" />
          </G>
          <G>
            <Circle cx="92" cy="388" r="24" fill="#FF6B3D" />
            <Path
              d="M92 366c-6-2-12 0-15 4 6 3 11 2 15-4Zm0 0c4-4 10-5 15-2-4 5-10 6-15 2Z"
              fill="#3E8E41"
            />
            <Path
              d="M78 384c1-6 4-9 9-11"
              stroke="#fff"
              strokeOpacity=".6"
              strokeWidth="3"
              fill="none"
              strokeLinecap="round"
            />
          </G>
          <Path
            d="M36 412h288"
            stroke="#fff"
            strokeOpacity=".25"
            strokeWidth="3"
            strokeLinecap="round"
          />
        </Svg>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  drawing: { position: 'absolute', left: 0, right: 0, bottom: '35%' },
});
