import { json } from '../http/json';
import { Refusal } from '../http/Refusal';
import type { Call, Handler } from '../http/types';

/** The chain's own services refuse with the status of a success, each in words of its own. */
const service =
  (present: (found: unknown) => unknown, refuse: (message: string) => unknown) =>
  (find: (call: Call) => unknown): Handler =>
  (call) => {
    try {
      return json(present(find(call)));
    } catch (error) {
      if (error instanceof Refusal) return json(refuse(error.message));
      throw error;
    }
  };

export const userService = service(
  (answer) => answer,
  (message) => ({ code: 'GenericError', message }),
);

export const employeeService = service(
  (result) => ({ status: 'success', result }),
  (message) => ({ status: 'error', message }),
);
