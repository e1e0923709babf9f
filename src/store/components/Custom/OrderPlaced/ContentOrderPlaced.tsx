import { View } from 'react-native';

import { settings } from '@/device/settings';
import { fullName } from '@/state/customer/fullName';
import { saidOnly } from '@/state/session/normalizeUser';
import { Image, LiveText, Text } from '@/store/components/common/primitives';

import { Lines } from './Lines';
import type { ConfirmationProps } from './OrderPlaced';

const picture = `${settings.NORVANTA_IMAGE_HOST}/arquivos/ImgCart.png`;

/** How the main store thanks for a purchase. */
export function ContentOrderPlaced({ sheet, number, user, isGuest, children }: ConfirmationProps) {
  return (
    <>
      <View style={sheet.gratitudeSection}>
        <Image src={picture} width={108} height={91} style={sheet.image} />
        <View style={sheet.gratitudeContainer}>
          <View style={sheet.gratitudeTitleContainer}>
            <LiveText style={sheet.gratitudeTitleText} accessibilityRole="header">
              ¡Gracias por comprar{'\n'}en Norvanta!
            </LiveText>
          </View>
          <Text style={sheet.gratitudeInfoText}>
            En breve recibirás un correo electrónico{user?.email ? ' a' : ''}
          </Text>
          <View style={sheet.wrapperGratitudeInfoTextMail}>
            {user?.email ? <Text style={sheet.gratitudeInfoTextMail}>{user.email}</Text> : null}
            <Text style={sheet.gratitudeInfoText}>con todos los detalles de la compra.</Text>
          </View>
        </View>
        <Text style={sheet.orderConfirmationCode}>Código: {number}</Text>
        {!isGuest && <Text style={sheet.orderConfirmationCodeState}>PROCESANDO PAGO</Text>}
      </View>
      {isGuest ? (
        children
      ) : (
        <View style={sheet.orderDetailsSection}>
          <View style={sheet.separetor} />
          <Text style={sheet.orderTitleTextInfo} accessibilityRole="header">
            Resumen de la compra
          </Text>
          <View style={sheet.userInfoContainer}>
            <Text style={sheet.infoHeaderText}>Información principal</Text>
            <Lines
              style={sheet.infoText}
              of={[fullName(user), user?.email, saidOnly(user?.homePhone)]}
            />
          </View>
          {children}
        </View>
      )}
    </>
  );
}
