import { type CSSProperties, useEffect, useEffectEvent, useRef } from 'react';

import type { BarcodeCameraProps, ScannedCode } from './types';

export type { ScannedCode } from './types';

/** A phone's back camera, or the only one of a computer. */
const openCamera = () =>
  navigator.mediaDevices.getUserMedia({
    video: { facingMode: 'environment', width: { ideal: 1280 }, height: { ideal: 720 } },
  });

const close = (stream: MediaStream) => stream.getTracks().forEach((track) => track.stop());

/** A browser asks when the camera is opened for the first time. */
export async function requestCamera(): Promise<boolean> {
  try {
    close(await openCamera());
    return true;
  } catch (error) {
    if ((error as DOMException).name === 'NotAllowedError') return false;
    throw error;
  }
}

export const hasBackCamera = async (): Promise<boolean> =>
  (await navigator.mediaDevices.enumerateDevices()).some(({ kind }) => kind === 'videoinput');

/** What the camera sees, at its neutral zoom, and the barcodes in it. */
export function BarcodeCamera({ isActive, onCodes, onError }: BarcodeCameraProps) {
  const video = useRef<HTMLVideoElement>(null);
  const tellCodes = useEffectEvent(onCodes);
  const tellError = useEffectEvent(onError);

  useEffect(() => {
    if (!isActive) return;
    const stop = new AbortController();
    watch(video.current!, stop.signal, (codes) => tellCodes(codes)).catch((error) => {
      if (!stop.signal.aborted) tellError(error);
    });
    return () => stop.abort();
  }, [isActive]);

  return isActive && <video ref={video} muted playsInline style={filling} />;
}

/** Shows the camera in the video and reads it until the signal comes. */
async function watch(
  video: HTMLVideoElement,
  signal: AbortSignal,
  onCodes: (codes: ScannedCode[]) => void,
): Promise<void> {
  const stream = await openCamera();
  try {
    video.srcObject = stream;
    await video.play();
    // Loaded only here, because it is large and few visits need it.
    const { readBarcodes } = await import('./readBarcodes');
    while (!signal.aborted) {
      const codes = await readBarcodes(video);
      if (!signal.aborted) onCodes(codes);
      await new Promise((resolve) => setTimeout(resolve, 100));
    }
  } finally {
    close(stream);
  }
}

const filling: CSSProperties = {
  position: 'absolute',
  width: '100%',
  height: '100%',
  objectFit: 'cover',
};
