import { json } from './json';
import type { Answer } from './types';

/** How those of the platform's services that know no statuses say that a request failed. */
export const genericError = (status: number, message: string): Answer =>
  json({ code: 'GenericError', message }, status);
