import { Image } from 'expo-image';
import type { ComponentType } from 'react';

import type { PictureProps } from './types';

/** A picture from the network, which the phone keeps. */
export const Picture = Image as unknown as ComponentType<PictureProps>;
