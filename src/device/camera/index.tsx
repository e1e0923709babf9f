import { hasPlatformFeatureAsync, isDevice } from 'expo-device';
import { StyleSheet } from 'react-native';

import { systemName } from '../platform';

import type { BarcodeCameraProps } from './types';

export type { ScannedCode } from './types';

// eslint-disable-next-line @typescript-eslint/no-require-imports -- few visits scan anything: it waits for one
const loadCamera = (): typeof import('expo-camera') => require('expo-camera');

/** Asks for the permission to use the camera, unless the customer has decided before. */
export const requestCamera = async (): Promise<boolean> =>
  (await loadCamera().Camera.requestCameraPermissionsAsync()).granted;

/** Whether there is a back camera. The iPhone simulator has none, nor have some cheap Android tablets. */
export const hasBackCamera = async (): Promise<boolean> =>
  systemName === 'ios' ? isDevice : hasPlatformFeatureAsync('android.hardware.camera');

/** What the back camera sees, and the barcodes in it. */
export function BarcodeCamera({ isActive, zoom, onCodes, onError }: BarcodeCameraProps) {
  // Android's camera runs as long as its view is there.
  if (!isActive) return null;
  const { CameraView } = loadCamera();
  return (
    <CameraView
      style={StyleSheet.absoluteFill}
      facing="back"
      zoom={shareOfZoom(zoom)}
      barcodeScannerSettings={{ barcodeTypes: ['ean13', 'ean8', 'upc_a', 'upc_e'] }}
      onBarcodeScanned={({ data }) => onCodes([{ value: data }])}
      onMountError={onError}
    />
  );
}

/**
 * The toolkit takes a share of the lens's greatest zoom, between 0 (neutral) and 1, and doesn't tell how
 * great that is. On iOS the share is an exponent: with the usual 120 the outcome is exact, and between 16
 * and 190 it strays by a sixth at the most. On Android it is a factor, with which the same guess
 * could come out several times too near, so the camera stays neutral there.
 */
const shareOfZoom = (zoom: number) => (systemName === 'ios' ? Math.log(zoom) / Math.log(120) : 0);
