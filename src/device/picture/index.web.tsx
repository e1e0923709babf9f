import { type CSSProperties, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { PictureProps } from './types';

/** Browsers keep pictures by themselves. */
export function Picture({ source, placeholder, contentFit, style, ...props }: PictureProps) {
  const { blurRadius, accessibilityLabel, onLoad, onError } = props;
  const [loaded, setLoaded] = useState<string>();
  const [failed, setFailed] = useState<string>();
  const look: CSSProperties = {
    position: 'absolute',
    width: '100%',
    height: '100%',
    objectFit: contentFit,
    filter: blurRadius ? `blur(${blurRadius}px)` : undefined,
  };
  return (
    <View style={[styles.frame, style]}>
      {placeholder && loaded !== source ? <img src={placeholder} alt="" style={look} /> : null}
      {/* A browser would show its sign for a broken picture. */}
      {source && source !== failed ? (
        <img
          src={source}
          alt={accessibilityLabel}
          loading="lazy"
          style={look}
          onLoad={({ currentTarget: { naturalWidth: width, naturalHeight: height } }) => {
            setLoaded(source);
            onLoad({ width, height });
          }}
          onError={() => {
            setFailed(source);
            // A browser doesn't say why.
            onError(true);
          }}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
