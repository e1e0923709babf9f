/*
 * Takes a written comment on the conversation and sends it. The text lives in a draft store that
 * belongs to the user, not in the component, so it outlasts closing the modal. Sending goes
 * through useBusy, which locks field and button meanwhile. Success empties the draft and then
 * calls onFinish; failure leaves the text in place and shows a note beside the counter.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useStore } from 'zustand';

import { useStyles } from '@/framework/styles/useStyles';
import { draftOf } from '@/state/chat/draftOf';
import { sendOpinion } from '@/state/chat/sendOpinion';
import { icons } from '@/store/components/common/Icons/icons';
import { InSheet, NoticeModal } from '@/store/components/common/Notice/NoticeModal';
import { Button, Input, LiveText, Text } from '@/store/components/common/primitives';
import { useBusy } from '@/store/components/common/useBusy';

interface CommentModalProps {
  userId: string;
  /**
   * Passed on to sendOpinion together with the user's id; nothing in the modal itself depends on
   * it.
   */
  isLoggedIn: boolean;
  onClose: () => void;
  /** Called once the comment was taken. */
  onFinish: () => void;
}

/**
 * Used twice, as the title given to NoticeModal and as the visible heading, so that both say the
 * same.
 */
const title = 'Tu opinión es muy importante para nosotros';
/**
 * Counts the text as typed, with the spaces around it. ' Muy amable ' shows 12/300, though only 10
 * characters are sent.
 */
const longest = 300;

/** Has customers say in their own words how the conversation was. */
export function CommentModal({ userId, isLoggedIn, onClose, onFinish }: CommentModalProps) {
  const sheet = useStyles('nua-chat');
  // Both user and 'comment' pick the draft, so customers don't see each other's text. The store
  // holds a bare string, which setState replaces outright.
  const draft = draftOf(userId, 'comment');
  const comment = useStore(draft);
  const [isBusy, run] = useBusy();
  const [hasFailed, setHasFailed] = useState(false);
  // Blanks alone count as empty: '  ' trims to '' and keeps the button disabled.
  const isDisabled = isBusy || !comment.trim();

  const send = () =>
    run(async () => {
      // Takes away the note of an earlier attempt, so that it doesn't stand there while the new
      // one is under way.
      setHasFailed(false);
      // Only the copy that is sent is trimmed; the draft keeps its spaces, so a failed attempt
      // leaves the field just as the customer typed it.
      if (await sendOpinion(userId, isLoggedIn, 'rating_comment', comment.trim())) {
        // Emptied only after the comment was taken, and before onFinish, so that opening the modal
        // again begins with an empty field.
        draft.setState('');
        onFinish();
      } else {
        console.warn('Error enviando comentario', new Error('Error al enviar el comentario'));
        setHasFailed(true);
      }
    });

  return (
    // It opens within the chat's sheet, not in a window of its own.
    <InSheet value>
      <NoticeModal
        isShown
        title={title}
        sheet={{ overlay: sheet.commentModalOverlay }}
        onClose={onClose}
      >
        <ScrollView
          style={sheet.commentModalContainer}
          contentContainerStyle={sheet.commentModalContent}
          keyboardShouldPersistTaps="handled"
        >
          <Button style={sheet.commentModalClose} accessibilityLabel="Cerrar" onPress={onClose}>
            <icons.ExitLastCravingIcon />
          </Button>
          <Text style={sheet.commentModalTitle} accessibilityRole="header">
            {title}
          </Text>
          <Text style={sheet.commentModalSubtitle}>
            A continuación puedes contarnos sobre tu experiencia al hablar con Nua.
          </Text>
          <Input
            styles={sheet.commentInput}
            accessibilityLabel="Tu comentario"
            placeholder="Escribe tu comentario aquí"
            placeholderTextColor="#9B9B9B"
            multiline
            maxLength={longest}
            editable={!isBusy}
            value={comment}
            onChangeText={(typed) => draft.setState(typed)}
          />
          <View style={sheet.commentFoot}>
            {hasFailed && (
              <LiveText style={[sheet.opinionProblem, sheet.commentProblem]}>
                No pudimos enviar tu comentario. Inténtalo otra vez.
              </LiveText>
            )}
            <Text style={sheet.commentCounter}>{`${comment.length}/${longest}`}</Text>
          </View>
          <Button
            style={[sheet.commentSendButton, isDisabled && sheet.commentSendButtonDisabled]}
            disabled={isDisabled}
            onPress={send}
          >
            <Text
              style={[
                sheet.commentSendButtonText,
                isDisabled && sheet.commentSendButtonTextDisabled,
              ]}
            >
              {isBusy ? 'Enviando…' : 'Enviar comentario'}
            </Text>
          </Button>
        </ScrollView>
      </NoticeModal>
    </InSheet>
  );
}
