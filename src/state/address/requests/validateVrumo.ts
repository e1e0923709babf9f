import { httpRequest } from '@/device/http';
import { commerceConfig } from '@/framework/config/commerceConfig';
import { RefusedError } from '@/framework/requests/Reply';

import type { Failure, Region } from '../types';

/** The regions of a store's delivery area that a point lies in. The store goes by its sales channel. */
export async function validateVrumo(
  coordinates: number[] | undefined,
  sc: number | string = '5',
  signal?: AbortSignal,
): Promise<Region[] | Failure> {
  if (!coordinates?.length) throw new Error('A point has a longitude and a latitude');
  const point = coordinates.join(';');
  try {
    const answer = await httpRequest(
      `${commerceConfig.variables.domain}/api/checkout/pub/regions?country=Col&geoCoordinates=${point}&sc=${sc}`,
      { headers: { 'Content-Type': 'application/json' }, signal },
    );
    if (!answer.ok) {
      throw new RefusedError(`Error al obtener regiones: ${answer.statusText}`, answer.status);
    }
    return await answer.json();
  } catch (error) {
    return { error };
  }
}
