import { View } from 'react-native';

import { useStyles } from '@/framework/styles/useStyles';
import { NoticeBox } from '@/store/components/common/Notice/NoticeBox';
import { NoticeModal } from '@/store/components/common/Notice/NoticeModal';
import { Button, Text } from '@/store/components/common/primitives';

import { NoCoveragePicture } from './pictures';

interface ModalNoCoverageProps {
  showModalCoverage: boolean;
  setShowModalCoverage: (isShown: boolean) => void;
}

const title = 'Lo sentimos, no tenemos cobertura para ti';

/** The express store doesn't deliver to the address. */
export function ModalNoCoverage({ showModalCoverage, setShowModalCoverage }: ModalNoCoverageProps) {
  const sheet = useStyles('modal-noCoverage');
  const close = () => setShowModalCoverage(false);
  return (
    <NoticeModal isShown={showModalCoverage} title={title} sheet={sheet} onClose={close}>
      <NoticeBox style={sheet.modalContainer}>
        <NoCoveragePicture />
        <View style={sheet.containerText}>
          <Text style={sheet.title} accessibilityRole="header">
            {title}
          </Text>
          <Text style={sheet.contentText}>
            La dirección que proporcionaste está afuera del rango de cobertura que podemos ofrecerte
            en tienda Vrumo.{' '}
            <Text style={sheet.contextTextBold}>
              Estamos trabajando para que muy pronto puedas disfrutar de estos beneficios.
            </Text>
          </Text>
        </View>
        <Button style={sheet.buttonAcept} onPress={close}>
          <Text style={sheet.textAceptButton}>Probar con otra dirección</Text>
        </Button>
      </NoticeBox>
    </NoticeModal>
  );
}
