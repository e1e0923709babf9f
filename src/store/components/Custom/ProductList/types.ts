import type { NormalizedProduct } from '@/state/catalog/types';

import type { CardSettings, ProductCardProps } from '../AddToCart/types';

export interface SortOption {
  name: string;
  /** The platform's key, such as "OrderByPriceASC". */
  value: string;
}

interface RestrictedMessage {
  message: string;
  showRestriction: boolean;
}

/** What goods for adults alone, or not for children, are sold with. */
export type RestrictedMessages = Partial<
  Record<'energyDrinks' | 'cigarettes' | 'liquor', RestrictedMessage>
>;

/** What both layouts of a list take from their block. */
export interface ListSettings extends Pick<
  CardSettings,
  'variant' | 'maxCharts' | 'buttonLists' | 'analyticsTagAdd'
> {
  /** The sheet of the page and of its cards. */
  style?: string;
  imgProps?: ProductCardProps['imgProps'];

  // Each wins over the part of the address that has its name.
  department?: string;
  category?: string;
  subCategory?: string;
  collection?: string;
  /** A department that wins over both. */
  selectedTab?: { value: string };

  quantityPerPage?: number;
  orderBy?: { options?: SortOption[] };
  /** Shows the row above the products also without anything to sort by. */
  priceRange?: { visible?: boolean };
  showTitleBar?: boolean;
  titleBar?: string;
  textBar?: string;
  textLinkBar?: string;
  restrictedMessages?: RestrictedMessages;
}

export interface ProductListRefactorNode {
  props: ListSettings;
}

export interface ProductListNode {
  props: ListSettings & {
    numColumns?: number;
    /** One row that is moved sideways. */
    horizontal?: boolean;
    /** The page of a department, a search and the like: it has sponsored products. */
    plp?: boolean;
    /** Shows the search bar, and the benefits of the express store. */
    searchPlp?: boolean;
    /** Takes the place of the address: what a customer types into the page around the list. */
    vrumoTerm?: string;
    /** What the variant "related" shows. */
    productRelated?: NormalizedProduct[];
    setModalLastCraving?: (isShown: boolean) => void;

    // What the page around the list is told.
    setIsLoadingVrumo?: (isLoading: boolean) => void;
    setRecordsFilteredVrumo?: (count: number) => void;
    setIsEmptyProducts?: (isEmpty: boolean) => void;
  };
}
