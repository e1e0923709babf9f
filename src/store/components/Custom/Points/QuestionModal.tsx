/*
 * Shows a dialog with a picture, a heading and a text on earning and using points. The caller
 * holds whether it is open; the dialog only ever asks to be closed, through setShowModal(false).
 * The picture and text scroll together, while the cross lies outside the ScrollView and so stays
 * within reach however long the text grows with larger fonts.
 */
import { ScrollView, View } from 'react-native';

import { settings } from '@/device/settings';
import { useStyles } from '@/framework/styles/useStyles';
import { pictureLink } from '@/state/machines/cmsManager/content/pictureLink';
import { CloseDisc } from '@/store/components/common/Notice/CloseDisc';
import { NoticeModal } from '@/store/components/common/Notice/NoticeModal';
import { Button, Image, Text } from '@/store/components/common/primitives';

interface QuestionModalProps {
  showModal: boolean;
  /**
   * Called with false from the cross; opening is left to the caller.
   */
  setShowModal: (isShown: boolean) => void;
}

/**
 * Made once when the module loads, since neither the name nor the host depends on a render.
 */
const picture = pictureLink('ayuda-puntos', settings.NORVANTA_ASSET_HOST);
/**
 * Used twice, as the title given to NoticeModal and as the visible heading, so the two stay the
 * same.
 */
const title = '¿Cómo puedo redimir mis puntos norvanta?';

/** Says how points are earned, and what they are good for. Only its cross closes it. */
export function QuestionModal({ showModal, setShowModal }: QuestionModalProps) {
  // NoticeModal gets an empty onClose: a request to close that comes from it changes nothing, and
  // showModal stays true until the cross is pressed.
  const sheet = useStyles('welcome-modal-transactions');
  return (
    <NoticeModal
      isShown={showModal}
      title={title}
      sheet={{ overlay: sheet.centeredView }}
      onClose={() => {}}
    >
      <View style={sheet.modalView}>
        <ScrollView bounces={false}>
          <View style={sheet.containerImage}>
            <Image src={picture} resizeMode="cover" style={sheet.image} />
          </View>
          <View style={sheet.containerInfo}>
            <Text style={sheet.titleText} accessibilityRole="header">
              {title}
            </Text>
            <Text style={sheet.descriptionText}>
              Acumula Puntos Norvanta con tus compras. Por cada $100 en compras acumulas 1 Punto
              Norvanta que podrás usar como parte de pago en siguientes compras de supermercado o
              almacén.
            </Text>
          </View>
        </ScrollView>
        <Button
          style={sheet.containerExitIcon}
          accessibilityLabel="Cerrar"
          onPress={() => setShowModal(false)}
        >
          <CloseDisc />
        </Button>
      </View>
    </NoticeModal>
  );
}
