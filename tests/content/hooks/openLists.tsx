/*
 * Runs the app against a local store server for tests about lists, and hands those tests helpers
 * that steer both sides. openLists registers hooks, so it has to be called while the tests are
 * being collected. openShop comes first and registers its own beforeEach, so the store has been
 * reset by the time the app opens. The helpers reach app and host through closures, because both
 * are assigned after the object is returned. The told function reads the global toast state, which
 * is why a toast left by an earlier test is hidden first.
 */
import type { ReactNode } from 'react';
import { act, waitFor } from '@testing-library/react-native';

import type { MachineHost } from '@/framework/machines/createMachineHost';
import { GlobalStateContext } from '@/framework/machines/GlobalStateContext';
import { onMachinesStart } from '@/framework/machines/stateMachines';
import { ExtensionProvider } from '@/framework/screens/ExtensionProvider';
import { toastHost, useToastState } from '@/framework/toasts/toastHost';
import { useSavedItems } from '@/state/lists/savedItems';
import { setCookie } from '@/state/token/setCookie';
import { tokenStore } from '@/state/token/tokenStore';

import { openApp, type TestedApp } from './openApp';
import { openShop } from './openShop';

export const eva = { email: 'eva@example.co', password: 'Papaya-43' };

/** The app with the local store, for tests that have to do with lists. Each test begins as a guest. */
export function openLists() {
  const shop = openShop();
  let app: TestedApp;
  let host: MachineHost;
  onMachinesStart((machines) => void (host = machines));
  beforeEach(async () => {
    toastHost.hide();
    // Saved items live in a module-wide store that outlasts a test, so what one customer had would
    // otherwise be known to the next.
    useSavedItems.setState({ known: null });
    app = await openApp(shop.url);
  });

  return {
    // A function, since the app does not exist yet when openLists returns and each test gets
    // another one.
    app: () => app,
    // The facts are spread last, so they can add fields to the customer or replace the email,
    // password or lists given before them.
    async signIn(lists: Record<string, string[]> = {}, facts = {}) {
      await shop.control('POST', 'customers', { ...eva, lists, ...facts });
      await act(() => app.run('useSignInWithEmailAndPasswordAuthentication', eva));
    },
    /** From now on the sign-in needs to be renewed, which is possible. */
    async letSignInRunOut() {
      const { email } = eva;
      // The token is written for the same customer who signed in, while both cookies are
      // overwritten with a value the store did not issue.
      await tokenStore.write(await shop.control('POST', 'tokens', { email, expiresInDays: 90 }));
      await setCookie('VtexIdclientAutCookie_norvanta', 'old');
      await setCookie('VtexIdclientAutCookie', 'old');
    },
    /** Requests that match fail like this until the store recovers. */
    fail: (match: string, kind: string, more?: { skip?: number; times: number }) =>
      shop.control('POST', 'faults', { match, kind, ...more }),
    recover: () => shop.control('DELETE', 'faults'),
    control: shop.control,
    inApp: (part: ReactNode) => (
      <GlobalStateContext value={host}>
        <ExtensionProvider data={{ hooks: app.hooks }}>{part}</ExtensionProvider>
      </GlobalStateContext>
    ),
  };
}

export const told = (text: string) =>
  waitFor(() => {
    // The second text counts just when the first is null or undefined; with both set, only the
    // first is compared.
    const { shown } = useToastState.getState();
    expect(shown?.text1 ?? shown?.text2).toBe(text);
  });
