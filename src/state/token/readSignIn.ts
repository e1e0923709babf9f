import { cookieJar, type CookieMap } from '@/device/cookies';
import type { CompiledHooks, HookInput, JsonRecord } from '@/framework/documents';
import { watchForSignOut } from '@/framework/storage/sessionCookies';

import { loadCookies } from './loadCookies';

/** The customer's sign-in as it is now, for who checks or renews it. */
export interface SignIn {
  /** Proves who the customer is; nothing when it is lost. */
  cookie?: string;
  /** Whether all cookies could be read; if not, it may only seem lost. */
  isWhole: boolean;
  cookies: CookieMap;
  hasSignedOut(): boolean;
  /** Whether what was asked for this customer may still be written down: another one may be here by now. */
  isSameCustomer(): Promise<boolean>;
  /** Runs a hook of the screen; nothing when no answer came. */
  ask(hook: string, input: HookInput): Promise<JsonRecord | null | undefined>;
}

export async function readSignIn(hooks: CompiledHooks): Promise<SignIn> {
  const hasSignedOut = watchForSignOut();
  // Asked first: what a phone can't tell for a moment it may tell whoever reads next.
  const isWhole = await cookieJar.isWhole();
  const { VtexIdclientAutCookie: cookie, cookiesResponse: cookies } = await loadCookies();
  return {
    cookie,
    isWhole,
    cookies,
    hasSignedOut,
    async isSameCustomer() {
      const { VtexIdclientAutCookie } = await loadCookies();
      return VtexIdclientAutCookie === cookie && !hasSignedOut();
    },
    ask: async (hook, input) => (await hooks[hook]?.(input))?.[hook],
  };
}
