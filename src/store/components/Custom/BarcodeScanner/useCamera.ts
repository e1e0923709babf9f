import { useEffect, useEffectEvent, useState } from 'react';

import { showAlert } from '@/device/alert';
import { hasBackCamera, requestCamera } from '@/device/camera';
import { systemName } from '@/device/platform';

/** Milliseconds that the camera gets before it starts. */
const warmUp = { ios: 500, android: 700 };

/** Asks for the camera once; `onRefused` runs when the customer has read what a refusal means. */
export function useCamera(onRefused: () => void) {
  const [isAllowed, setAllowed] = useState(false);
  const [isThere, setThere] = useState(true);
  const [isReady, setReady] = useState(false);
  const close = useEffectEvent(onRefused);

  useEffect(() => {
    let isShown = true;

    async function ask() {
      const isFound = await hasBackCamera();
      const needsNoQuestion = systemName === 'ios' && !isFound;
      const isGranted = needsNoQuestion || (await requestCamera());
      // A browser lets the customer close the scanner with its question still open.
      if (!isShown) return;
      if (!isGranted) return showAlert(refusal.title, refusal.message, () => close());
      setThere(isFound);
      setAllowed(true);
      setTimeout(() => setReady(true), warmUp[systemName]);
    }

    ask().catch((error) => console.warn('Error requesting camera permission: ', error));
    return () => {
      isShown = false;
    };
  }, []);

  return { isAllowed, isThere, isReady };
}

const refusal = {
  title: 'Permiso denegado',
  message:
    'Necesitamos acceso a tu cámara para escanear códigos de barras. Por favor, habilítalo en la configuración de la aplicación.',
};
