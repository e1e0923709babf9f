import type { ListPlace } from '@/state/catalog/readPlace';

/** What the products of a shelf have in common. */
export type ShelfFilter = ListPlace;

/** What a document says about the products of a shelf, or of one of its tabs. */
export interface ShelfContent extends ShelfFilter {
  text?: string;
  /** The key of the `ShelfFilter` that has the `value`. */
  type?: string;
  value?: string;
  /** The list that begins with these products, as in "plp-search/supermercado". */
  redirecTo?: string;
}

export interface ShowcaseProps extends ShelfContent {
  description?: string;
  /** The words of the link to the whole list. */
  textLink?: string;
  /** False leaves that link out. */
  link?: boolean;
  /** Tabs, at least one. */
  collections?: ShelfContent[];
  /** Shows what most customers buy. */
  isMostPopular?: boolean;
  /** The department whose most popular products are shown. */
  category_l1?: string;
  /** The shelf stands on a page of the categories. */
  categories?: boolean;
  isHide?: boolean;
  /** The sheet of the cards. */
  stylesProductList?: string;
  analyticsTag?: string;
  isActiveHeaderTitleCms?: boolean;
  isActiveShowCaseCms?: boolean;
}

export interface ShowcaseNode {
  styles?: string;
  props?: ShowcaseProps;
}

/** What a shelf is filled by. */
export interface ShelfWish
  extends ShelfFilter, Pick<ShowcaseProps, 'isMostPopular' | 'category_l1' | 'analyticsTag'> {}

/** What the recommendation service answers: ids of products, the best first. */
export interface Recommended {
  recommendations: { productList?: string[] };
  /** A title for the recommended products. */
  copyGenAI?: string;
}

export interface RecommenderProps {
  style?: string;
  /** The levels of categories that the service recommends from; `filterLevel` says how many of them count. */
  department?: string;
  category?: string;
  subCategory?: string;
  filterLevel?: 'L1' | 'L2' | 'L3';
  subTitleCopy?: string;
  /** The picture behind the shelf. */
  uriImage?: string;
  analyticsTag?: string;
  isActiveShowAnalytics?: boolean;
  isActiveShowCaseCms?: boolean;
  isActiveHeaderSubTitleCms?: boolean;
}
