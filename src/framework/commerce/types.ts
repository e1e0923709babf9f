import type { RefObject } from 'react';

import type { DataInput, FetchCall, HookHandler } from '@/providers/core/types';
import type { CachedData, CacheOptions } from '@/providers/core/useData';

import type { CommerceVariables } from '../config/commerceConfig';
import type { HookTemplate, JsonRecord, OmniHook } from '../documents';
import type { StateMachineAccess } from '../machines/stateMachineAccess';
import type { LinkTo } from '../navigation/linkTo';
import type { ModalOperations } from '../screens/UIProvider';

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
  patience?: number;
  reads?: boolean;
  env?: Partial<CommerceVariables>;
  getHeaderCookies?: boolean;
}

/** Gives the handled answer; nothing when the request or its handling failed. */
export type Fetcher = (options: FetchRequestOptions) => Promise<any>;

export interface GraphqlConfig {
  /** The documents that templates name, as the app ships them. */
  defaultQueries?: Record<string, string>;
  /** Documents of the chain's own; one takes the place of a default document of its name. */
  customQueries?: Record<string, string>;
}

export interface InnerCommerceConfig {
  variables?: Partial<CommerceVariables>;
  graphql?: GraphqlConfig;
}

/** What the steps of a hook template can call, by group and function. */
export interface HookCommons {
  UI: ModalOperations;
  StateMachine: StateMachineAccess;
  Navigation: NavigationAccess;
  [group: string]: Record<string, any>;
}

interface NavigationAccess {
  linkTo: LinkTo;
  /** The route of the screen that the caller stands on; nothing outside a screen. A link that opened it is its path. */
  route(): { name: string; params?: any; path?: string } | undefined;
}

export interface HookCall extends FetchCall {
  fetch: Fetcher;
  utils: HookCommons;
  template: HookTemplate;
  variables?: Partial<CommerceVariables>;
  graphql?: GraphqlConfig;
}

/** What a handler's function is built with: the same record for as long as the component is mounted. */
export interface MutationTools {
  /** Runs the handler's fetcher for one call. */
  fetch(request?: { input?: any; template?: HookTemplate }): Promise<any>;
  utils: HookCommons;
}
export type MutationHandler<Body> = HookHandler<MutationTools, Body, HookCall>;

interface DataTools {
  /** The handler's answer, kept and fetched again as the options say. */
  useData(options?: { input?: DataInput; swrOptions?: CacheOptions }): CachedData<any>;
}
export type DataHandler<Body> = HookHandler<DataTools, Body>;

/** Turns templates into callables; the same template always into the same one. */
export type HookCompiler = (template: HookTemplate) => OmniHook;

export interface ProviderRecord {
  locale: string;
  fetcher: Fetcher;
  hooks: { useOmniHook: MutationHandler<HookCompiler> };
}

export interface CommerceContextValue {
  providerRef: RefObject<ProviderRecord>;
  locale: string;
  config: InnerCommerceConfig;
}
