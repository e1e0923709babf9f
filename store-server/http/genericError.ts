import { json } from './json';
import type { Answer } from './types';

/** A refusal by those of the platform's services that know no statuses. */
export const genericError = (status: number, message: string): Answer =>
  json({ code: 'GenericError', message }, status);
