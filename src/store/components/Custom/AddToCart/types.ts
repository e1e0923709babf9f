import type { CartItem } from '@/state/cart/types';
import type { Winner } from '@/state/catalog/auction';
import type { ParsedPath } from '@/state/catalog/parsePath';
import type { NormalizedProduct } from '@/state/catalog/types';
import type { FlagsByPosition } from '@/state/machines/cmsManager/types';

/** What a card takes besides its product. */
export interface CardSettings {
  /** The sheet that the card and all within it draw with. */
  style?: string;
  /** An unknown one, such as the "simple" of some lists, means the default layout. */
  variant?: string;
  /** After how many characters a name is cut. */
  maxCharts?: number;
  flagsFiltered?: FlagsByPosition;
  /**
   * It or a card beside it leads to the express store, which sells now, or may soon: all keep room for that, so that
   * nothing moves.
   */
  besideExpress?: boolean;
  /** The card stands in a list of favourites: it says which of the product's sizes, colours and the like was saved. */
  isSaved?: boolean;
  /** Lets signed-in customers save the product to a list. */
  buttonLists?: boolean;

  /** A cart line that can't be delivered to the customer's address. */
  unavailable?: boolean;

  // What events tell of the list that shows the card.
  analyticsTagAdd?: string;
  isActiveShowAnalytics?: boolean;
  isMostPopular?: boolean;
  isLastCraving?: boolean;
  collection?: string;
  /** The sponsored products of the list, and its place in the auctions. */
  resolvedBidId?: Winner[];
  parsedPathState?: ParsedPath | null;
}

export interface ProductCardProps extends CardSettings {
  /** The product; in the variant "cart" a line of the cart. */
  product: NormalizedProduct | CartItem;
  imgProps: { width: number; height: number };
  /** Closes the offer at the checkout that shows the card. */
  setModalLastCraving?: (isShown: boolean) => void;
}

/** What a card's layout draws. */
export interface CardModeProps<Product = NormalizedProduct> extends CardSettings {
  image: { src?: string; width: number; height: number };
  product: Product;
  onOpen: () => void;
}
