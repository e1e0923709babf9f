import { StyleSheet, View } from 'react-native';

import { LiveText, Text } from '@/store/components/common/primitives';
import { colours, corners, texts } from '@/theme/looks';

import type { ConfirmationProps } from './OrderPlaced';
import { BoxIcon, CheckWithBgGreen } from './pictures';

/** How the express store thanks for a purchase. */
export function ContentOrderPlacedVrumo({ number, user, children }: ConfirmationProps) {
  return (
    <>
      <View style={styles.thanks}>
        <CheckWithBgGreen />
        <LiveText style={styles.title} accessibilityRole="header">
          Pedido completado
        </LiveText>
        <Text style={styles.text}>
          En pocos minutos llegará un mensaje a tu correo electrónico{' '}
          {user?.email ? <Text style={styles.bold}>{user.email} </Text> : null}
          con los detalles de tu compra. Revisa el buzón de correo no deseado o promociones.
        </Text>
        <View style={styles.band}>
          <BoxIcon />
          <Text style={styles.bandText}>
            <Text style={styles.bold}>El tiempo de entrega comienza</Text> desde el momento en que
            se confirma el pago.
          </Text>
        </View>
        <Text style={styles.number}>Pedido Nº #{number}</Text>
      </View>
      {children}
    </>
  );
}

const text = { ...texts.body, lineHeight: 20 };

const styles = StyleSheet.create({
  thanks: { alignItems: 'center', gap: 16, marginBottom: 16 },
  title: { ...texts.sectionTitle, textAlign: 'center' },
  text: { ...text, textAlign: 'center' },
  bold: { fontFamily: texts.sectionTitle.fontFamily },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    gap: 12,
    padding: 12,
    borderRadius: corners.card,
    backgroundColor: colours.grouped,
  },
  bandText: { ...text, flex: 1 },
  number: texts.sectionTitle,
});
