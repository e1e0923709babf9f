interface CommerceErrorEntry {
  message: string;
  code?: string;
}

/** Either a message with its code, or the list of errors that a service gave. */
interface CommerceErrorInput {
  message?: string;
  code?: string;
  errors?: CommerceErrorEntry[];
}

export class CommerceError extends Error {
  errors: CommerceErrorEntry[];
  code?: string;

  constructor({ message, code, errors = [] }: CommerceErrorInput) {
    const entries = message ? [{ message, ...(code && { code }) }] : errors;
    super(entries[0]?.message);
    this.errors = entries;
    if (entries[0]?.code) this.code = entries[0].code;
  }
}

export class ValidationError extends CommerceError {
  code = 'validation_error';
}

export class FetcherError extends CommerceError {
  status: number;

  constructor({ status, ...input }: CommerceErrorInput & { status: number }) {
    super(input);
    this.status = status;
  }
}
