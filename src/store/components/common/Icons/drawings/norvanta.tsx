import { Path, Rect } from 'react-native-svg';

import { drawn } from '../drawing';

/** The store's sign on a white plate, so that it stands on the brand's red too. */
const IconNorvantaUncovered = drawn({ width: 69.595, height: 42, fill: '#d9000d' }, () => (
  <>
    <Rect width={69.595} height={42} rx={21} fill="#fff" stroke="none" />
    <Path
      d="M21.8 35V20a13 13 0 0 1 26 0v15a3 3 0 0 1-6.5 0V20a6.5 6.5 0 0 0-13 0v15a3 3 0 0 1-6.5 0Z"
      stroke="none"
    />
    <Path d="M30.5 36c0-5.5 3.2-9 8.6-9 0 5.5-3.2 9-8.6 9Z" fill="#004c9b" stroke="none" />
  </>
));

export const norvanta = { IconNorvantaUncovered };
