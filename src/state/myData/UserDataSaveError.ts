import type { RawHooks } from '@/framework/documents';

interface Properties {
  /** The address of the hook that failed, as its template has it. */
  apiUrl: string;
  apiErrorMessage?: string;
  userEmail: string;
}

/** A step of saving "Mis datos" that has failed. Its message is for the customer. */
export class UserDataSaveError extends Error {
  override readonly name = 'CustomError';

  constructor(
    message: string,
    readonly properties: Properties,
  ) {
    super(message);
  }
}

/** Where a hook sends its request, with the placeholders of its template. */
export function getApiUrl(hookName: string, { hooks }: RawHooks): string {
  const template = hooks.find(({ name }) => name === hookName);
  return template ? (template.fetchOptions?.url ?? '') : 'No existe el hook';
}
