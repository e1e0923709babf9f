import { genericError } from '../http/genericError';
import { json } from '../http/json';
import { Refusal } from '../http/Refusal';
import type { Call, Handler } from '../http/types';

/** What the chain's own service refuses comes with the status of a success. */
export const userService =
  (find: (call: Call) => unknown): Handler =>
  (call) => {
    try {
      return json(find(call));
    } catch (error) {
      if (error instanceof Refusal) return genericError(200, error.message);
      throw error;
    }
  };
