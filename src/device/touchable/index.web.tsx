import {
  StyleSheet,
  TouchableOpacity as BrowserTouchable,
  type TouchableOpacityProps,
  View,
} from 'react-native';

type Slop = Exclude<TouchableOpacityProps['hitSlop'], null | undefined>;

/**
 * A browser presses only what it draws, so an unseen area lies where the `hitSlop` is. And what is pressed shows it at
 * once, as on phones: a short tap would be over before.
 */
export function TouchableOpacity({ hitSlop, children, ...props }: TouchableOpacityProps) {
  return (
    <BrowserTouchable delayPressIn={0} {...props}>
      {!!hitSlop && !props.disabled && <View style={[styles.around, edges(hitSlop)]} />}
      {children}
    </BrowserTouchable>
  );
}

function edges(slop: Slop) {
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof slop === 'number' ? { top: slop, right: slop, bottom: slop, left: slop } : slop;
  return { top: -top, right: -right, bottom: -bottom, left: -left };
}

const styles = StyleSheet.create({ around: { position: 'absolute' } });
