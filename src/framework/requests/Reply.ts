import type { JsonRecord } from '../documents';
import { isRecord } from '../utilities/isRecord';

/**
 * What came of a request. Services and the functions that ask them tell of a failure in many ways; read as a
 * reply, none of them can be taken for an empty answer or for a success.
 *
 * A service in trouble has decided nothing: that is no answer. After one nobody knows either whether a change
 * was carried out.
 */
export type Reply<Answer> =
  | { came: 'answer'; answer: Answer }
  /** The status is there where the service has said no by one. */
  | { came: 'refusal'; reason: string; status?: number }
  /** What is known of the cause, for the console and crash reports. */
  | { came: 'nothing'; reason?: string };

export const nothing = { came: 'nothing' } as const;
/** The reply when a service hasn't answered in time. */
export const tooLate = { came: 'nothing', reason: 'Sin respuesta a tiempo' } as const;
export const refusal = (reason: string): Reply<never> => ({ came: 'refusal', reason });
export const answered = <Answer>(answer: Answer): Reply<Answer> => ({ came: 'answer', answer });

/** A service's no, for functions that throw it. One with a status of trouble counts as no answer. */
export class RefusedError extends Error {
  constructor(
    message: string,
    readonly status: number,
  ) {
    super(message);
  }
}

/**
 * Whether a status says that the service is in trouble. Besides its own errors it may have waited too long for the
 * request, or have too many.
 */
export const isInTrouble = (status: number): boolean =>
  status >= 500 || status === 408 || status === 429;

/** What a service has written beside a status of failure. */
const failures = new WeakMap<object, RefusedError>();

export const markAsFailure = (written: object, error: RefusedError): void =>
  void failures.set(written, error);

/** The shapes that stand for a failure. */
type Failed =
  { error: unknown } | { errors: unknown } | { success: false } | { refused: true } | Error;

/** What a reply holds of everything that a request can give. */
export type AnswerOf<Raw> = Exclude<Raw, Failed | null | undefined>;

/**
 * Reads whatever a request gave. Nothing, or null, is no answer; `orNull` says that null is one, as where a
 * service knows of no such thing.
 */
export function readReply<Raw>(raw: Raw, orNull: true): Reply<Exclude<Raw, Failed>>;
export function readReply<Raw>(raw: Raw, orNull?: boolean): Reply<AnswerOf<Raw>>;
export function readReply(raw: unknown, orNull = false): Reply<unknown> {
  if (raw === undefined || raw === null) return orNull ? { came: 'answer', answer: raw } : nothing;
  if (raw instanceof Error) return replyOfError(raw);
  if (!isRecord(raw)) return { came: 'answer', answer: raw };
  const failure = failures.get(raw);
  if (failure) return replyOfError(failure);

  const errors = raw.errors ?? raw.error;
  if (errors instanceof Error) return replyOfError(errors);
  // GraphQL answers with what it has beside the errors of the rest.
  const hasData = isRecord(raw.data) && Object.values(raw.data).some((value) => value !== null);
  const isRefused = !!errors || raw.refused === true || raw.success === false;
  if (!isRefused || hasData) return { came: 'answer', answer: raw };
  return raw.unavailable ? nothing : refusal(reasonIn(raw));
}

const replyOfError = (error: Error): Reply<never> =>
  error instanceof RefusedError && !isInTrouble(error.status)
    ? { came: 'refusal', reason: error.message, status: error.status }
    : { came: 'nothing', reason: causeOf(error) };

/** An error's own words may hold an address, or what a service has written: reports get none of them. */
function causeOf(error: Error): string {
  if (error instanceof RefusedError) return `Estado ${error.status}`;
  if (error.name === 'AbortError') return tooLate.reason;
  return /network|fetch|load failed|connection/i.test(error.message) ? 'Sin conexión' : error.name;
}

/** Reads what is wanted of an answer. One that lacks it, or has it in a form that nobody can read, is no answer. */
export function readPart<Answer, Part>(
  reply: Reply<Answer>,
  find: (answer: Answer) => Part,
): Reply<AnswerOf<Part>> {
  if (reply.came !== 'answer') return reply;
  try {
    return readReply(find(reply.answer));
  } catch (error) {
    console.warn('An answer has another form than it should', error);
    return nothing;
  }
}

/** Why a service has refused, in its own words. Each has another place for them. */
export function reasonIn(answer: JsonRecord): string {
  const [first] = [answer.errors ?? answer.error ?? answer.message].flat();
  const said = isRecord(first) ? first.message : first;
  return typeof said === 'string' ? said : JSON.stringify(answer);
}
