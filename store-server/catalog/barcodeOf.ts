/** The barcode of a product: EAN-13 in Colombia's range, or EAN-8 for what is too small for it. */
export function barcodeOf(id: string, isTiny = false): string {
  const digits = `770${isTiny ? id.slice(0, 4) : id}`;
  // The last digit weighs three, the one before it one, and so on.
  const sum = [...digits].reverse().reduce((sum, digit, at) => sum + +digit * (at % 2 ? 1 : 3), 0);
  return `${digits}${(10 - (sum % 10)) % 10}`;
}
