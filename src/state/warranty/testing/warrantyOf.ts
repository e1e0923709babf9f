import { readWarrantyRecord } from '../findWarrantyOffer';

/** The SKU of the warranty that the local store sells for a product. */
export async function warrantyOf(sku: string): Promise<string> {
  const record = await readWarrantyRecord(sku);
  return (record.came === 'answer' && record.answer.warrantyPlu) || '';
}
