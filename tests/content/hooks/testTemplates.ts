import type { HookInput } from '@/framework/documents';

import { openApp, type TestedApp } from './openApp';
import type { Shop } from './openShop';

export interface Expected {
  /** Prepares the app, and gives the hook's input. Requests that are made here aren't checked. */
  input?: (app: TestedApp) => Promise<HookInput | void>;
  does: unknown[][];
  answers?: object;
}

export const testTemplates = (shop: Shop, templates: Record<string, Expected>) =>
  test.each(Object.entries(templates))('%s', async (hook, { input, does, answers }) => {
    const app = await openApp(shop.url);
    const given = await input?.(app);
    app.seen.length = 0;
    const result = await app.run(hook, given ?? {});
    expect(app.seen).toEqual(does);
    if (answers) expect(result?.[hook]).toMatchObject(answers);
  });

export const someText = expect.any(String);
export const graphql = 'POST /_v/private/graphql/v1';

/** What `useCreateSession` does, for a customer. */
export const createsSession = (email: string) => [
  ['PATCH /api/sessions', { public: { storeUserEmail: { value: email } } }],
  ['cookie', 'vtex_session'],
  ['cookie', 'vtex_segment'],
];
