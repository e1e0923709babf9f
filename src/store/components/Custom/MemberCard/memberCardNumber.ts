import { isSaid } from '@/framework/hooks/steps/normalizeUser';

/** The number by which the tills know a member; nothing without a document, or for one that no till could find. */
export function memberCardNumber(document?: string): string | undefined {
  const number = isSaid(document) ? document.trim() : '';
  return /^[A-Za-z0-9]+$/.test(number) ? `80032001${number.padStart(10, '0')}` : undefined;
}
