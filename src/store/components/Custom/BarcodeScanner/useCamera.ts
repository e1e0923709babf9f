import { useEffect, useEffectEvent, useState } from 'react';

import { showAlert } from '@/device/alert';
import { hasBackCamera, requestCamera } from '@/device/camera';
import { systemName } from '@/device/platform';

/** Milliseconds that the camera gets before it starts. */
const warmUp = { ios: 500, android: 700 };

type CameraState = 'asking' | 'missing' | 'failed' | 'starting' | 'running';

/** Asks for the camera; `onRefused` runs when the customer has read what a refusal means. */
export function useCamera(onRefused: () => void) {
  const [state, setState] = useState<CameraState>('asking');
  const close = useEffectEvent(onRefused);

  useEffect(() => {
    if (state !== 'asking') return;
    // A browser lets the customer close the scanner with its question still open.
    let isShown = true;

    async function ask() {
      if (!(await hasBackCamera())) return 'missing';
      if (await requestCamera()) return 'starting';
      if (isShown) showAlert(refusal.title, refusal.message, () => close());
      return 'asking';
    }

    ask()
      .catch((error) => {
        console.warn('Error requesting camera permission: ', error);
        return 'failed' as const;
      })
      .then((next) => isShown && setState(next));
    return () => {
      isShown = false;
    };
  }, [state]);

  useEffect(() => {
    if (state !== 'starting') return;
    const start = setTimeout(() => setState('running'), warmUp[systemName]);
    return () => clearTimeout(start);
  }, [state]);

  return [state, setState] as const;
}

const refusal = {
  title: 'Permiso denegado',
  message:
    'Necesitamos acceso a tu cámara para escanear códigos de barras. Por favor, habilítalo en la configuración de la aplicación.',
};
