import { useAnswer } from '@/framework/navigation/useAnswer';
import { useExtension } from '@/framework/screens/ExtensionProvider';

import { type PageHook, readPage } from './courier';

/** The address of a page on which the customer follows an order. */
export function useCourierPage(name: PageHook, orderId: string): string | undefined {
  const { hooks } = useExtension();
  return useAnswer({ about: orderId, ask: () => readPage(hooks, name, orderId) }).answer;
}
