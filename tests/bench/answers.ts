import { execFile } from 'node:child_process';
import { promisify } from 'node:util';

import { createStoreServer } from '../../store-server/createStoreServer';
import { topField } from '../../store-server/platform/graphql';
import { controlStore } from '../controlStore';
import { install } from '../phone/install';
import type { Call } from '../phone/Network';
import type { Phone, Way } from '../phone/Phone';
import { says, texts, type Words } from '../phone/screen';
import { customer, fill, openHome, press, see, signIn } from '../phone/shopper';
import { everyView, isWebPage } from '../phone/views';

/**
 * Counts the answers that customers wait for, one after another. Each thing is done with answers that take no time, and
 * with answers that take a second: the difference in seconds is the number. Then it is done without each single answer,
 * to see what it costs if that one gets lost or never comes. The phone has a time of its own, so the figures are the
 * same on any machine, however busy it is.
 *
 *     npx tsx tests/bench/answers.ts [part of a thing's name]
 */

interface Thing {
  isGuest?: boolean;
  /** The steps from the home to where it begins. Without them it begins with the app's start. */
  goThere?: (phone: Phone) => Promise<void>;
  act?: (phone: Phone) => Promise<void>;
  isDone: (phone: Phone) => boolean;
}

const second = 1000;
/** A customer who has to wait longer gives up. */
const patience = 90 * second;
const rice = /^Arroz integral/;
const notice = /^(No pudimos|Algo salió mal|Ocurrió un error|Error en)/;

const stay = async () => {};

const shows =
  (...all: Words[]) =>
  ({ shown }: Phone) =>
    all.every((words) => shown.some((view) => says(view, words)));

/** The whole tree is searched, because an invitation to sign in may lie over the products. */
const hasProduct = ({ roots }: Phone) => everyView(roots).some((view) => says(view, /^Agregar ./));

async function openCart(phone: Phone) {
  await press(phone, /^Agregar Arroz integral/);
  await press(phone, /^Carrito, 1/);
  await see(phone, 'Ir a pagar');
}

const things: Record<string, Thing> = {
  "the home's first product, for a customer": { isDone: hasProduct },
  "the home's first product, for a guest": {
    isGuest: true,
    act: (phone) => press(phone, 'Iniciar sesión más tarde'),
    isDone: hasProduct,
  },
  'a list, from the tap on its category': {
    goThere: stay,
    act: (phone) => press(phone, 'Supermercado'),
    isDone: shows(/^Mostrando \d+ productos/, /^Agregar ./),
  },
  "a product's page with all that it has": {
    goThere: stay,
    act: (phone) => press(phone, rice),
    isDone: shows(/^Sku:/, 'Imagen 4 de 4', 'Especificaciones', 'Energía'),
  },
  'suggestions in the search': {
    goThere: (phone) => press(phone, 'Encuentra todo lo que necesitas'),
    act: (phone) => fill(phone, 'Buscar productos', 'arroz'),
    isDone: shows('Productos relacionados', rice),
  },
  'the list of orders': {
    goThere: stay,
    act: (phone) => press(phone, 'Mis pedidos'),
    isDone: shows(/^Seguir pedido/),
  },
  'the last offer, from "Ir a pagar"': {
    goThere: openCart,
    act: (phone) => press(phone, 'Ir a pagar'),
    isDone: shows('Continuar al pago'),
  },
  'the last offer, from "Ir a pagar" right after a "+"': {
    goThere: openCart,
    async act(phone) {
      await press(phone, /^Agregar una unidad/);
      await press(phone, 'Ir a pagar');
    },
    isDone: shows('Continuar al pago'),
  },
  "the checkout's page, from the last offer": {
    async goThere(phone) {
      await openCart(phone);
      await rest(phone);
      await press(phone, 'Ir a pagar');
      await see(phone, 'Continuar al pago');
    },
    act: (phone) => press(phone, 'Continuar al pago'),
    isDone: ({ shown }) => shown.some((view) => isWebPage(view) && view.props.newSource?.uri),
  },
};

const run = promisify(execFile);

/** Lets everything that was begun come to its end. */
const rest = (phone: Phone) => phone.pass(5 * second);

/** No socket opens, because its messages would come at moments that the phone's own time doesn't rule. */
const silence = (phone: Phone) => void (phone.network.openSocket = () => {});

const nameOf = ({ method, url, body }: Call) =>
  (url.includes('/graphql/') && topField(JSON.parse(body!).query)) ||
  `${method} ${new URL(url).pathname.replace(/\w{32}/, '…')}`;

/** How a thing has ended. */
interface End {
  /** A notice of a failure ends it too. */
  seconds: number;
  notice?: string;
}

interface Cost {
  text: string;
  weight: number;
}

const inShort = (seconds: number) => String(Number(seconds.toFixed(1)) || 0);

function costOf({ seconds, notice }: End, usual: End): Cost {
  if (seconds === Infinity) return { text: 'never', weight: Infinity };
  // A notice of a failure counts as worse than any wait.
  if (notice) return { text: `notice after ${inShort(seconds)} s`, weight: patience + seconds };
  const more = seconds - usual.seconds;
  return { text: `${inShort(more)} s more`, weight: more };
}

const nothing: Cost = { text: '0 s more', weight: 0 };
const worst = (costs: Cost[]) =>
  costs.reduce((one, other) => (other.weight > one.weight ? other : one), nothing);

const print = (name: string, ...figures: string[]) =>
  console.log(figures.map((figure) => figure.padStart(21)).join('') + `  ${name}`);

async function measure(name: string) {
  const { isGuest, goThere, act = stay, isDone } = things[name]!;
  const store = await createStoreServer({ port: 0 });
  const open = await install('android');

  // Addresses saved in the app name who receives the orders, so these do too.
  const addresses = customer.addresses.map((address) => ({ ...address, receiverName: 'Ana' }));
  await controlStore(store.url, 'POST', 'customers', { ...customer, addresses });
  const before = open(store.url, silence);
  await (isGuest ? openHome : signIn)(before);
  // The app keeps some things only once it has run for a while.
  await before.pass(20 * second);
  before.close();
  const { orderFormId } = JSON.parse(before.system.storage.get('cart-storage')!).state;

  /**
   * Does the thing with answers that take `usual` milliseconds each. The one at `place`, if given, comes in its own
   * way.
   */
  async function take(usual: number, place?: number, way: Way = usual) {
    const calls: { name: string; at: number }[] = [];
    let start = 0;
    let end: End | undefined;

    function begin(phone: Phone) {
      start = phone.clock.now;
      // Lost answers lead to faults, which would end this run.
      phone.faults.push = () => 0;
      phone.wayOf = (call) =>
        calls.push({ name: nameOf(call), at: phone.clock.now }) - 1 === place ? way : usual;
      phone.onDraw = () => {
        if (end) return;
        const told = texts(phone).find((text) => notice.test(text));
        if (!told && !isDone(phone)) return;
        end = { seconds: (phone.clock.now - start) / second, notice: told };
        phone.close();
      };
    }

    await fetch(`${store.url}/api/checkout/pub/orderForm/${orderFormId}/items/removeAll`, {
      method: 'POST',
    });
    const phone = open(store.url, (next) => {
      silence(next);
      next.restore(before.system);
      next.wayOf = () => usual;
      if (!goThere) begin(next);
    });
    if (goThere) {
      await see(phone, rice);
      await goThere(phone);
      await rest(phone);
      begin(phone);
    }
    // There may be nothing to press any more, if it has ended already.
    await act(phone).catch(() => {});
    while (!end && phone.clock.now < start + patience) await phone.pass(second);
    phone.close();
    return { start, calls, end: end ?? { seconds: Infinity } };
  }

  const quick = await take(0);
  const { start, calls, end: usual } = await take(second);
  if (usual.notice || usual.seconds === Infinity) throw new Error(usual.notice ?? `No ${name}`);
  const until = start + usual.seconds * second;
  const costs: { name: string; lost: Cost; silent: Cost }[] = [];
  for (const [place, { name, at }] of calls.entries()) {
    if (at + second > until) continue;
    const without = async (way: Way) => costOf((await take(second, place, way)).end, usual);
    const silent = await without('silent');
    // Leaves out an answer that nothing has waited for.
    if (silent.weight > 0.1) costs.push({ name, silent, lost: await without('lost') });
  }
  const [lost, silent] = [costs.map(({ lost }) => lost), costs.map(({ silent }) => silent)];
  const count = inShort(usual.seconds - quick.end.seconds);
  print(name, count, worst(lost).text, worst(silent).text);
  for (const { name, lost, silent } of costs) print(`  ${name}`, '', lost.text, silent.text);
  await store.close();
}

async function main() {
  const [part = ''] = process.argv.slice(2);
  if (part in things) return measure(part);
  print('', 'one after another', 'one lost', 'one silent');
  // All are measured at the same time: a busy machine doesn't change the figures.
  const rows = Object.keys(things)
    .filter((name) => name.includes(part))
    .map((name) => run(process.execPath, [...process.execArgv, process.argv[1]!, name]));
  for (const row of rows) process.stdout.write((await row).stdout);
}

main().catch((error) => {
  console.error(error);
  process.exit(1);
});
