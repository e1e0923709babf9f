interface ProductPersonalizeUpsellingProps {
  /** The product's SKU. */
  itemId: string;
  categories: string[];
  /** The name of the page's sheet. */
  style: string;
}

/** What others have looked at who looked at the product. */
export function ProductPersonalizeUpselling(_: ProductPersonalizeUpsellingProps) {
  return null;
}
