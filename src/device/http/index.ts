import { exchange } from './exchange';
import type { HttpRequest } from './types';

export type { HttpAnswer, HttpInit, HttpRequest } from './types';

/** Phones wait for ever on a connection that has died silently, some of them even after an abort. */
const patience = 60_000;

export const httpRequest: HttpRequest = async (url, init = {}) => {
  const request = new AbortController();
  let giveUp = () => {};
  const givenUp = new Promise<never>((_, reject) => {
    giveUp = () => {
      request.abort();
      reject(Object.assign(new Error('The request was given up'), { name: 'AbortError' }));
    };
  });
  const timer = setTimeout(giveUp, patience);
  init.signal?.addEventListener('abort', giveUp);
  if (init.signal?.aborted) giveUp();
  try {
    return await Promise.race([givenUp, exchange(url, { ...init, signal: request.signal })]);
  } finally {
    clearTimeout(timer);
    init.signal?.removeEventListener('abort', giveUp);
  }
};
