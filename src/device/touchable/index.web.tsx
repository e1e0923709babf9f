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
    <BrowserTouchable delayPressIn={0} {...props} {...hearFurtherKey(props)}>
      {!!hitSlop && !props.disabled && <View style={[styles.around, edges(hitSlop)]} />}
      {children}
    </BrowserTouchable>
  );
}

/**
 * What presses besides the keys that the library knows of. It leaves links to the browser, and that follows none
 * without an address.
 */
const furtherKeys: Record<string, string> = { link: 'Enter', checkbox: ' ', radio: ' ' };

function hearFurtherKey({ accessibilityRole, disabled, onPress }: TouchableOpacityProps): object {
  const key = furtherKeys[accessibilityRole ?? ''];
  if (!key || disabled) return {};
  return {
    onKeyDownCapture(event: any) {
      if (event.key !== key || event.target !== event.currentTarget) return;
      event.preventDefault();
      event.stopPropagation();
      onPress?.(event);
    },
  };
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
