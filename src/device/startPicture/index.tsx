import { Image } from 'react-native';

import { windowSize } from '../window';

const { width, height } = windowSize();

/** What the system showed while it opened the app. */
export const StartPicture = () => (
  <Image
    source={require('../../../assets/splash.png')}
    style={{ width, height }}
    resizeMode="cover"
  />
);
