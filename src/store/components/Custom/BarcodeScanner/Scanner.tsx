import { useRef, useState } from 'react';

import { BarcodeCamera, type ScannedCode } from '@/device/camera';

import { CameraNotice } from './CameraNotice';
import { ScanGuide } from './ScanGuide';
import { useCamera } from './useCamera';

export interface ScannerProps {
  /** The customer closed the scanner, or doesn't let it use the camera. */
  onClose: () => void;
  /** Gets the digits under the bars. */
  onCodeScanned: (code: string) => void;
}

/** How long the customer sees that the code was read. */
const successTime = 800;

/** The camera from the question whether it may be used to the first code that it reads. */
export function Scanner({ onClose, onCodeScanned }: ScannerProps) {
  const [camera, setCamera] = useCamera(onClose);
  const [isRead, setRead] = useState(false);
  // The camera can tell of a code again before the screen knows of the first.
  const hasCode = useRef(false);

  function read([first]: ScannedCode[]) {
    const code = first?.value;
    if (hasCode.current || !code) return;
    hasCode.current = true;
    setRead(true);
    // A customer who closes the scanner now still gets the product.
    setTimeout(() => onCodeScanned(code), successTime);
  }

  if (camera !== 'starting' && camera !== 'running') {
    return <CameraNotice kind={camera} onClose={onClose} onRetry={() => setCamera('asking')} />;
  }
  return (
    <>
      <BarcodeCamera
        isActive={camera === 'running' && !isRead}
        zoom={1.5}
        onCodes={read}
        onError={(error) => {
          console.error('Camera error:', error);
          setCamera('failed');
        }}
      />
      <ScanGuide isRead={isRead} />
    </>
  );
}
