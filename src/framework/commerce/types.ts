import type { MutableRefObject } from 'react';

import type { CommerceVariables } from '../config/commerceConfig';
import type { HookTemplate, JsonRecord, OmniHook } from '../documents';

export interface FetchRequestOptions {
  url?: string;
  /** The URL as its template has it, for log lines: the filled one may hold an e-mail or a token. */
  loggedUrl?: string;
  method?: string;
  variables?: JsonRecord;
  query?: string;
  headerOptions?: Record<string, string>;
  ignoreCookies?: string[];
  withCookies?: boolean;
  env?: Partial<CommerceVariables>;
  getHeaderCookies?: boolean;
}

/** Gives the handled answer; nothing when the request or its handling failed. */
export type Fetcher = (options: FetchRequestOptions) => Promise<any>;

export interface GraphqlConfig {
  customQueries?: Record<string, string>;
}

export interface InnerCommerceConfig {
  variables?: Partial<CommerceVariables>;
  graphql?: GraphqlConfig;
}

/** What the steps of a hook template can call, by group and function. */
export interface HookCommons {
  UI: { openModal?: (request: { content: React.ReactNode }) => void; closeModal?: () => void };
  StateMachine: StateMachineAccess;
  Navigation: NavigationAccess;
  [group: string]: Record<string, any>;
}

export interface StateMachineAccess {
  /** False, and nothing sent, when no machine has that name. */
  send(machine: string, type: string, payload?: JsonRecord): boolean;
  /** Null when no machine has that name. Called while a component draws, it subscribes it. */
  getData(machine: string): { value: any; context: any } | null;
  listener(
    machine: string,
    state: string,
    action: { function: string; params?: unknown[] },
    options?: { waitFor?: string },
  ): boolean;
}

export interface NavigationAccess {
  /** Opens the screen whose link path matches; a path that no route takes is logged and changes nothing. */
  linkTo(path: string): void;
  route(): { name: string; params?: any } | undefined;
}

/** What the provider layer hands to a handler's fetcher for one call. */
export interface HookCall {
  input?: any;
  options: JsonRecord;
  fetch: Fetcher;
  utils: HookCommons;
  template: HookTemplate;
  variables?: Partial<CommerceVariables>;
  graphql?: GraphqlConfig;
}

export interface HookHandler {
  fetchOptions: JsonRecord;
  fetcher(call: HookCall): Promise<any>;
  /** Called with the tools, gives the function that compiles a template for these commons. */
  useHook(tools: {
    fetch: (request?: { input?: any }) => Promise<any>;
  }): (template: HookTemplate, commons: HookCommons) => OmniHook;
}

export interface ProviderRecord {
  locale: string;
  fetcher: Fetcher;
  hooks: Record<string, HookHandler>;
}

export interface CommerceContext {
  providerRef: MutableRefObject<ProviderRecord>;
  locale: string;
  config: InnerCommerceConfig;
}
