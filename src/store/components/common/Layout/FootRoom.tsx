import { View, type ViewProps } from 'react-native';

import { useFootRoom } from './useFootRoom';
import { useIsKeyboardOpen } from './useIsKeyboardOpen';

/**
 * What stands at the foot of a screen, such as a bar with its main button. It grows by what the system draws there, so
 * that all in it can be pressed.
 */
export function FootRoom({ style, ...props }: ViewProps) {
  const withRoom = useFootRoom(style);
  // An open keyboard covers the system's buttons, so they need no room.
  const isTyping = useIsKeyboardOpen();
  return <View {...props} style={isTyping ? style : withRoom} />;
}
