import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { PictureProps } from './types';

/** Browsers keep pictures by themselves. */
export function Picture({ source, contentFit, style, blurRadius, ...props }: PictureProps) {
  const { accessibilityLabel, onLoad, onError } = props;
  const [failed, setFailed] = useState<string>();
  return (
    <View style={[styles.frame, style]}>
      {/* A browser would show its sign for a broken picture. */}
      {source && source !== failed ? (
        <img
          src={source}
          alt={accessibilityLabel}
          loading="lazy"
          style={{
            position: 'absolute',
            width: '100%',
            height: '100%',
            objectFit: contentFit,
            filter: blurRadius ? `blur(${blurRadius}px)` : undefined,
          }}
          onLoad={({ currentTarget: { naturalWidth: width, naturalHeight: height } }) =>
            onLoad({ width, height })
          }
          onError={() => {
            setFailed(source);
            onError();
          }}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
