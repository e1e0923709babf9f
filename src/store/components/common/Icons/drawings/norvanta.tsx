import { G, Rect } from '@/device/svg';

import { drawn } from '../drawing';
import { Sign } from '../Logo';

const red = '#d9000d';

export const norvanta = {
  /** The store's sign on a white plate, so that it stands on the brand's red too. */
  IconNorvantaUncovered: drawn({ width: 69.595, height: 42, fill: red }, ({ fill = red }) => (
    <>
      <Rect width={69} height={42} rx={21} fill="#fff" stroke="none" />
      <G transform="translate(14.8 .9) scale(.82)">
        <Sign color={fill} leaf="#004c9b" />
      </G>
    </>
  )),
};
