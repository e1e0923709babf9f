/*
 * Asks for a mark and passes it on once it has been sent. The mark itself is kept by the parent
 * and comes back as savedValue, which locks the faces and offers the comment. Only being busy and
 * having failed are state of this component, so a failed attempt leaves the faces open for
 * another.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useStyles } from '@/framework/styles/useStyles';
import { sendOpinion } from '@/state/chat/sendOpinion';
import { icons } from '@/store/components/common/Icons/icons';
import { Button, LiveText, Text } from '@/store/components/common/primitives';
import { useBusy } from '@/store/components/common/useBusy';

export interface ChatCalificationProps {
  califications: string[];
  userId: string;
  isLoggedIn: boolean;
  /** The mark that the customer has given this conversation. */
  savedValue?: string;
  onSaveValue: (value: string) => void;
  onOpenComment: () => void;
}

/**
 * The keys are the values that are sent as the mark, and the names are what a screen reader says.
 */
const faces = new Map([
  ['1', { name: 'Muy mala', Active: icons.VeryBadIcon, Inactive: icons.VeryBadBwIcon }],
  ['2', { name: 'Mala', Active: icons.BadIcon, Inactive: icons.BadBwIcon }],
  ['3', { name: 'Regular', Active: icons.NeutralIcon, Inactive: icons.NeutralBwIcon }],
  ['4', { name: 'Buena', Active: icons.GoodIcon, Inactive: icons.GoodBwIcon }],
  ['5', { name: 'Muy buena', Active: icons.VeryGoodIcon, Inactive: icons.VeryGoodBwIcon }],
]);

/** Five faces to say how the conversation was. */
export function ChatCalification(props: ChatCalificationProps) {
  const { califications, userId, isLoggedIn, savedValue, onSaveValue } = props;
  const sheet = useStyles('nua-chat');
  const [isBusy, run] = useBusy();
  const [hasFailed, setHasFailed] = useState(false);
  // Values without a face are dropped: ['1', '6'] leaves one face, and a list with no known value
  // draws nothing.
  const marks = califications.filter((value) => faces.has(value));
  if (!marks.length) return null;

  const isRated = savedValue !== undefined;
  const rate = (value: string) =>
    run(async () => {
      setHasFailed(false);
      // The parent hears of the mark after it was taken, so a face isn't shown as chosen when
      // sending it failed.
      if (await sendOpinion(userId, isLoggedIn, 'rating', value)) onSaveValue(value);
      else {
        console.warn('Error enviando calificación', new Error('Error al enviar la calificación'));
        setHasFailed(true);
      }
    });

  return (
    <View style={sheet.calificationsContainer}>
      <View
        style={sheet.calificationsRow}
        accessibilityRole="radiogroup"
        accessibilityLabel="Califica la conversación"
      >
        {marks.map((value) => {
          // The lookup can't miss, since marks holds only keys of faces.
          const { name, Active, Inactive } = faces.get(value)!;
          // At first all faces are in colour, and while a mark is being sent none is. With '4'
          // saved, "Buena" alone is in colour.
          const isInColour = isRated ? value === savedValue : !isBusy;
          const Face = isInColour ? Active : Inactive;
          return (
            <Button
              key={value}
              style={[sheet.calificationItem, (isRated || isBusy) && sheet.calificationDisabled]}
              accessibilityRole="radio"
              accessibilityLabel={name}
              aria-checked={value === savedValue}
              disabled={isRated || isBusy}
              onPress={() => rate(value)}
            >
              <Face {...sheet.calificationIcon} viewBox="0 0 49 49" />
            </Button>
          );
        })}
      </View>
      <View style={sheet.calificationsFoot}>
        {hasFailed && (
          <LiveText style={sheet.opinionProblem}>
            No pudimos enviar tu calificación. Inténtalo otra vez.
          </LiveText>
        )}
        {isRated && (
          <Button style={sheet.commentCTA} onPress={props.onOpenComment}>
            <Text style={sheet.commentCTAText}>Deja tu comentario</Text>
          </Button>
        )}
      </View>
    </View>
  );
}
