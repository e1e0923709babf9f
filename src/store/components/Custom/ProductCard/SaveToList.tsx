import type { Sheet } from '@/framework/documents';

interface SaveToListProps {
  style: Sheet;
  /** The SKU. */
  itemId?: string;
}
/**
 * For signed-in customers: the button that saves a product, below its card, and the sheet with their lists. It draws
 * nothing until lists are built, and then raises `shelfCardHeight`.
 */
export const SaveToList = (_: SaveToListProps) => null;
