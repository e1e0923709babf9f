/** What a handler's fetcher gets for one call. */
export interface FetchCall {
  input?: any;
  options?: Record<string, unknown>;
  /** The provider's way to its service. */
  fetch: (request: any) => Promise<any>;
}

/** One operation of a commerce provider: how it fetches, and the function that components get of it. */
export interface HookHandler<Tools, Body, Call = FetchCall> {
  fetchOptions?: Record<string, unknown>;
  fetcher?: (call: Call) => Promise<any>;
  useHook(tools: Tools): Body;
}

/** Name and value pairs, or a record of them. */
export type DataInput = [string, unknown][] | Record<string, unknown>;
