/** A barcode as the shelves have them; others, such as QR codes, aren't read. */
export interface ScannedCode {
  value?: string;
}

export interface BarcodeCameraProps {
  isActive: boolean;
  /** How much nearer things look than through the camera's neutral zoom, where it can be set. */
  zoom: number;
  /** Gets what the camera sees at one moment, again and again. */
  onCodes: (codes: ScannedCode[]) => void;
  onError: (error: unknown) => void;
}
