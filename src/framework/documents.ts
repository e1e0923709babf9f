/**
 * The shapes of the documents that the app is made of. They are plain JSON at heart: a copy ships
 * with the app, and the platform can serve newer ones. Whatever reads them must expect keys that it
 * doesn't know.
 */
import type { ComponentType } from 'react';

import type { SvgProps } from '@/device/svg';

export type JsonRecord = Record<string, unknown>;

// Screens

/** A node of a screen. Every field of it, the unknown ones too, reaches the component as a prop. */
export interface BlockNode {
  /** Key of the component in the registry's `ui`; empty or absent means "default", a plain view. */
  componentName?: string;
  name?: string;
  props?: JsonRecord;
  children?: BlockNode[];
  [key: string]: unknown;
}

export interface ScreenBlock {
  /** Names of the hook templates that the screen uses. */
  importContext?: string[];
  children: BlockNode[];
}

/** Screen blocks by "store." and the route's name. */
export type Blocks = Record<string, ScreenBlock>;

// Navigation

type NavigatorTypeText = 'Stack' | 'Drawer' | 'Tab' | 'Component';

export interface RouteEntry {
  type: NavigatorTypeText | (string & {});
  path?: string;
  options?: JsonRecord;
  screens?: Record<string, RouteEntry>;
  initialRouteName?: string;
  exact?: boolean;
  /** The entry, with everything under it, is left out while the customer is signed in. */
  unMountIfIsAuthenticated?: boolean;
  [key: string]: unknown;
}

export interface RouteTree {
  rootType: NavigatorTypeText | (string & {});
  initialRouteName: string;
  prefixes?: string[];
  screens: Record<string, RouteEntry>;
}

// Data hooks

export interface ExecStep {
  name: string;
  function?: string;
  params?: unknown[];
  dependsOn?: string;
  sync?: boolean;
  onSuccess?: ExecStep[];
  onError?: ExecStep[];
  inheritProps?: string[];
}

export interface HookTemplate {
  name: string;
  componentType?: string;
  fetchOptions?: { url?: string; method?: string; query?: string };
  headerOptions?: Record<string, string>;
  /** Whether the commerce account's cookies travel; by default to its own host only. */
  withCookies?: boolean;
  ignoreCookies?: string[];
  /** After how many milliseconds an answer isn't waited for any more; by default as for all requests. */
  patience?: number;
  /** Whether the request changes nothing although it is no GET and no GraphQL query: then it may be sent twice. */
  reads?: boolean;
  getHeaderCookies?: boolean;
  parseResponse?: { to?: JsonRecord };
  /**
   * Paths into the raw answer that must lead to a value before the request counts as answered; 0, false
   * and the empty text are none, as in mappings. Without one of them, and when the service refuses, the
   * request step fails: its `onError` steps run, its `onSuccess` steps and the middlewares that depend on
   * it don't. An empty list asks only that the service took the request. Steps find `refused` true in a
   * refusal, and not without an answer.
   */
  requires?: string[];
  exec: ExecStep[];
  businessLogic?: { middlewares?: ExecStep[] };
}

export interface RawHooks {
  hooks: HookTemplate[];
  /** Names of hooks that every screen has, whatever its block imports. */
  everywhere?: string[];
}

/** What a component passes to a compiled hook: free fields, and three with roles of their own. */
export interface HookInput {
  input?: unknown;
  /** Values for the placeholders of the template's URL; taken out of the record by the call. */
  env?: JsonRecord;
  /** The caller's own hooks, for the template's middlewares; taken out of the record by the call. */
  hooks?: CompiledHooks;
  [key: string]: unknown;
}

export type HookResult = Record<string, any>;
/** A compiled hook. Never rejects: a failed chain gives a partial result, a failure outside the chain null. */
export type OmniHook = (input?: HookInput) => Promise<HookResult | null>;
export type CompiledHooks = Record<string, OmniHook>;

// State machines

interface MachineTransition {
  target?: string;
  actions?: string[];
}

export interface MachineConfig {
  id: string;
  initial: string;
  context: JsonRecord;
  states: Record<string, { on?: Record<string, MachineTransition> }>;
}

export interface MachineDefinition {
  config: MachineConfig;
  options?: { actions?: string[] };
}

export interface MachineEvent {
  type: string;
  [key: string]: any;
}

/** What an event does to a machine: it changes the live context in place, and gives nothing. */
export type MachineAction = (context: any, event: MachineEvent) => void;

export interface StateMachines {
  machine: Record<string, MachineDefinition>;
  machineActions: Record<string, Record<string, MachineAction>>;
  /** Takes what can be used out of a stored context. Without any the machine starts as it was shipped. */
  storedContexts?: Record<string, (context: JsonRecord) => JsonRecord | undefined>;
}

/** A machine's snapshot as it lies in storage under "<machine>-xstate"; readers use element 0 alone. */
export type PersistedMachineState = [
  { value: unknown; context: JsonRecord; [key: string]: unknown },
  null?,
];

// Looks

export interface Theme {
  spacing: number[];
  fontSize: number[];
  fonts: Record<string, Record<string, string>>;
  palette: { type: string } & Record<string, any>;
  typography?: JsonRecord;
  [key: string]: unknown;
}

/** A style sheet: styles by name, whose text values may be theme tokens such as "{spacing[2]}". */
export type Sheet = Record<string, any>;
/** Style sheets by "styles." and the sheet's name. */
export type SheetMap = Record<string, Sheet>;

// The registry: the one table through which documents reach code

/** What an icon takes: the attributes of its drawing surface. */
export type IconProps = SvgProps;

/**
 * What a component is to a screen when it isn't always content: "holder" shows nothing but the nodes within it, and
 * "furniture" stands around the content or opens over it, or nobody sees it. One that `shows` a field of its `props` is
 * a holder without that. One that `says` fields is furniture, but with them a notice that can be all of a screen.
 */
export type ComponentRole = 'holder' | 'furniture' | { shows: string } | { says: string[] };

export interface SharedComponents {
  ui: Record<string, ComponentType<any>>;
  /** The roles of those components in `ui` that aren't always content. */
  roles?: Partial<Record<string, ComponentRole>>;
  /** Stands on each screen, whatever its block names. */
  onEveryScreen?: ComponentType;
  icons: Record<string, ComponentType<IconProps>>;
  utils: Record<string, Record<string, (...args: any[]) => unknown>>;
}

// The remote copy of them all

/** The platform's framework document, its six JSON texts parsed. */
export interface FrameworkPayload {
  content?: Blocks;
  styles?: SheetMap;
  hooks?: unknown;
  /** State machines by name, as they came. */
  machine?: Record<string, unknown>;
  routes?: RouteTree;
  theme?: Theme;
  versionBlock?: unknown;
  versionApp?: unknown;
  [key: string]: unknown;
}
