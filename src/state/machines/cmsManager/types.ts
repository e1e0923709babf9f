/**
 * The content configuration: what the content team can change without a release. A document of the
 * platform can bring another one, which may lack any of its sections and have further ones.
 */
export interface CmsManagerContext {
  tCardPromotionFlags: CardLogos;
  customFlags: CustomFlag[];
  flagsFiltered: FlagsByPosition;
  megaMenu: MegaMenu;
  megaMenuVrumo: MegaMenu;
  pdpBenefits: ProductBenefit[];
  plpBenefits: BenefitBanner[];
  configVrumo: { vrumoButtonText: string; availableVrumoCMS: boolean };
  /** False lets no more customers into the express store. Those who are in it can go on. */
  availableVrumoCMS?: boolean;
  configCMS: { showDetails: boolean };
  ordersStatuses: OrderNotices;
  orderStateCopyNorvanta: OrderNotices;
  topSortActive: { isActive: boolean };
  configMostPopular: {
    showMostPopularCategories: boolean;
    showDescription: boolean;
    text: string;
    description: string;
  };
  blockedCategories: { isActive: boolean; categories: string[] };
  configPDP: { useNewPDP: boolean };
  configHeaderSubtotal: { showSubTotalVrumo: boolean; showSubTotalNorvanta: boolean };
  configUpselling: {
    showUpsellingShowCase: boolean;
    showTitle: boolean;
    showSubTitle: boolean;
    subTitleText: string;
    analyticsTag: string;
    isActiveShowAnalytics: boolean;
  };
  configCrosselling: {
    showCrossellingShowCase: boolean;
    showTitle: boolean;
    titleText: string;
    showSubTitle: boolean;
    subTitleText: string;
    analyticsTag: string;
    isActiveShowAnalytics: boolean;
  };
  configBarcode: { showBarcode: boolean };
  /** The shelf of recommendations in the menu; there is none unless a document brings it. */
  configRecommender?: {
    showRecommenderForYouCategories: boolean;
    uriImageRecommender?: string;
    subTitleCopyRecommender?: string;
    isActiveHeaderSubTitleCms?: boolean;
  };
  /** The invitation to the loyalty programme in the account menu; there is none unless a document brings it. */
  bannerNoCQP?: {
    showBanner?: boolean;
    /** The line that folds the rest out. */
    dropdownBanner?: string;
    imageBanner?: string;
    benefitsBanner?: string[];
  };
  /** Whether appliances are offered with a warranty; off unless a document brings it. */
  configExtendedWarranty?: { isActive: boolean };
}

/** Links to the logos of the chain's own credit card and of its partner's. */
export interface CardLogos {
  tabladepreciostcn: string;
  tabladeprecioscodensa: string;
}

/** A picture in a corner of some products' pictures, for a time. */
export interface CustomFlag {
  /** What it marks: a product, a category or a collection; of SKUs a list with commas. */
  id: string;
  type: 'skus' | 'product' | 'category' | 'collection' | (string & {});
  imgUrl: string;
  position: keyof FlagsByPosition | (string & {});
  /** Dates such as "2024-01-31", each meaning the beginning of that day in UTC. */
  dateStart: string;
  dateEnd: string;
  status: boolean;
}

/** Flags by their corner, under the names that stored configurations, documents and style sheets use. */
export interface FlagsByPosition {
  'top-left': CustomFlag[];
  'bottom-rigth': CustomFlag[];
  'bottom-left': CustomFlag[];
  'top-rigth': CustomFlag[];
}

export interface MegaMenu {
  departments: MegaMenuEntry[];
}

/** A department, a category in it, or the shelf of a subcategory. */
export interface MegaMenuEntry {
  name?: string;
  image?: string;
  /** Only entries with a true one are shown. */
  status: boolean;
  type: 'department' | 'categories' | 'subcategories';
  typeAdd?: 'categories' | 'subcategories';
  levelType?: 'sublevels' | 'listshowcase' | 'directaccess';
  analyticsTag?: string;
  /** The path of the entry's product list, without the leading slash. */
  path?: string;
  /** Its place in the menu. */
  index?: string;
  // What the shelf shows, by the catalogue's slugs.
  department?: string;
  category?: string;
  subCategory?: string;
  collection?: string;
  children?: MegaMenuEntry[];
}

export interface ProductBenefit {
  img?: string;
  /** Takes the place of `img`. */
  image?: string;
  text: string;
  textTitle: string;
  /** When the express store is open: of each day the first window counts. */
  dateShow?: Partial<Record<Weekday, OpeningHours[]>>;
}

export type Weekday =
  'monday' | 'tuesday' | 'wednesday' | 'thursday' | 'friday' | 'saturday' | 'sunday';

/** Times such as "07:00". Equal ones mean the whole day; an earlier end lies in the morning of the same day. */
export interface OpeningHours {
  start: string;
  end: string;
}

export interface BenefitBanner {
  name: string;
  image: string;
  /** Where a tap leads; nowhere in particular when it is empty. */
  href: string;
  analyticsTag: string;
}

/** Which notices an order can bring up, and their texts. An empty link means the notice's own picture. */
export interface OrderNotices {
  showModalDelayed: boolean;
  imageModalDelayed: string;
  titleModalDelayed: string;
  descriptionModalDelayed: string;
  showModalDelivered: boolean;
  imageModalDelivered: string;
  titleModalDelivered: string;
  descriptionModalDelivered: string;
}
