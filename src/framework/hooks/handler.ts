import type { HookHandler } from '../commerce/types';

/** Runs hook templates; the app's commerce provider lists it as its hook `useOmniHook`. */
export declare const handler: HookHandler;
