interface ProductPersonalizeCrossellingProps {
  /** The product's SKU. */
  itemId: string;
  categories: string[];
  /** The name of the page's sheet. */
  style: string;
}

/** What goes with the product. */
export function ProductPersonalizeCrosselling(_: ProductPersonalizeCrossellingProps) {
  return null;
}
