import { plainDocument } from '@/state/customer/plainDocument';

/** The number by which the tills know a member; nothing without a document, or for one that no till could find. */
export function memberCardNumber(document?: string): string | undefined {
  const number = plainDocument(document);
  return /^(?=.*\d)[A-Z\d][A-Z\d-]*$/i.test(number)
    ? `80032001${number.padStart(10, '0')}`
    : undefined;
}
