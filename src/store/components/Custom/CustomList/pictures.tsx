import { Circle, Path } from '@/device/svg';
import { scaled } from '@/store/components/common/Icons/drawing';
import { colours } from '@/theme/looks';

/** A list with a plus. */
export const ListAltAdd = scaled(
  ({ color = colours.choice, stroke = color, strokeWidth = 0.1 }) => (
    <Path
      d={sheet + entries + sheetPlus}
      fill={color}
      fillRule="evenodd"
      stroke={stroke}
      strokeWidth={strokeWidth}
    />
  ),
  { width: 15.3, height: 16.1 },
);

const sheet =
  'M1.9.4h9.9a1.5 1.5 0 0 1 1.5 1.5v6.3h-1.4V2.1a.3.3 0 0 0-.3-.3H2.1a.3.3 0 0 0-.3.3v9.5a.3.3 0 0 0 .3.3h6.1v1.4H1.9a1.5 1.5 0 0 1-1.5-1.5V1.9A1.5 1.5 0 0 1 1.9.4Z';
const entries =
  'M3.3 3.4h1.4v1.4H3.3ZM5.8 3.4h4.6v1.4H5.8ZM3.3 6.2h1.4v1.4H3.3ZM5.8 6.2h4.6v1.4H5.8ZM3.3 9h1.4v1.4H3.3ZM5.8 9h2.8v1.4H5.8Z';
const sheetPlus = 'M11.7 10.4h1.4v2.1h2.1v1.4h-2.1V16h-1.4v-2.1H9.6v-1.4h2.1Z';

/** A cart with a plus above it, where a list has no picture to show. */
export const AddItemList = scaled(
  ({ color = colours.choice, stroke = color, strokeWidth = 0.5 }) => (
    <>
      <Path d={cart} fill={color} stroke={stroke} strokeWidth={strokeWidth} />
      <Circle cx={6.4} cy={19} r={1.6} fill={color} stroke={stroke} strokeWidth={strokeWidth} />
      <Circle cx={15.2} cy={19} r={1.6} fill={color} stroke={stroke} strokeWidth={strokeWidth} />
      <Path
        d="M11.6 1.9v6M8.6 4.9h6"
        fill="none"
        stroke={stroke}
        strokeWidth={Number(strokeWidth) * 3.6}
        strokeLinecap="round"
      />
    </>
  ),
  { width: 20.024, height: 21.15 },
);

const cart =
  'M1.1 1.2h2.1a.9.9 0 0 1 .85.6L7.3 11h8.1l3-5.4a.85.85 0 0 1 1.3.8l-3 5.8a1.7 1.7 0 0 1-1.5.9H6.9l-1 1.8h11.2a.85.85 0 0 1 0 1.7H5.3a1.4 1.4 0 0 1-1.2-2.1l1.5-2.7L2.6 2.9H1.1a.85.85 0 0 1 0-1.7Z';
