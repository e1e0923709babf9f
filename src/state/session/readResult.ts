import { readPart, type Reply } from '@/framework/requests/Reply';

interface ChainAnswer<Result> {
  result?: Result | null;
  /** Why there is no result. */
  message?: string;
}

/** What a service of the chain has found. One that has found nothing may leave the result out. */
export const readResult = <Result>(reply: Reply<ChainAnswer<Result>>, none: NoInfer<Result>) =>
  readPart(
    reply,
    ({ result, message }) => result ?? (message ? { refused: true as const, message } : none),
  );
