import { Animated, View } from 'react-native';

import { useStyles } from '@/framework/styles/useStyles';
import { useTurns } from '@/store/components/common/Loading/useTurns';
import { LiveText, Text } from '@/store/components/common/primitives';

interface WaitingRowProps {
  note: string;
  /** Whether the assistant has answered. From then on screen readers don't say that she is writing. */
  hasAnswered: boolean;
}

/** Says that the assistant is at work, and on what if she has told. */
export function WaitingRow({ note, hasAnswered }: WaitingRowProps) {
  const sheet = useStyles('nua-chat');
  const Words = hasAnswered && !note ? Text : LiveText;
  return (
    <View style={sheet.botMessageContainer}>
      <View style={[sheet.botBubble, sheet.waitingBubble]}>
        <Dots />
        <Words style={sheet.waitingText}>{note || 'Escribiendo…'}</Words>
      </View>
    </View>
  );
}

/** Three dots that rise one after the other, again and again. */
function Dots() {
  const sheet = useStyles('nua-chat');
  const turn = useTurns(1400);
  return (
    <View style={sheet.dots}>
      {[0, 0.12, 0.24].map((start) => {
        const inputRange = [0, start + 0.01, start + 0.18, start + 0.4, 1];
        return (
          <Animated.View
            key={start}
            style={[
              sheet.dot,
              {
                opacity: turn.interpolate({ inputRange, outputRange: [0.4, 0.4, 1, 0.4, 0.4] }),
                transform: [
                  { translateY: turn.interpolate({ inputRange, outputRange: [0, 0, -3, 0, 0] }) },
                ],
              },
            ]}
          />
        );
      })}
    </View>
  );
}
