import { ask } from '@/framework/requests/ask';
import { askOnce } from '@/framework/requests/askOnce';
import { readPart } from '@/framework/requests/Reply';

import { pictureUrl } from '../catalog/pictureUrl';
import { fetchElectrowarranty } from './fetchElectrowarranty';
import { getProductWarrantyInfo } from './getProductWarrantyInfo';
import type { ExtendedWarrantyRecord, WarrantyCartItem, WarrantyOffer, WarrantySku } from './types';

/** One department, as lists and as product pages write the paths of categories. */
const department = ['/Electrodomésticos y Tecnología/', '/electrodomesticos-y-tecnologia/'];

/** Whether a product can be sold with a warranty: only appliances and technology are. */
export const canHaveWarranty = (categories: string[] = []): boolean =>
  categories.some((path) => department.some((start) => path.startsWith(start)));

interface CoveredProduct {
  /** The SKU. */
  plu: string;
  /** In pesos. */
  price?: number;
  /** The line of the cart that the warranty will belong to. */
  parentItemId: string;
}

/** How long an answer counts: phones keep the app running for days, and prices of warranties change meanwhile. */
const fresh = { minutes: 10 };

/** The table's record of a SKU; an empty one for a SKU without a warranty. */
export const readWarrantyRecord = askOnce(
  async (plu) =>
    readPart(
      await ask(() => fetchElectrowarranty({ plu })),
      ({ data }): ExtendedWarrantyRecord | null | undefined =>
        data &&
        Object.fromEntries(
          (data.documents?.[0]?.fields ?? []).map(({ key, value }) => [key, value]),
        ),
    ),
  fresh,
);

const readSku = askOnce((id) => ask(() => getProductWarrantyInfo(id)), fresh);

/**
 * The warranty that the product can be bought with. None when its SKU can't be read. Never rejects. Cards call this
 * each time that they come into view, but the platform is asked only now and then.
 */
export async function findWarrantyOffer(
  product: CoveredProduct,
): Promise<WarrantyOffer | undefined> {
  const found = await readWarrantyRecord(product.plu);
  if (found.came !== 'answer') return undefined;
  const record = found.answer;
  if (!record.warrantyPlu || !namesTerms(record) || !covers(record, product.price))
    return undefined;

  const sku = await readSku(record.warrantyPlu);
  if (sku.came !== 'answer') return undefined;
  return {
    warrantyPlu: record.warrantyPlu,
    productWarranty: asCartLine(sku.answer, record, product.parentItemId),
    productWarrantyMonths: record.warrantyMonths,
    productWarrantyPrice: record.warrantyPrice,
  };
}

/** Whether the record tells what the warranty costs, and for how long it is. */
const namesTerms = (
  record: ExtendedWarrantyRecord,
): record is ExtendedWarrantyRecord & Record<'warrantyPrice' | 'warrantyMonths', string> =>
  [record.warrantyPrice, record.warrantyMonths].every((term) => !isNaN(parseFloat(term ?? '')));

/** A bound of 0, or one that is no number, rules every price out. */
function covers({ lowerRange, upperRange }: ExtendedWarrantyRecord, price = 0): boolean {
  const [lower, upper] = [Number(lowerRange), Number(upperRange)];
  return lower !== 0 && upper !== 0 && lower <= price && price <= upper;
}

function asCartLine(
  sku: WarrantySku,
  { warrantyPlu, warrantyPrice }: ExtendedWarrantyRecord,
  parentItemId: string,
): WarrantyCartItem {
  const id = String(sku.id ?? sku.Id ?? warrantyPlu);
  const address = sku.images?.[0]?.imageUrl ?? sku.Images?.[0]?.ImageUrl;
  const picture = typeof address === 'string' ? pictureUrl(address) : undefined;
  // The catalogue's record knows no price.
  const price = Number(warrantyPrice) || 0;
  return {
    id,
    name: sku.name ?? sku.NameComplete,
    brand: sku.brand ?? sku.BrandName,
    price: { value: price, listPrice: price, itemId: id },
    images: picture ? [{ url: picture, imageUrl: picture }] : [],
    availableQuantity: sku.availableQuantity ?? sku.AvailableQuantity ?? 0,
    path: sku.DetailUrl ?? sku.path,
    categories: sku.categories ?? sku.CategoriesFullPath,
    maximum_units_to_sell: String(sku.maximum_units_to_sell ?? 1),
    quantity: 1,
    selectedSku: [],
    selectedSkuImage: sku.selectedSkuImage ?? picture,
    isFractional: false,
    isWarranty: true,
    parentItemId,
  };
}
