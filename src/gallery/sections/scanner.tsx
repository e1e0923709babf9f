/*
 * Shows the barcode scanner, once as a working flow with the real modal and then as separate
 * states that are hard to reach on demand. `Scan` owns whether the modal is open and the last code
 * read, while `area` frames a ready-made notice or guide at a fixed size.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BarcodeScannerModal } from '@/store/components/Custom/BarcodeScanner/BarcodeScannerModal';
import { CameraNotice } from '@/store/components/Custom/BarcodeScanner/CameraNotice';
import { ScanGuide } from '@/store/components/Custom/BarcodeScanner/ScanGuide';
import { Button, Text } from '@/store/components/common/primitives';
import { mainButton, texts } from '@/theme/looks';

import type { Section } from '../Section';

function Scan() {
  const [isOpen, setOpen] = useState(false);
  // Closing the modal without a scan leaves the previous code in place.
  const [code, setCode] = useState('ninguno');
  return (
    <>
      <Button style={mainButton} onPress={() => setOpen(true)}>
        <Text style={styles.button}>Escanear</Text>
      </Button>
      <Text style={texts.body}>Código: {code}</Text>
      <BarcodeScannerModal
        visible={isOpen}
        onClose={() => setOpen(false)}
        onCodeScanned={(text) => {
          // The modal is controlled through `visible`, so it has to be closed here as well as in
          // `onClose`.
          setCode(text);
          setOpen(false);
        }}
      />
    </>
  );
}

/** As high as the camera's area of a small phone, on what a camera might see. */
const area = (content: ReactNode) =>
  function Area() {
    return <View style={styles.area}>{content}</View>;
  };

/**
 * Returns an element and not a component, because `area` takes content to place.
 */
const notice = (kind: 'asking' | 'missing' | 'failed') => (
  <CameraNotice kind={kind} onClose={() => {}} onRetry={() => {}} />
);

export const scanner: Section = {
  title: 'Escáner',
  pieces: {
    'Con la cámara': Scan,
    'Sin permiso todavía': area(notice('asking')),
    'Sin cámara': area(notice('missing')),
    'Cámara ocupada': area(notice('failed')),
    Apuntando: area(<ScanGuide isRead={false} />),
    'Código leído': area(<ScanGuide isRead />),
  },
};

/**
 * The negative margin widens the area by 16 on each side, past the padding around it.
 */
const styles = StyleSheet.create({
  button: { ...texts.body, color: '#fff' },
  area: { height: 460, backgroundColor: '#8a7a45', marginHorizontal: -16 },
});
