import { StyleSheet, View } from 'react-native';

import { windowSize } from '@/device/window';
import { useCommons } from '@/framework/commerce/useCommons';
import type { Sheet } from '@/framework/documents';
import { fullName } from '@/state/customer/fullName';
import type { AuthenticationUser } from '@/state/machines/authentication/definition';
import { Button, Text } from '@/store/components/common/primitives';
import { colours } from '@/theme/looks';

import { barcode, qrCode } from './codes';
import { memberCardNumber } from './memberCardNumber';
import { ScannableCode } from './ScannableCode';

interface MemberCardProps {
  sheet: Sheet;
  user: AuthenticationUser | null | undefined;
  onClose: () => void;
}

export function MemberCard({ sheet, user, onClose }: MemberCardProps) {
  const { linkTo } = useCommons().Navigation;
  const { width } = windowSize();
  const number = memberCardNumber(user?.document);

  function openMyData() {
    onClose();
    linkTo('/my-account/customer');
  }

  return (
    <View style={[sheet.contentInfoQR, { width: width * 0.9 }]}>
      {number && <Codes number={number} width={width} sheet={sheet} />}
      <View style={[sheet.containerBarcodeTextButton, { width: width * 0.72 }]}>
        <Text style={sheet.infoTextName}>{fullName(user)}</Text>
        <Text style={sheet.infoClientCirel}>Cliente Puntos Norvanta</Text>
        <Text style={sheet.infoText}>
          {number
            ? 'Usa este código QR o código de barras, para identificarte en las cajas de las tiendas Norvanta y recibir tus beneficios Puntos Norvanta.'
            : 'Nos falta tu documento para mostrarte el código de tu tarjeta. Agrégalo en Mis datos.'}
        </Text>
        {!number && (
          <Button style={sheet.exitButton} onPress={openMyData}>
            <Text style={sheet.exitText}>Ir a Mis datos</Text>
          </Button>
        )}
        <Button style={[sheet.exitButton, !number && looks.second]} onPress={onClose}>
          <Text style={[sheet.exitText, !number && looks.secondText]}>Salir</Text>
        </Button>
      </View>
    </View>
  );
}

function Codes({ number, width, sheet }: { number: string; width: number; sheet: Sheet }) {
  const code = qrCode(number);
  // The width is that of the dark squares; the margin lies around them.
  const side = width * 0.59 * (1 + (2 * code.margin.x) / code.rows.length);
  return (
    <>
      <View style={sheet.containerQR}>
        <ScannableCode code={code} label="Código QR" width={side} height={side} />
      </View>
      <View style={sheet.containerBarCode}>
        <ScannableCode
          code={barcode(number)}
          label="Código de barras"
          width={width * 0.84}
          height="100%"
        />
      </View>
    </>
  );
}

/** The looks of the button beside the one that leads on. */
const looks = StyleSheet.create({
  second: { backgroundColor: 'transparent' },
  secondText: { color: colours.choice },
});
