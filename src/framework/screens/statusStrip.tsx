import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { type ColorValue, processColor, StatusBar } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { create } from 'zustand';

/** The grounds of all headers in front. While screens change, there are those of both. */
const useGrounds = create<{ all: { colour: ColorValue }[] }>(() => ({ all: [] }));

const useUppermost = () => useGrounds(({ all }) => all[0]?.colour);

/** Has a header go on behind the status bar in this colour, while its screen is in front. The uppermost one counts. */
export function useStatusStrip(colour: ColorValue | undefined): void {
  useFocusEffect(
    useCallback(() => {
      if (!colour) return undefined;
      const ground = { colour };
      useGrounds.setState(({ all }) => ({ all: [...all, ground] }));
      return () =>
        useGrounds.setState(({ all }) => ({ all: all.filter((each) => each !== ground) }));
    }, [colour]),
  );
}

/** Keeps the app clear of the status bar. It is white above a screen without a header. */
export const StatusStrip = () => (
  <SafeAreaView edges={['top']} style={{ backgroundColor: useUppermost() }} />
);

/** Draws the system's signs, such as the clock, dark or white, whichever can be seen on the strip. */
export const StatusSigns = () => <SignsOn ground={useUppermost()} />;

/** Draws the signs so that they can be seen on this ground, for something that covers the strip while it is there. */
export const SignsOn = ({ ground }: { ground: ColorValue | undefined }) => (
  <StatusBar
    translucent
    backgroundColor="transparent"
    barStyle={isDark(ground) ? 'light-content' : 'dark-content'}
  />
);

function isDark(colour: ColorValue | undefined): boolean {
  const value = processColor(colour);
  if (typeof value !== 'number') return false;
  const [red = 0, green = 0, blue = 0] = [16, 8, 0].map((bits) => (value >>> bits) & 255);
  return red * 0.299 + green * 0.587 + blue * 0.114 < 150;
}
