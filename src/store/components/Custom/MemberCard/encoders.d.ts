/** The parts of two libraries that turn a text into a code. The rest of them draws, for pages and for servers. */

declare module 'qrcode/lib/core/qrcode' {
  export { create } from 'qrcode';
}

declare module 'jsbarcode/bin/barcodes/CODE128/CODE128_AUTO' {
  export default class Code128 {
    constructor(text: string, options: object);
    /** One digit for each module: "1" is dark. */
    encode(): { data: string };
  }
}
