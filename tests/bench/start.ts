import { readFileSync } from 'node:fs';
import { Session } from 'node:inspector/promises';
import { runInContext } from 'node:vm';

import { createStoreServer } from '../../store-server/createStoreServer';
import { controlStore } from '../controlStore';
import { publishByOtherHands } from '../journeys/publishByOtherHands';
import { install, readCode } from '../phone/install';
import type { Phone, Stored } from '../phone/Phone';
import { texts } from '../phone/screen';
import { customer, openHome, press, signIn } from '../phone/shopper';

/**
 * What the app does from its opening until the home's first product stands. It runs on a phone with a time of
 * its own, so the numbers are the same on any machine, however busy it is.
 */

const product = /^Arroz integral/;
const watchComponents = readFileSync('tests/bench/countDraws.js', 'utf8');
const code = readCode('android');

/** Gives a function that tells how often a method was called. */
function count(object: any, method: string): () => number {
  const work = object[method];
  let calls = 0;
  object[method] = (...args: unknown[]) => {
    calls++;
    return work.apply(object, args);
  };
  return () => calls;
}

async function main() {
  const store = await createStoreServer({ port: 0 });
  const shop = {
    url: () => store.url,
    control: (method: string, path: string, body?: unknown) =>
      controlStore(store.url, method, path, body),
  };
  const open = await install('android');

  /** No socket opens, because its messages would come at moments that the phone's own time doesn't rule. */
  const silence = (phone: Phone) => void (phone.network.openSocket = () => {});

  async function visit(act: (phone: Phone) => Promise<void>): Promise<Stored> {
    const phone = open(store.url, silence);
    await act(phone);
    await phone.pass(3000);
    phone.close();
    return phone.system;
  }

  async function countStart(name: string, stored: Stored, act: (phone: Phone) => Promise<void>) {
    const inspector = new Session();
    inspector.connect();
    await inspector.post('Profiler.enable');
    await inspector.post('Profiler.startPreciseCoverage', { callCount: true, detailed: false });

    let counts: (() => number)[] = [];
    let nodes = () => 0;
    const prepare = (phone: Phone) => {
      silence(phone);
      const { context, system } = phone;
      phone.restore(stored);
      counts = [count(system.storage, 'set'), count(system.secrets, 'set')];
      nodes = count((context as any).nativeFabricUIManager, 'createNode');
      runInContext(`globalThis.window = globalThis; ${watchComponents}`, context);
    };
    const phone = open(store.url, prepare, name);
    let isThere = false;
    phone.onDraw = () => {
      if (isThere || !texts(phone).some((text) => product.test(text))) return;
      isThere = true;
      phone.close();
    };
    await act(phone);
    while (!isThere) await phone.pass(100);

    const { result } = await inspector.post('Profiler.takePreciseCoverage');
    inspector.disconnect();
    const { functions } = result.find(({ url }) => url === name)!;
    const calls = functions.map(({ ranges: [range] }) => range!);
    const isModule = ({ startOffset }: (typeof calls)[0]) =>
      code.startsWith('__d(', startOffset - 4);
    const { first, again } = (phone.context as any).drawn;
    return {
      'function calls': calls.reduce((sum, { count }) => sum + count, 0),
      'modules run': calls.filter((range) => range.count > 0 && isModule(range)).length,
      'components drawn first': first,
      'components drawn again': again,
      'native views': nodes(),
      'writes of the storage': counts.reduce((sum, writes) => sum + writes(), 0),
    };
  }

  await shop.control('POST', 'customers', customer);
  const asGuest = await visit(openHome);
  const asCustomer = await visit(async (phone) => {
    await signIn(phone);
    await press(phone, /^Agregar( .*)?$/);
  });
  const countStarts = async (screens: string) => ({
    guest: await countStart(`guest-${screens}.js`, asGuest, (phone) =>
      press(phone, 'Iniciar sesión más tarde'),
    ),
    customer: await countStart(`customer-${screens}.js`, asCustomer, async () => {}),
  });
  const shipped = await countStarts('shipped');
  await publishByOtherHands(shop);
  const published = await countStarts('published');
  console.log(JSON.stringify({ shipped, published }));
  await store.close();
}

main().catch((error) => {
  console.error(error);
  process.exit(1);
});
