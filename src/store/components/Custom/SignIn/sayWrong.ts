import { tell } from '@/framework/toasts/topToasts';

/** Says at once what is wrong with an entry. Gives the text for its field, where it stays until the customer types. */
export function sayWrong(text: string): string {
  tell(text, { type: 'success' });
  return text.replace(/\s*\n\s*/g, ' ');
}
