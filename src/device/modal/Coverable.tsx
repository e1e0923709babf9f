import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { createContext, type ReactNode, use, useEffect } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

const CoverContext = createContext<ReactNode>(null);

/** Lays its value over the whole app, whatever is open there, until it is null again. */
export const CoverProvider = CoverContext;

export const useIsCovered = (): boolean => use(CoverContext) !== null;

/**
 * Lets the cover lie over its children. Each modal is a window of its own, and an iPhone opens none over another: so
 * the cover lies in each of them.
 */
export function Coverable({ children }: { children?: ReactNode }) {
  const cover = use(CoverContext);
  return (
    // The cover itself isn't covered.
    <Covered by={cover && <CoverContext value={null}>{cover}</CoverContext>}>
      {/* A modal has no tab bar at its foot, even if the screen that opened it has one. */}
      <BottomTabBarHeightContext value={undefined}>{children}</BottomTabBarHeightContext>
    </Covered>
  );
}

interface CoveredProps {
  /** Null while nothing lies over the children. */
  by: ReactNode;
  children?: ReactNode;
}

/** Keeps what is covered as it is, out of everybody's reach. */
export function Covered({ by: cover, children }: CoveredProps) {
  const isCovered = cover !== null;
  useEffect(() => {
    // A phone's keyboard would stay open over the cover, for a field that is out of sight.
    if (isCovered) Keyboard.dismiss();
  }, [isCovered]);
  return (
    <>
      <View style={styles.window} {...(isCovered && outOfReach)}>
        {children}
      </View>
      {isCovered && <View style={StyleSheet.absoluteFill}>{cover}</View>}
    </>
  );
}

/** The attributes that put something out of reach for screen readers, and for the keyboard of a browser. */
export const outOfReach: object = { 'aria-hidden': true, inert: true };

const styles = StyleSheet.create({ window: { flex: 1 } });
