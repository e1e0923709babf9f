export interface BannerItem {
  image?: string;
  /** Takes the place of `image`. */
  imageUrl?: string;
  /** As in "plp-search/supermercado", or the address of an outside page. */
  href: string;
  /** The title of the collection that it opens, and what a screen reader says. */
  name?: string;
  analyticsTag?: string;
}
