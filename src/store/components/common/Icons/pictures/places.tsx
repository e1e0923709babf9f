/*
 * Draws the pictures for addresses, maps, delivery and shops. A picture made of one path goes
 * through `lined`; one that adds circles goes through `inked`, whose callback has to give the ink
 * to each shape by itself. The pin is shared by joining further path data to it.
 */
import { Circle } from '@/device/svg';

import { Line } from '../drawing';
import { inked, lined } from './inked';

/**
 * It ends with `Z`, and whatever is joined to it must begin with an absolute `M`. The head is
 * centred near (12, 10), where the cross and the ring are drawn.
 */
const pin = 'M12 21.25c4.75-4.4 7.25-8 7.25-11.3a7.25 7.25 0 0 0-14.5 0c0 3.3 2.5 6.9 7.25 11.3Z';

/**
 * One closed outline that includes the door, a gap from 9.75 to 14.25 in the bottom edge.
 */
export const house =
  'M4 10.25l8-6.5 8 6.5v8.75a1.25 1.25 0 0 1-1.25 1.25h-4.5v-5.75h-4.5v5.75h-4.5A1.25 1.25 0 0 1 4 19Z';

/**
 * The wheels of `DeliveryIcon` have no fill, so the van's outline stops around them: its floor is
 * open from 4.75 to 9.25, and the left wheel reaches from 4.9 to 9.1.
 */
export const places = {
  DeleteAddress: lined(`${pin}M9.75 7.75l4.5 4.5M14.25 7.75l-4.5 4.5`),
  DeliveryIcon: inked((ink) => (
    <>
      <Line
        d="M4.75 17h-1a1 1 0 0 1-1-1V6.75a1 1 0 0 1 1-1h9.5a1 1 0 0 1 1 1V17H9.25M14.25 9.5h3.1a1 1 0 0 1 .8.4l2.9 3.8a1 1 0 0 1 .2.6V16a1 1 0 0 1-1 1h-.75"
        stroke={ink}
      />
      <Circle cx={7} cy={17.25} r={2.1} fill="none" stroke={ink} strokeWidth={1.75} />
      <Circle cx={17.25} cy={17.25} r={2.1} fill="none" stroke={ink} strokeWidth={1.75} />
    </>
  )),
  Gps: inked((ink) => (
    <>
      <Line
        d="M12 18.75a6.75 6.75 0 1 0 0-13.5 6.75 6.75 0 0 0 0 13.5ZM12 2.5v2.75M12 18.75v2.75M2.5 12h2.75M18.75 12h2.75"
        stroke={ink}
      />
      <Circle cx={12} cy={12} r={2.5} fill={ink} stroke="none" />
    </>
  )),
  HomeIconAddress: lined(house),
  IconDrawerEditAddress: lined(
    'M10.25 19.6C6.75 16.1 4.75 12.9 4.75 9.95a7.25 7.25 0 0 1 14.2-2M12 12.2a2.25 2.25 0 1 0 0-4.5 2.25 2.25 0 0 0 0 4.5ZM13 20.75l.5-2.9 5.4-5.4a1.7 1.7 0 0 1 2.4 2.4l-5.4 5.4Z',
  ),
  MapPinVariant: lined(`${pin}M12 12.6a2.6 2.6 0 1 0 0-5.2 2.6 2.6 0 0 0 0 5.2Z`),
  PinMap: inked((ink) => (
    <>
      <Line
        d="M12 16.5c3.2-3.1 4.9-5.6 4.9-8a4.9 4.9 0 0 0-9.8 0c0 2.4 1.7 4.9 4.9 8ZM6.9 14.2c-2.1.6-3.4 1.5-3.4 2.6 0 2 3.8 3.6 8.5 3.6s8.5-1.6 8.5-3.6c0-1.1-1.3-2-3.4-2.6"
        stroke={ink}
      />
      <Circle cx={12} cy={8.5} r={1.5} fill={ink} stroke="none" />
    </>
  )),
  ShopIcon: lined(
    'M5.25 3.75h13.5L21 8.75a3 3 0 0 1-6 0 3 3 0 0 1-6 0 3 3 0 0 1-6 0ZM4.75 11.75v7.5a1 1 0 0 0 1 1h12.5a1 1 0 0 0 1-1v-7.5M9.5 20.25v-5h5v5',
  ),
};
