import { ImageBackground } from 'react-native';

import type { PictureGround as onPhones } from './PictureGround';

export const PictureGround: typeof onPhones = (props) => <ImageBackground {...props} />;
