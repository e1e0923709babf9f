import { after, afterEach, before, beforeEach } from 'node:test';

import { createStoreServer, type StoreServer } from '../../store-server/createStoreServer';
import { controlStore } from '../controlStore';

import { install } from './install';
import type { Phone } from './Phone';
import type { SystemName } from './system/types';

/** A fresh store for each test of a file, and phones that have the app. */
export function openPhones(system: SystemName) {
  let server: StoreServer;
  let open: Awaited<ReturnType<typeof install>>;
  let phone: Phone | undefined;

  before(async () => {
    server = await createStoreServer({ port: 0 });
    open = await install(system);
  });
  beforeEach(() => control('POST', 'reset'));
  afterEach(() => phone?.close());
  after(() => server.close());

  const control = (method: string, path: string, body?: unknown) =>
    controlStore(server.url, method, path, body);

  return {
    /** Opens the app on the phone of somebody who has never had it. */
    open: () => (phone = open(server.url)),
    url: () => server.url,
    control,
  };
}
