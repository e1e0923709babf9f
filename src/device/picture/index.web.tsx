import { StyleSheet, View } from 'react-native';

import type { PictureProps } from './types';

/** Browsers keep pictures by themselves. */
export function Picture({ source, contentFit, style, ...props }: PictureProps) {
  const { accessibilityLabel, onLoad, onError } = props;
  return (
    <View style={[styles.frame, style]}>
      {source ? (
        <img
          src={source}
          alt={accessibilityLabel}
          loading="lazy"
          style={{ position: 'absolute', width: '100%', height: '100%', objectFit: contentFit }}
          onLoad={onLoad}
          onError={onError}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
