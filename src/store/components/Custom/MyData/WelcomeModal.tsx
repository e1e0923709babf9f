/*
 * Shows a card with a picture, a title, a message and a button that leads to the programme's
 * benefits. It can be driven in two ways: a parent that passes setShowModal decides when it
 * closes, and without one the modal remembers that by itself. Both the close button and
 * NoticeModal's onClose end in the same close function.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { linkTo } from '@/framework/navigation/linkTo';
import { CloseDisc } from '@/store/components/common/Notice/CloseDisc';
import { NoticeModal } from '@/store/components/common/Notice/NoticeModal';
import { Button, Image, Text } from '@/store/components/common/primitives';
import { colours, corners, mainButton, mainButtonText, texts, touchSize } from '@/theme/looks';

/**
 * The part that a document can supply. MyDataForm spreads it first and sets showModal and
 * setShowModal after it, so the document can't override those two.
 */
export interface Welcome {
  imageUrl?: string;
  title?: string;
  message?: string;
}

interface WelcomeModalProps {
  props?: Welcome & {
    showModal?: boolean;
    /** Missing when the modal is a block of a document: then it closes by itself. */
    setShowModal?: (isShown: boolean) => void;
  };
}

/** Welcomes a new member of the loyalty programme. */
export function WelcomeModal({ props = {} }: WelcomeModalProps) {
  // Without props, showModal is false and nothing is shown.
  const { imageUrl, title = '', message, showModal = false, setShowModal } = props;
  // Used when there is no setShowModal. It is never set back, so a modal closed this way stays
  // closed until it is mounted anew, even if showModal remains true.
  const [isClosed, setClosed] = useState(false);
  // With a parent's setter, isClosed stays false, so the parent can show the modal again later.
  const close = () => (setShowModal ? setShowModal(false) : setClosed(true));
  return (
    <NoticeModal isShown={showModal && !isClosed} title={title} sheet={styles} onClose={close}>
      <View style={styles.card}>
        <Image src={imageUrl} height="35%" resizeMode="cover" />
        <Button style={styles.close} accessibilityLabel="Cerrar" onPress={close}>
          <CloseDisc />
        </Button>
        {/* With large letters the text needs more room than the card has. */}
        <ScrollView contentContainerStyle={styles.text}>
          <Text style={styles.title} accessibilityRole="header">
            {title}
          </Text>
          <Text style={styles.message}>{message}</Text>
          <Button
            style={mainButton}
            accessibilityLabel="Conoce los beneficios"
            onPress={() => linkTo('/know-more-qp')}
          >
            <Text style={mainButtonText}>Conoce los beneficios</Text>
          </Button>
        </ScrollView>
      </View>
    </NoticeModal>
  );
}

/**
 * The whole sheet is also handed to NoticeModal, which is why overlay stands here though this
 * component doesn't use it by name. The card has a fixed share of the height, 61%, with 35% of
 * that for the picture; the text scrolls in what is left.
 */
const styles = StyleSheet.create({
  overlay: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
  card: {
    width: '90%',
    height: '61%',
    borderRadius: corners.sheet,
    overflow: 'hidden',
    backgroundColor: colours.ground,
  },
  close: {
    position: 'absolute',
    top: 4,
    right: 4,
    alignItems: 'center',
    justifyContent: 'center',
    width: touchSize,
    height: touchSize,
  },
  text: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'space-evenly',
    gap: 8,
    padding: 16,
  },
  title: {
    ...texts.screenTitle,
    fontFamily: 'Montserrat-ExtraBold',
    textAlign: 'center',
    color: colours.choice,
  },
  message: { ...texts.body, lineHeight: 20, textAlign: 'center' },
});
