import { readPart } from '@/framework/requests/Reply';
import { useExtension } from '@/framework/screens/ExtensionProvider';

import { findByIdentifier } from '../catalog/catalogRequests';
import type { NormalizedProduct } from '../catalog/types';
import { useChatMemory } from './chatMemory';
import { useKeptReading } from './useKeptReading';

const atOnce = 5;

const isInStock = ({ price }: NormalizedProduct): boolean => (price?.AvailableQuantity ?? 0) > 0;

/** The products that a message names, as far as they are in stock, a few at a time. */
export function useSuggestedProducts(messageKey: string, named: string[]) {
  const { hooks } = useExtension();
  // A comma behind the last id leaves an empty one at the end.
  const productIds = named.filter(Boolean);
  const list = `${messageKey} ${productIds.join()}`;
  const { reading, answer, readAgain } = useKeptReading(
    `products ${list}`,
    'Error fetching personalized products:',
    async () =>
      readPart(await findByIdentifier(hooks, 'useProductPersonalizeById', productIds), (found) =>
        found.filter(isInStock),
      ),
  );
  const shownCount = useChatMemory(({ shownCounts }) => shownCounts[list] ?? atOnce);
  return {
    reading,
    readAgain,
    products: answer?.slice(0, shownCount),
    /** How many cards to keep a place for while the products load. */
    awaited: Math.min(productIds.length, atOnce),
    hasMore: !!answer && answer.length > shownCount,
    showMore: () =>
      useChatMemory.setState(({ shownCounts }) => ({
        shownCounts: { ...shownCounts, [list]: shownCount + atOnce },
      })),
  };
}
