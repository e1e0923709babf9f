/*
 * Shows a modal with the texts it is given and two ways out. The main button leads to `linkButton`
 * and leaves the user's record alone; closing clears the record and leads a blocked customer back
 * to signing in. The owner holds whether the modal is shown, so both ways first report that
 * through `setShowModal`.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { useCommons } from '@/framework/commerce/useCommons';
import { useStyles } from '@/framework/styles/useStyles';
import { NoticeBox } from '@/store/components/common/Notice/NoticeBox';
import { NoticeModal } from '@/store/components/common/Notice/NoticeModal';
import { Button, Text } from '@/store/components/common/primitives';

export interface ModalTexts {
  title: string;
  text: string;
  textButton: string;
  /** Where the main button leads. */
  linkButton: string;
  /** Where closing it leads a blocked customer. */
  linkButtonBack?: string;
}

interface BlockedUserModalProps {
  propsBlockedUser: ModalTexts;
  showModal: boolean;
  setShowModal: (isShown: boolean) => void;
  style: string;
}

/** Tells who has entered something wrong too often what they can do instead. */
export function BlockedUserModal(props: BlockedUserModalProps) {
  const { propsBlockedUser: texts, showModal, setShowModal, style } = props;
  const sheet = useStyles(style);
  const { StateMachine, Navigation } = useCommons();

  // No CLEAR_USER here: a customer who was only warned keeps their record on the way to another
  // password.
  function goOn() {
    setShowModal(false);
    Navigation.linkTo(texts.linkButton);
  }

  function close() {
    setShowModal(false);
    // Read before CLEAR_USER below, which takes the message out of the record: afterwards nobody
    // would count as blocked.
    const user = StateMachine.getData('authentication')?.context.user;
    // Who was only warned, with the message 'WrongCredentials', stays on the screen and can try
    // again.
    if (user?.message === 'BlockedUser') {
      Navigation.linkTo(texts.linkButtonBack ?? '/auth/signin/classic');
    }
    StateMachine.send('authentication', 'CLEAR_USER');
  }

  return (
    <NoticeModal
      isShown={showModal}
      title={texts.title}
      sheet={{ overlay: sheet.backgroundModal }}
      onClose={close}
    >
      <Pressable style={StyleSheet.absoluteFill} accessibilityLabel="Cerrar" onPress={close} />
      <NoticeBox style={sheet.modalContainer}>
        <Text style={sheet.titleModal} accessibilityRole="header">
          {texts.title}
        </Text>
        <Text style={sheet.textModal}>{texts.text}</Text>
        <View style={sheet.buttonContainerMain}>
          <Button style={sheet.buttonContainer} onPress={goOn}>
            <Text style={sheet.buttonText}>{texts.textButton}</Text>
          </Button>
        </View>
        <View style={sheet.buttonContainerMainExitModal}>
          <Button style={sheet.buttonContainerExitModal} onPress={close}>
            <Text style={sheet.buttonTextExitModal}>Volver</Text>
          </Button>
        </View>
      </NoticeBox>
    </NoticeModal>
  );
}
