import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { icons } from '../Icons/icons';

/** The sign at the front of bad news: a white X, or what it is given. */
export const RedSquare = ({ children = cross }: { children?: ReactNode }) => (
  <View style={styles.square}>{children}</View>
);

const cross = <icons.CloseIcon fill="#fff" stroke="#fff" strokeWidth={2} />;

const styles = StyleSheet.create({
  square: {
    width: 38,
    height: 38,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#E30613',
  },
});
