import { ValidationError } from '../core/errors';

export interface UserError {
  code?: string | null;
  message: string;
}

/** Throws what the service objects to in a change that it was asked for. */
export function throwUserErrors(errors?: UserError[] | null) {
  if (!errors?.length) return;
  throw new ValidationError({
    errors: errors.map(({ code, message }) => ({
      code: code ?? 'validation_error',
      message: getCustomMessage(code) ?? message,
    })),
  });
}

const getCustomMessage = (code: UserError['code']) =>
  code === 'UNIDENTIFIED_CUSTOMER'
    ? 'Cannot find an account that matches the provided credentials'
    : undefined;
