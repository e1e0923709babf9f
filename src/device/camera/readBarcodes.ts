import { BarcodeDetector, prepareZXingModule } from 'barcode-detector/ponyfill';
import reader from 'zxing-wasm/reader/zxing_reader.wasm';

import type { ScannedCode } from './types';

// The reader ships with the app. By default the library would load it from a host that isn't ours.
prepareZXingModule({ overrides: { locateFile: () => reader } });

const detector = new BarcodeDetector({ formats: ['ean_13', 'ean_8', 'upc_a', 'upc_e'] });

/** The barcodes that a browser's video shows at this moment. */
export const readBarcodes = async (video: HTMLVideoElement): Promise<ScannedCode[]> =>
  (await detector.detect(video)).map(({ rawValue }) => ({ value: rawValue }));
