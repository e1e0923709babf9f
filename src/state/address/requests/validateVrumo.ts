import { httpRequest } from '@/device/http';
import { commerceConfig } from '@/framework/config/commerceConfig';
import { RefusedError } from '@/framework/requests/Reply';

import { expressChannel } from '../../store/activeSalesChannel';
import type { Failure, Region } from '../types';

/** The regions of the express store's delivery area that a point lies in. A single one can come without a list. */
export async function validateVrumo(
  [longitude, latitude]: number[],
  signal?: AbortSignal,
): Promise<Region | Region[] | Failure> {
  const place = `country=Col&geoCoordinates=${longitude};${latitude}`;
  try {
    const answer = await httpRequest(
      `${commerceConfig.variables.domain}/api/checkout/pub/regions?${place}&sc=${expressChannel}`,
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
