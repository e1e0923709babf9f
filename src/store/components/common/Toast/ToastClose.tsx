import { StyleSheet } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { icons } from '../Icons/icons';
import { Button } from '../primitives';

interface ToastCloseProps {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The button at the end of a toast's card. */
export const ToastClose = ({ onPress, style }: ToastCloseProps) => (
  <Button style={[styles.button, style]} accessibilityLabel="Cerrar el aviso" onPress={onPress}>
    <icons.ExitIcon width={15} height={15} />
  </Button>
);

const styles = StyleSheet.create({
  // Takes touches on 44 points, most of them towards the text, but only 15 points of room.
  button: {
    paddingVertical: 15,
    marginVertical: -15,
    paddingLeft: 24,
    marginLeft: -24,
    paddingRight: 5,
    marginRight: -5,
  },
});
