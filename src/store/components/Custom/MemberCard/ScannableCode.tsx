import { View } from 'react-native';

import { Path, Svg } from '@/device/svg';

import type { Code } from './codes';

interface ScannableCodeProps {
  code: Code;
  label: string;
  width: number;
  height: number | `${number}%`;
}

/**
 * Draws a code in pure black on a ground of its own: a scanner sees nothing of the app's colours, and nothing of an
 * iPhone that inverts them, since not every till reads light on dark.
 */
export function ScannableCode({ code, label, width, height }: ScannableCodeProps) {
  const { rows, margin } = code;
  const columns = rows[0]!.length + 2 * margin.x;
  const lines = rows.length + 2 * margin.y;
  return (
    <View
      accessible
      role="img"
      aria-label={label}
      accessibilityIgnoresInvertColors
      style={{ width, height }}
    >
      <Svg
        aria-hidden
        width="100%"
        height="100%"
        viewBox={`0 0 ${columns} ${lines}`}
        preserveAspectRatio="none"
      >
        <Path fill="#FFFFFF" d={`M0 0h${columns}v${lines}H0z`} />
        <Path fill="#000000" d={darkSquares(code)} />
      </Svg>
    </View>
  );
}

/** All in one path, so that no light shines through between neighbours. */
const darkSquares = ({ rows, margin }: Code): string =>
  rows
    .flatMap((row, y) =>
      [...row.matchAll(/1+/g)].map(({ index, 0: { length } }) => {
        const start = `M${index + margin.x} ${y + margin.y}`;
        return `${start}h${length}v1h-${length}z`;
      }),
    )
    .join('');
