import type { CartProduct } from '../cart/types';
import { normalizeSkus } from '../catalog/normalizers/NormalizeProductDetail';
import { choiceText, type TappedProduct } from '../catalog/openProduct';
import { firstInStock } from '../catalog/prices';
import type { CatalogSku, NormalizedProductDetail, SkuSpecification } from '../catalog/types';

/** What the customer has chosen of a product, such as its size and its colour. */
export type SkuSelection = NonNullable<CartProduct['selectedSku']>;

/** What there is to choose, as far as a card or the page in the other store knows it: without the stock. */
export function fieldsOnCard({ skuSpecifications = [] }: TappedProduct): SkuSpecification[] {
  const fields = areFields(skuSpecifications)
    ? skuSpecifications
    : normalizeSkus(skuSpecifications);
  return fields.map(({ values, ...field }) => ({
    ...field,
    values: values.map(({ label }) => ({ label })),
  }));
}

const areFields = (
  specifications: NonNullable<TappedProduct['skuSpecifications']>,
): specifications is SkuSpecification[] => 'displayName' in (specifications[0] ?? {});

type Sellable = Pick<NormalizedProductDetail, 'items' | 'skuSpecifications' | 'variants'>;

export const choicesOf = ({ variations = [] }: Pick<CatalogSku, 'variations'>): SkuSelection =>
  variations.map(({ name, values }) => ({ displayName: name, value: values[0] ?? '' }));

/** The SKU with all that the customer has chosen and nothing else to choose: some lack one of the fields. */
export function findSku(
  { items }: Pick<Sellable, 'items'>,
  choices: SkuSelection,
): CatalogSku | undefined {
  if (choices.length === 0) return undefined;
  const matching = items.filter((sku) => {
    const own = choicesOf(sku);
    if (own.length !== choices.length) return false;
    return choices.every(({ displayName, value }) =>
      own.some(
        (choice) =>
          choice.displayName === displayName && choice.value.toLowerCase() === value.toLowerCase(),
      ),
    );
  });
  return soldOne(matching);
}

/** Of several SKUs with the same values the one that costs something. */
function soldOne(matching: CatalogSku[]): CatalogSku | undefined {
  if (matching.length < 2) return matching[0];
  return matching.find(({ sellers = [] }) =>
    sellers.some(({ commertialOffer }) => commertialOffer.Price > 0),
  );
}

interface Start {
  /** The SKU of the tapped line of the cart. */
  lineSku?: string;
  /** The SKU on the tapped card, or in a link of the web store. */
  itemId?: string;
  /** What a link names: "Color:Azul&Talla:M&quantity:7". */
  link?: string;
}

/**
 * The SKU that a page shows at first: the one that it was opened for, unless that is sold out. When it was opened from
 * the cart, it shows the SKU of that line in any case.
 */
export function startingSku(
  product: Sellable,
  { lineSku, itemId, link }: Start,
): CatalogSku | undefined {
  const { items, skuSpecifications } = product;
  const inCart = items.find((sku) => sku.itemId === lineSku);
  if (inCart) return inCart;
  const wished =
    items.find((sku) => sku.itemId === itemId) ??
    findLinked(product, link) ??
    findSku(product, skuSpecifications.map(findAvailable));
  const isInStock = !!wished && !!firstInStock({ items: [wished] });
  if (isInStock) return wished;
  return firstInStock({ items })?.sku ?? wished ?? items[0];
}

const stockAtEnd = /(?:^|&)quantity:([^&]*)$/;

/**
 * The SKU whose own link is the same. A link can't be split into its choices, as these may contain the signs between
 * them. It ends with the SKU's stock; a link with a stock of 0 names no SKU.
 */
function findLinked({ items, variants }: Sellable, link = ''): CatalogSku | undefined {
  const stock = stockAtEnd.exec(link)?.[1] ?? 1;
  const wished = inOneOrder(link.replace(stockAtEnd, ''));
  if (!wished || !(Number(stock) > 0)) return undefined;
  const named = variants.filter((variant) => inOneOrder(choiceText(variant)) === wished);
  return soldOne(items.filter(({ itemId }) => named.some(({ id }) => id === itemId)));
}

/** Makes links comparable, as other systems write them too: without capitals, and with their choices in one order. */
const inOneOrder = (choices: string): string => choices.toLowerCase().split('&').sort().join('&');

/** What is chosen at first: something in stock, and of goods by weight a kilo. */
function findAvailable({ displayName, values }: SkuSpecification): SkuSelection[number] {
  const inStock = values.find(({ quantity = 0 }) => quantity > 0);
  const kilo = inStock && values.find(({ label }) => label.toLowerCase() === 'kilogramo');
  return { displayName, value: (kilo ?? inStock ?? values[0])?.label ?? '' };
}
