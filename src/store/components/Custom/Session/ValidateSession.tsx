/*
 * Draws the notice that a session has ended, with a single button to sign in. `useValidateSession`
 * decides when it is shown and supplies the styles and the action, so this component holds no
 * state.
 */
import { View } from 'react-native';

import type { BlockNode } from '@/framework/documents';
import { endOfSession } from '@/state/token/sessionNotice';
import { icons } from '@/store/components/common/Icons/icons';
import { NoticeBox } from '@/store/components/common/Notice/NoticeBox';
import { NoticeModal } from '@/store/components/common/Notice/NoticeModal';
import { Button, Text } from '@/store/components/common/primitives';

import { useValidateSession, type ValidateSessionProps } from './useValidateSession';

interface ValidateSessionNode extends BlockNode {
  /**
   * `context` names the hook that signs out, and `style` the sheet for the notice.
   */
  props: ValidateSessionProps;
}

/** Tells a customer that their session has ended. There is no way past it but to the sign-in. */
export function ValidateSession({ props }: ValidateSessionNode) {
  // `onPress` signs out and then opens the sign-in. It serves the button and also the modal's
  // `onClose`, so dismissing the notice takes the same way.
  const { styles, showModal, onPress } = useValidateSession(props);
  return (
    <NoticeModal isShown={showModal} title={endOfSession} sheet={styles} onClose={onPress}>
      <NoticeBox style={styles.modalContainer}>
        <View style={styles.containerTextIcon}>
          <icons.ErrorIcon />
          <Text style={styles.textTitleModal} accessibilityRole="header">
            {endOfSession}
          </Text>
        </View>
        <View style={styles.containerButtonsModal}>
          <Button style={styles.buttonSignIn} onPress={onPress}>
            <Text style={styles.textSignInButton}>Ingresar</Text>
          </Button>
        </View>
      </NoticeBox>
    </NoticeModal>
  );
}
