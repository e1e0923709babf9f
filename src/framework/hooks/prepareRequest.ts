import type { FetchRequestOptions, GraphqlConfig, HookCall } from '../commerce/types';
import type { JsonRecord } from '../documents';
import { addVarToString } from '../utilities/addVarToString';
import { valueAt } from '../utilities/valueAt';

/** The template's request, its placeholders filled, still without the variables of the call. */
export function prepareRequest(
  { template, options, variables = {}, graphql }: HookCall,
  env: JsonRecord = {},
): FetchRequestOptions {
  const { url, method, query } = template.fetchOptions ?? {};
  const { headerOptions, withCookies, ignoreCookies, patience, reads, getHeaderCookies } = template;

  const request: FetchRequestOptions = {
    ...options,
    headerOptions: headerOptions && fillHeaders(headerOptions, { ...variables, ...env }),
    withCookies,
    ignoreCookies,
    patience,
    reads,
    getHeaderCookies,
    env: variables,
  };
  if (query) request.query = graphqlDocument(query, graphql);
  if (url) {
    request.url = variables.domain ? fillUrl(url, variables, env) : url;
    request.loggedUrl = url;
  }
  if (method) request.method = method;
  return request;
}

function graphqlDocument(name: string, { defaultQueries, customQueries }: GraphqlConfig = {}) {
  if (customQueries) console.log('[FRAMEWORK] Custom Queries Loaded');
  return customQueries?.[name] ?? defaultQueries?.[name];
}

/** The configuration's values are whole addresses; a caller's must not change the URL around them. */
function fillUrl(url: string, variables: JsonRecord, env: JsonRecord): string {
  const escaped = Object.entries(env).map(([name, value]) => [
    name,
    // Dots alone lead to another path, however they are escaped, and nothing is called by them.
    encodeURIComponent(String(value)).replace(/^\.{1,2}$/, '-'),
  ]);
  return addVarToString(url, { ...variables, ...Object.fromEntries(escaped) });
}

/** Leaves out the headers that lack a value, such as API credentials that the build doesn't bring. */
function fillHeaders(headers: Record<string, string>, values: JsonRecord): Record<string, string> {
  const complete = Object.entries(headers).filter(([, header]) =>
    [...header.matchAll(/\{(.*?)\}/g)].every(([, name]) => valueAt(values, name!)),
  );
  return Object.fromEntries(
    complete.map(([name, header]) => [name, addVarToString(header, values)]),
  );
}
