import { httpRequest } from '@/device/http';
import { commerceConfig } from '@/framework/config/commerceConfig';
import { readAsWritten } from '@/framework/requests/readJson';

import type { OrderForm } from '../types';
import { noteOrderForm } from './knownOrderForm';

/** Reads a whole cart. A refusal of the platform comes as it is; any other failure stands under `errors`. */
export const getOrderFormDataFetch = (orderFormId: string, signal?: AbortSignal) =>
  noteOrderForm(orderFormId, read(orderFormId, signal));

async function read(orderFormId: string, signal?: AbortSignal): Promise<Partial<OrderForm>> {
  const { domain } = commerceConfig.variables;
  try {
    const answer = await httpRequest(`${domain}/api/checkout/pub/orderForm/${orderFormId}`, {
      signal,
    });
    const orderForm = await readAsWritten(answer);
    return answer.status === 404 ? Object.assign(orderForm, { isUnknown: true }) : orderForm;
  } catch (error) {
    console.error('🛑 Error en getOrderFormData:', error);
    return { errors: error };
  }
}
