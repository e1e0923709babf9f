import { Image } from 'expo-image';

import type { PictureProps } from './types';

/** A picture from the network, which the phone keeps. */
export const Picture = ({ onLoad, ...props }: PictureProps) => (
  <Image
    {...props}
    placeholderContentFit={props.contentFit}
    onLoad={({ source }) => onLoad(source)}
  />
);
