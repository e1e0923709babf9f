/*
 * Turns a product of the service into the storefront's own form, with edges flattened to lists and
 * amounts made numbers. Search results and full products take the same path; what a search leaves
 * out becomes an empty list or is absent. Options of the product and of its variants both go
 * through normalizeProductOption, which adds known colours.
 */
import type { Money } from '../cart/normalizeCart';
import { colorMap } from './colorMap';

interface Edges<Node> {
  edges: { node: Node }[];
}

interface Variant {
  id: string;
  title: string;
  sku: string | null;
  availableForSale: boolean;
  requiresShipping: boolean;
  selectedOptions: { name: string; value: string }[];
  priceV2: Money;
  compareAtPriceV2: Money | null;
}

interface Option {
  id: string;
  name: string;
  values: string[];
}

/** A product of the service: a search asks for less of it than a product's page. */
export interface Product {
  id: string;
  title: string;
  vendor: string;
  handle: string;
  priceRange: { minVariantPrice: Money };
  images: Edges<{ originalSrc: string; altText?: string | null; width?: number; height?: number }>;
  variants?: Edges<Variant>;
  options?: Option[];
  description?: string;
  descriptionHtml?: string;
  metafields?: unknown;
}

export type StorefrontProduct = ReturnType<typeof normalizeProduct>;

/**
 * Fields not named here are passed on through `others`, so metafields is named just to keep it out
 * of the result. An empty description is left out altogether.
 */
export function normalizeProduct({
  id,
  title,
  vendor,
  handle,
  priceRange: { minVariantPrice },
  images,
  variants,
  options = [],
  description,
  descriptionHtml,
  metafields: _,
  ...others
}: Product) {
  return {
    id,
    name: title,
    vendor,
    path: `/${handle}`,
    slug: handle.replace(/^\/+|\/+$/g, ''),
    price: money(minVariantPrice),
    images: normalizeProductImages(images),
    variants: variants ? normalizeProductVariants(variants) : [],
    options: options.filter(({ name }) => name !== 'Title').map(normalizeProductOption),
    ...(description && { description }),
    ...(descriptionHtml && { descriptionHtml }),
    ...others,
  };
}

const money = ({ amount, currencyCode }: Money) => ({ value: Number(amount), currencyCode });

const normalizeProductImages = ({ edges }: Product['images']) =>
  edges.map(({ node: { originalSrc: url, ...image } }) => ({ url, ...image }));

/**
 * A variant whose sku is null or empty goes by its id. Selected options have no id of their own,
 * so each takes the variant's and holds its one value.
 */
const normalizeProductVariants = ({ edges }: Edges<Variant>) =>
  edges.map(({ node }) => ({
    id: node.id,
    name: node.title,
    sku: node.sku || node.id,
    price: Number(node.priceV2.amount),
    listPrice: Number(node.compareAtPriceV2?.amount),
    requiresShipping: node.requiresShipping,
    availableForSale: node.availableForSale,
    options: node.selectedOptions.map(({ name, value }) =>
      normalizeProductOption({ id: node.id, name, values: [value] }),
    ),
  }));

const normalizeProductOption = ({ id, name, values }: Option) => ({
  __typename: 'MultipleChoiceOption',
  id,
  displayName: name.toLowerCase(),
  values: values.map((label) => {
    // Looked up only when the option's name contains color or colour, in whatever case. 'Light
    // Blue' is looked up as 'lightblue'; a label that the map lacks gets no hexColors.
    const color = /colou?r/i.test(name) && colorMap.get(label.toLowerCase().replace(/\s/g, ''));
    return { label, ...(color && { hexColors: [color] }) };
  }),
});
