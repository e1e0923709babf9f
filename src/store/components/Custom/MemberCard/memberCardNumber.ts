/**
 * The number by which the tills know a member; nothing without a document, or for one that no till could find. Some are
 * stored as "1.020.456.789".
 */
export function memberCardNumber(document?: string): string | undefined {
  const number = document?.replace(/[.\s]/g, '') ?? '';
  return /^(?=.*\d)[A-Z\d][A-Z\d-]*$/i.test(number)
    ? `80032001${number.padStart(10, '0')}`
    : undefined;
}
