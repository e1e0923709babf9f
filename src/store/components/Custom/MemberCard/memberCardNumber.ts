import { isSaid } from '@/framework/hooks/steps/normalizeUser';

/** What the tills know a member by; nothing without a document, or one that no till could find. */
export function memberCardNumber(document?: string): string | undefined {
  const number = isSaid(document) ? document.trim() : '';
  return /^[A-Za-z0-9]+$/.test(number) ? `80032001${number.padStart(10, '0')}` : undefined;
}
