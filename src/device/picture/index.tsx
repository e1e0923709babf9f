import { Image } from 'expo-image';

import type { PictureProps } from './types';

/** A picture from the network, which the phone keeps. */
export const Picture = ({ keepsColours, onLoad, onError, ...props }: PictureProps) => (
  <Image
    {...props}
    accessibilityIgnoresInvertColors={keepsColours}
    placeholderContentFit={props.contentFit}
    onLoad={({ source }) => onLoad(source)}
    // Both phones name the status of an answer. Of a lost one there is none.
    onError={({ error }) => onError(/status code/.test(error))}
  />
);
