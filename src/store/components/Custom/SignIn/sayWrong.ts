import { inOneLine } from '@/framework/toasts/toastHost';
import { refuse } from '@/framework/toasts/topToasts';

/** Says at once what is wrong with an entry. Gives the text for its field, where it stays until the customer types. */
export function sayWrong(text: string): string {
  refuse(text);
  return inOneLine(text);
}
