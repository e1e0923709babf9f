/**
 * A request that can't be served as it is, and the status that says so. With a code it is one that the
 * platform refuses too, and is answered in its form.
 */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    message: string,
    readonly code?: string,
  ) {
    super(message);
  }
}
