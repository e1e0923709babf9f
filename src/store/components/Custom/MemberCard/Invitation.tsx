/*
 * Draws a card with a picture behind its texts, a button that closes it through the caller's
 * handler, and one that opens the programme's page in the web store. It keeps no state: whether it
 * is shown is up to whoever renders it.
 */
import { View } from 'react-native';

import { settings } from '@/device/settings';
import { windowSize } from '@/device/window';
import type { Sheet } from '@/framework/documents';
import { openAddress } from '@/framework/links/openAddress';
import { icons } from '@/store/components/common/Icons/icons';
import { Button, ImageBackgroundComponent, Text } from '@/store/components/common/primitives';

const programmePage = `${settings.NORVANTA_WEB_STORE}/tarjeta-cirel/que-es`;

/**
 * The button doesn't wait for the promise, so a failure is caught here and logged; otherwise it
 * would be an unhandled rejection. The card stays open either way.
 */
const openProgramme = () =>
  openAddress(programmePage).catch((error) => console.warn('An error occurred', error));

/** Width to height of the picture, which ends in white. */
const shapeOfPicture = 1080 / 560;

/** Invites customers who don't hold the loyalty card yet. */
export function Invitation({ sheet, onClose }: { sheet: Sheet; onClose: () => void }) {
  // Container and picture share this width, and the picture's height follows from it: a window of
  // 360 gives 324, and 324 / (1080 / 560) = 168.
  const width = windowSize().width * 0.9;
  return (
    <View style={[sheet.nonAmbrelContainer, { width }]}>
      <ImageBackgroundComponent
        source={require('./backgroundModal.png')}
        style={sheet.nonAmbrelBackgroundImage}
        imageStyle={{ width, height: width / shapeOfPicture }}
        resizeMode="cover"
      >
        <Button
          style={sheet.exitButtonNonAmbrelClient}
          accessibilityLabel="Cerrar"
          onPress={onClose}
        >
          <icons.ExitIcon />
        </Button>
        <View style={sheet.nonAmbrelContent}>
          <Text style={sheet.nonAmbrelTitleText} accessibilityRole="header">
            {'¿Aún no eres\n  Cliente Puntos Norvanta?'}
          </Text>
          <Text style={sheet.nonAmbrelInfoText}>
            Disfruta de descuentos y promociones exclusivas,{' '}
            <Text style={sheet.boldText}>acumula Puntos Norvanta</Text> y úsalos en eventos y
            sorteos pensados solo para ti.
          </Text>
          <Button style={sheet.exitButton} onPress={openProgramme}>
            <Text style={sheet.exitText}>Registrarme como Cliente Cirel</Text>
          </Button>
        </View>
      </ImageBackgroundComponent>
    </View>
  );
}
