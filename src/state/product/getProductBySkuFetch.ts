import { httpRequest } from '@/device/http';
import { commerceConfig } from '@/framework/config/commerceConfig';
import { RefusedError } from '@/framework/requests/Reply';

/** A product as the platform's public catalogue has it, with what its other interfaces leave out. */
interface PublicProduct {
  items?: { Videos?: string[] | null }[];
}

/** Finds the product of a SKU. A failure stands under `errors`. */
export async function getProductBySkuFetch(
  sku: string,
  signal?: AbortSignal,
): Promise<PublicProduct[] | { errors: unknown }> {
  const { domain } = commerceConfig.variables;
  const path = `/api/catalog_system/pub/products/search/?fq=skuId:${encodeURIComponent(sku)}`;
  try {
    const answer = await httpRequest(domain + path, { signal });
    if (!answer.ok) {
      throw new RefusedError(`Error en la petición: ${answer.status}`, answer.status);
    }
    return await answer.json();
  } catch (error) {
    console.error('🛑 Error en getProductBySkuFetch:', error);
    return { errors: error };
  }
}
