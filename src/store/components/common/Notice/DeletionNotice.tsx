/*
 * Draws a question with a cross, a "No" and a "Si" inside a NoticeModal. It keeps no state: the
 * caller shows and hides it and says when the deletion is under way, and the buttons only report
 * presses. Until the caller changes `isShown`, the notice stays.
 */
import { View } from 'react-native';

import type { Sheet } from '@/framework/documents';

import { icons } from '../Icons/icons';
import { Button, Text } from '../primitives';
import { NoticeBox } from './NoticeBox';
import { NoticeModal } from './NoticeModal';

interface DeletionNoticeProps {
  isShown: boolean;
  question: string;
  text: string;
  /**
   * Styles the parts here and is passed on to NoticeModal, which takes its `overlay` from it.
   */
  sheet: Sheet;
  /** The deletion is under way: nothing else can be pressed. */
  isDeleting?: boolean;
  onClose: () => void;
  /**
   * What it returns is neither awaited nor looked at here, so the caller has to handle a failure
   * and set `isDeleting`.
   */
  onDelete: () => unknown;
}

/** Asks whether something is really to be deleted. */
export function DeletionNotice(props: DeletionNoticeProps) {
  const { isShown, question, text, sheet, isDeleting = false, onDelete } = props;
  // The cross, the "No" button and the modal's own request to close, such as Android's back
  // button, come through here. The cross isn't disabled during a deletion, so this check is what
  // keeps the notice open then.
  const close = () => {
    if (!isDeleting) props.onClose();
  };
  return (
    <NoticeModal isShown={isShown} title={question} sheet={sheet} onClose={close}>
      <NoticeBox style={sheet.modalContainerDelete}>
        <View style={sheet.containerButtonExitCreateListCustom}>
          <Button style={sheet.buttonExitCreateList} accessibilityLabel="Cerrar" onPress={close}>
            <icons.ExitIcon />
          </Button>
        </View>
        <Text style={sheet.textModal} accessibilityRole="header">
          {question}
        </Text>
        <View style={sheet.containerTextDescription}>
          <Text style={sheet.textClearConfirmation}>{text}</Text>
        </View>
        <View style={sheet.containerButtonsDelete}>
          <Button style={sheet.buttonCancel} disabled={isDeleting} onPress={close}>
            <Text style={sheet.textButtonCancel}>No</Text>
          </Button>
          <Button style={sheet.buttonAcept} isLoading={isDeleting} onPress={onDelete}>
            <Text style={sheet.textAceptButton}>Si</Text>
          </Button>
        </View>
      </NoticeBox>
    </NoticeModal>
  );
}
