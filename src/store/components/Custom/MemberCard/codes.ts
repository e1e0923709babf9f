import Code128 from 'jsbarcode/bin/barcodes/CODE128/CODE128_AUTO';
import { create } from 'qrcode/lib/core/qrcode';

/** What scanners read: dark and light squares in rows. */
export interface Code {
  /** One digit for each square: "1" is dark. */
  rows: string[];
  /** How many light squares a scanner needs around it. */
  margin: { x: number; y: number };
}

/** A QR code that is read though a quarter of it is hidden behind the cracks of a screen. */
export function qrCode(text: string): Code {
  const { size, data } = create(text, { errorCorrectionLevel: 'Q' }).modules;
  const digits = Array.from(data, Number).join('');
  const rows = Array.from({ length: size }, (_, row) => digits.slice(row * size, (row + 1) * size));
  return { rows, margin: { x: 4, y: 4 } };
}

export const barcode = (text: string): Code => ({
  rows: [new Code128(text, {}).encode().data],
  margin: { x: 10, y: 0 },
});
