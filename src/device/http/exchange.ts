import { cookieJar } from '../cookies';
import { parseAnswer } from './parseAnswer';
import { timeAnswer } from './quickestAnswer';
import type { HttpAnswer, HttpInit } from './types';
import { wire } from './wire';

const redirects = [301, 302, 303, 307, 308];
const mostRedirects = 10;

/** The request was redirected too many times. Another try would end the same way. */
export class RedirectError extends Error {}

/**
 * Sends a request and follows it to its final answer, whose body has then arrived whole. `hear` is told the status as
 * soon as something of an answer has come.
 */
export async function exchange(
  url: string,
  init: HttpInit,
  hear: (status: number) => void,
  redirectsLeft = mostRedirects,
): Promise<HttpAnswer> {
  const usesJar = init.cookies !== 'omit';
  const isForgotten = cookieJar.watchForRemoval();
  const { Cookie = usesJar ? await jarText(url) : undefined, ...headers } = init.headers ?? {};
  const noteTime = timeAnswer();
  const response = await fetch(url, {
    method: init.method,
    headers: {
      ...wire.headers,
      ...headers,
      ...(Cookie !== undefined && { [wire.cookieHeader]: Cookie }),
    },
    body: init.body,
    signal: init.signal,
    cache: 'no-store',
    credentials: 'omit',
    redirect: wire.redirect,
  });
  noteTime(response);

  // The request was given up meanwhile, so the cookies of its answer mustn't be kept.
  if (init.signal?.aborted) throw new Error('The answer came too late');
  hear(response.status);

  const setCookie = wire.receivedCookies(response.headers);
  // After a sign-out the answer to an earlier request mustn't bring the customer's cookies back.
  if (usesJar && !isForgotten()) {
    // Nothing waits for this: the jar has the cookies at once, and the answer counts even if they can't be stored.
    cookieJar
      .take(url, setCookie)
      .catch((error) => console.warn('Cookies could not be stored', error));
  }

  const location = redirects.includes(response.status) && response.headers.get('Location');
  if (location) {
    if (redirectsLeft === 0) throw new RedirectError('Too many redirects');
    const target = new URL(location, url);
    const next = redirected(init, response.status, url, target);
    return exchange(target.href, next, hear, redirectsLeft - 1);
  }

  const text = await response.text();
  if (response.ok && isCutOff(text)) throw new Error('The connection broke within the answer');
  return {
    ok: response.ok,
    status: response.status,
    statusText: response.statusText,
    header: (name) => response.headers.get(name),
    setCookie,
    text: async () => text,
    json: async () => parseAnswer(text),
  };
}

/** Android gives what has come of an answer whose connection has broken as if that were all. */
function isCutOff(text: string): boolean {
  const end = { '{': '}', '[': ']' }[text[0] ?? ''];
  return !!end && !text.trimEnd().endsWith(end);
}

async function jarText(url: string): Promise<string | undefined> {
  const cookies = Object.values(await cookieJar.get(url));
  return cookies.map(({ name, value }) => `${name}=${value}`).join('; ') || undefined;
}

/** The request as browsers repeat it. Another origin gets none of its headers: they may hold secrets. */
function redirected(init: HttpInit, status: number, url: string, target: URL): HttpInit {
  const becomesGet = status === 303 || (status < 303 && init.method === 'POST');
  return {
    ...init,
    ...(becomesGet && { method: 'GET', body: undefined }),
    ...(new URL(url).origin !== target.origin && { headers: undefined }),
  };
}
