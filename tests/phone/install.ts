import { readFileSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import { Script } from 'node:vm';

import { getConfig } from 'expo/config';

import { openLayout } from './layout';
import { Phone } from './Phone';
import { readNativeCode } from './nativeCode';
import type { SystemName } from './system/types';

/** The code of the app as it was built last for phones. */
export function readCode(system: SystemName): string {
  const folder = join('build', 'phones', '_expo', 'static', 'js', system);
  const file = readdirSync(folder).find((name) => name.endsWith('.js'))!;
  return readFileSync(join(folder, file), 'utf8');
}

/** The edges that the system's bars cover. At the bottom Android has three buttons, and an iPhone its line to swipe. */
const insets = {
  android: { top: 24, right: 0, bottom: 48, left: 0 },
  ios: { top: 44, right: 0, bottom: 34, left: 0 },
};

// The customers' time zone.
process.env.TZ = 'America/Bogota';

/** Brings the app onto a phone; what comes of it can be opened any number of times. */
export async function install(system: SystemName, { width = 390, height = 844, letters = 1 } = {}) {
  const screen = { width, height, scale: 3, fontScale: letters };
  const model = {
    name: system,
    screen,
    insets: insets[system],
    nativeCode: JSON.stringify(await readNativeCode(system)),
    manifest: JSON.stringify(getConfig('.', { isPublicConfig: true }).exp),
    layOut: await openLayout({ screen, insets: insets[system] }),
  };
  const code = readCode(system);

  /** `prepare` gets the phone before the app is opened, `name` is what the code is called in reports. */
  return function open(
    store: string,
    prepare = (_phone: Phone) => {},
    name = `${system}.js`,
  ): Phone {
    const phone = new Phone(model, store);
    prepare(phone);
    phone.start(new Script(code, { filename: name }));
    return phone;
  };
}
