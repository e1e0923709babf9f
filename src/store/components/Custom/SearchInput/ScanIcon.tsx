/*
 * Draws the `qr` path as a white line, through `scaled`.
 */
import { Line, scaled } from '@/store/components/common/Icons/drawing';
import { qr } from '@/store/components/common/Icons/glyphs';

export const ScanIcon = scaled(() => <Line d={qr} stroke="#fff" />);
