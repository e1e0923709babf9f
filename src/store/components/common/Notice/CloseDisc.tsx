import { StyleSheet, View } from 'react-native';

import { icons } from '@/store/components/common/Icons/icons';
import { colours } from '@/theme/looks';

/** The sign of a button that closes a notice, to be seen on any picture. */
export const CloseDisc = () => (
  <View style={styles.disc}>
    <icons.ExitIcon width={12} height={12} color={colours.ground} />
  </View>
);

const styles = StyleSheet.create({
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 28,
    height: 28,
    borderRadius: 14,
    backgroundColor: colours.quiet,
  },
});
