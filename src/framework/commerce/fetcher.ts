import { cookieJar } from '@/device/cookies';
import { httpRequest } from '@/device/http';
import { isQuery } from '@/device/http/isQuery';

import type { JsonRecord } from '../documents';
import { recordedSessionValues, watchForSignOut, writeCookie } from '../storage/sessionCookies';
import { isSameOrigin } from '../utilities/isSameOrigin';
import { handleFetchResponse } from './handleFetchResponse';
import type { Fetcher } from './types';

const defaultHeaders = { Accept: 'application/json', 'Content-Type': 'application/json' };

/**
 * The one request function behind every hook template. Log lines carry neither values nor the filled
 * URL: both may hold passwords, codes and tokens.
 */
export const fetcher: Fetcher = async ({
  url,
  loggedUrl,
  method = 'POST',
  variables = {},
  query,
  headerOptions = defaultHeaders,
  ignoreCookies = [],
  withCookies,
  patience,
  reads,
  env,
  getHeaderCookies,
}) => {
  // Templates without a URL have no request: they exist for their middlewares.
  if (!url) return undefined;

  const hasSignedOut = watchForSignOut();
  const { locale, ...rest } = variables;
  const domain = env?.domain;
  const headers: Record<string, string> = { ...headerOptions };
  console.log('Current Domain', domain, loggedUrl);

  // The customer's session leaves the commerce account only where a template says so outright.
  if (domain && (withCookies ?? isSameOrigin(url, domain))) {
    headers.Cookie = await cookieText(domain, ignoreCookies);
  }
  if (locale) headers['Accept-Language'] = String(locale);
  console.log('Query:', loggedUrl);

  const isForm = !query && headers['Content-Type'] === 'application/x-www-form-urlencoded';
  const pairs = isForm ? formPairs(rest) : undefined;
  // Phones refuse a GET with a body.
  const isGet = method === 'GET';
  const target = isGet && pairs ? `${url}${url.includes('?') ? '&' : '?'}${pairs}` : url;
  const body = isGet ? undefined : (pairs ?? jsonBody(query, variables, rest));

  const call = new AbortController();
  const timer = patience && setTimeout(() => call.abort(), patience);
  try {
    const { signal } = call;
    const answer = await httpRequest(target, {
      method,
      headers,
      body,
      cookies: 'omit',
      signal,
      reads: reads ?? (query ? isQuery(query) : undefined),
    });
    const content = await handleFetchResponse(answer, { isGraphql: Boolean(query) });
    if (hasSignedOut()) return undefined;
    if (getHeaderCookies) await storeCookies(url, answer.setCookie);
    return content;
  } catch {
    return undefined;
  } finally {
    if (timer) clearTimeout(timer);
  }
};

async function cookieText(domain: string, ignoreCookies: string[]): Promise<string> {
  const cookies = await cookieJar.get(domain);
  const recorded = await recordedSessionValues();
  return Object.values(cookies)
    .filter(({ name }) => !ignoreCookies.includes(name))
    .map(({ name, value }) => `${name}=${recorded[name] || value}; `)
    .join('');
}

function jsonBody(query: string | undefined, variables: JsonRecord, rest: JsonRecord) {
  if (query) return JSON.stringify({ query, variables: rest });
  return Object.keys(rest).length > 0 ? JSON.stringify(variables) : undefined;
}

function formPairs(variables: JsonRecord): string {
  return Object.entries(variables)
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => {
      const text = typeof value === 'object' ? JSON.stringify(value) : String(value);
      return `${encodeURIComponent(name)}=${encodeURIComponent(text)}`;
    })
    .join('&');
}

/** Takes name, value and expiry from each Set-Cookie text; the rest is as for all cookies of the app. */
async function storeCookies(url: string, setCookie: string[]): Promise<void> {
  for (const text of setCookie) {
    const [, name, value] = /^([^=]+)=([^;]*)/.exec(text) ?? [];
    if (name === undefined || value === undefined) continue;
    const [, expires = ''] = /;\s*expires=([^;]*)/i.exec(text) ?? [];
    await writeCookie(url, {
      name: name.trim(),
      value: value.trim(),
      expires: expires.trim(),
      path: '/',
      version: '1',
      secure: true,
      httpOnly: true,
    });
  }
}
