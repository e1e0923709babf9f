import { useEffect, useState } from 'react';
import { Animated, type ImageStyle, type StyleProp } from 'react-native';

/** The sign of the start, which comes slowly nearer. */
export function SplashPicture({ style }: { style: StyleProp<ImageStyle> }) {
  const [scale] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const approach = Animated.timing(scale, {
      toValue: 1.08,
      duration: 2500,
      useNativeDriver: true,
    });
    approach.start();
    return () => approach.stop();
  }, [scale]);
  return (
    <Animated.Image
      source={require('../../../../../assets/splash.png')}
      style={[style, { transform: [{ scale }] }]}
      resizeMode="cover"
      accessibilityLabel="Norvanta"
    />
  );
}
