import { after, afterEach, before, beforeEach } from 'node:test';

import { createStoreServer, type StoreServer } from '../../store-server/createStoreServer';
import { controlStore } from '../controlStore';

import { Activity } from './Activity';
import { install } from './install';
import { openCamera } from './openCamera';
import type { Phone } from './Phone';
import type { SystemName } from './system/types';

export type Phones = ReturnType<typeof openPhones>;

/** A fresh store for each test of a file, and phones that have the app. */
export function openPhones(system: SystemName, usual: Parameters<typeof install>[1] = {}) {
  let server: StoreServer;
  let camera: Awaited<ReturnType<typeof openCamera>> | undefined;
  let openApp: Awaited<ReturnType<typeof install>>;
  let phone: Phone | undefined;

  before(async () => {
    server = await createStoreServer({ port: 0 });
    const folder = process.env.PHONE_PICTURES;
    if (folder) camera = await openCamera(folder, server.url);
    // Environment variables can choose another phone than usual.
    const [width = usual.width, height = usual.height] =
      process.env.PHONE_SIZE?.split('x').map(Number) ?? [];
    const letters = Number(process.env.PHONE_LETTERS ?? usual.letters ?? 1);
    openApp = await install(system, { width, height, letters });
  });
  beforeEach(() => control('POST', 'reset'));
  afterEach(async () => {
    // Lets another second go by, so that late errors fail the test too.
    await phone?.pass(1000).finally(() => phone?.close());
  });
  after(async () => {
    await camera?.close();
    await server.close();
  });

  const control = (method: string, path: string, body?: unknown) =>
    controlStore(server.url, method, path, body);

  /**
   * Opens the app on the phone of somebody who has never had it, unless it is one that has ended it, and by a link to
   * that path if there is one.
   */
  function open(closed?: Phone, path?: string): Phone {
    const opened = openApp(server.url, (next) => {
      next.activity = new Activity(path);
      if (!closed) return;
      next.restore(closed.system);
      next.clock.now = closed.clock.now;
      if (system === 'ios') return;
      next.activity = closed.activity.makeAnew();
      if (path) next.activity.take(path);
    });
    if (camera) opened.onLook = (name) => camera!.take(opened, name);
    phone = opened;
    return opened;
  }

  return { open, url: () => server.url, control };
}
