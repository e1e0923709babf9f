import { httpRequest } from '@/device/http';
import { commerceConfig } from '@/framework/config/commerceConfig';

import type { OrderForm } from '../types';

/** Empties a cart. Unlike the other requests it rejects when that fails. */
export async function removeAllItemsToCart(
  orderFormId: string,
  signal?: AbortSignal,
): Promise<OrderForm> {
  const { domain } = commerceConfig.variables;
  try {
    const answer = await httpRequest(
      `${domain}/api/checkout/pub/orderForm/${orderFormId}/items/removeAll`,
      { method: 'POST', signal },
    );
    if (!answer.ok) {
      throw new Error(`Error al eliminar productos: ${answer.status} ${answer.statusText}`);
    }
    return await answer.json();
  } catch (error) {
    console.error('❌ Error en removeAllItemsToCart:', error);
    throw error;
  }
}
