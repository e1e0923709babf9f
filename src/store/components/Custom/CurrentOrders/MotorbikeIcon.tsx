import { G, Rect } from '@/device/svg';
import { drawn, Line } from '@/store/components/common/Icons/drawing';

/** The sign of an express order that is on its way. */
export const MotorbikeIcon = drawn({ width: 34, height: 34 }, () => (
  <>
    <Rect width={34} height={34} rx={6} fill="#2c91e5" />
    <G transform="translate(5 5)">
      {/* the box and the wheels */}
      <Line d="M3 6.5h6.5v4.5H3Z" fill="#fff" stroke="#fff" />
      <Line
        d="M8.75 17.5a2.25 2.25 0 1 1-4.5 0 2.25 2.25 0 0 1 4.5 0ZM20.75 17.5a2.25 2.25 0 1 1-4.5 0 2.25 2.25 0 0 1 4.5 0Z"
        stroke="#fff"
      />
      {/* the body, the fork and the handlebar */}
      <Line
        d="M2.75 14.5c.9-1 2.2-1.5 3.75-1.5h4l1.5 3.25h2.25L16 11M13.5 5.5h2.25l2.75 9.5M8.75 17.5h5.5"
        stroke="#fff"
      />
    </G>
  </>
));
