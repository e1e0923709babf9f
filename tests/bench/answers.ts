import { createStoreServer } from '../../store-server/createStoreServer';
import { controlStore } from '../controlStore';
import { install } from '../phone/install';
import type { Call } from '../phone/Network';
import type { Phone, Stored } from '../phone/Phone';
import { says as isSaid, texts, type Words } from '../phone/screen';
import { customer, fill, openHome, press, see, signIn } from '../phone/shopper';
import { everyView, isWebPage } from '../phone/views';

/**
 * How many answers customers wait for, one after another, and what one of them costs that gets lost or never comes. Each
 * thing is done on a phone with a time of its own, with answers that are there at once, and with answers that take a
 * second: the difference in seconds is the number of answers in sequence.
 *
 *     npx tsx tests/bench/answers.ts [part of a thing's name]
 */

interface Thing {
  isGuest?: boolean;
  /** From the home, once all has come to rest there. Without it the thing begins with the app's start. */
  goThere?: (phone: Phone) => Promise<void>;
  act: (phone: Phone) => Promise<void>;
  isDone: (phone: Phone) => boolean;
}

const second = 1000;
/** Whoever waits longer has given up. */
const patience = 90 * second;
const rice = /^Arroz integral/;
const notice = /^(No pudimos|Ocurrió un error|Error en|Revisa tu conexión)/;

const stay = async () => {};
const says =
  (...all: Words[]) =>
  (phone: Phone) =>
    all.every((words) => phone.shown.some((view) => isSaid(view, words)));

/** An invitation to sign in may lie over it. */
const hasRice = (phone: Phone) => [...everyView(phone.roots)].some((view) => isSaid(view, rice));

async function openCart(phone: Phone) {
  await press(phone, /^Agregar Arroz integral/);
  await press(phone, /^Carrito, 1/);
  await see(phone, 'Ir a pagar');
  await phone.pass(3 * second);
}

/** Whose order it is they have said when they entered it. */
const addresses = customer.addresses.map((address) => ({ ...address, receiverName: 'Ana' }));

const things: Record<string, Thing> = {
  "a customer's first product": { act: stay, isDone: hasRice },
  "a guest's first product": {
    isGuest: true,
    act: (phone) => press(phone, 'Iniciar sesión más tarde'),
    isDone: hasRice,
  },
  'a list of products': {
    goThere: stay,
    act: (phone) => press(phone, 'Supermercado'),
    isDone: says(/^Mostrando \d+ productos/, /^Agregar /),
  },
  "a product's page": {
    goThere: stay,
    act: (phone) => press(phone, rice),
    isDone: says(/^Sku:/, 'Imagen 4 de 4', 'Especificaciones', 'Energía'),
  },
  'suggestions in the search': {
    goThere: (phone) => press(phone, 'Encuentra todo lo que necesitas'),
    act: (phone) => fill(phone, 'Buscar productos', 'arroz'),
    isDone: says('Productos relacionados', rice),
  },
  'the orders': {
    goThere: stay,
    act: (phone) => press(phone, 'Mis pedidos'),
    isDone: says(/^Seguir pedido/),
  },
  'from "Ir a pagar" to the last offer': {
    goThere: openCart,
    act: (phone) => press(phone, 'Ir a pagar'),
    isDone: says('Continuar al pago'),
  },
  'the same right after a "+"': {
    goThere: openCart,
    async act(phone) {
      await press(phone, /^Agregar una unidad/);
      await press(phone, 'Ir a pagar');
    },
    isDone: says('Continuar al pago'),
  },
  "from the last offer to the checkout's page": {
    async goThere(phone) {
      await openCart(phone);
      await press(phone, 'Ir a pagar');
      await see(phone, 'Continuar al pago');
    },
    act: (phone) => press(phone, 'Continuar al pago'),
    isDone: (phone) => phone.shown.some((view) => isWebPage(view) && view.props.newSource?.uri),
  },
};

const nameOf = ({ method, url, body }: Call) => {
  const field =
    /graphql/.test(url) && /(?:query|mutation)\s*\w*[^{]*\{\s*(\w+)/.exec(JSON.parse(body!).query);
  return field ? field[1]! : `${method} ${new URL(url).pathname}`;
};

async function main() {
  const [part = ''] = process.argv.slice(2);
  const store = await createStoreServer({ port: 0 });
  const open = await install('android');
  /** Sockets stay closed: what they tell would come at any moment of the phone's own time. */
  const silence = (phone: Phone) => void (phone.network.openSocket = () => {});

  async function visit(act: (phone: Phone) => Promise<void>): Promise<Stored> {
    const phone = open(store.url, silence);
    await act(phone);
    await phone.pass(3 * second);
    phone.close();
    return phone.system;
  }
  await controlStore(store.url, 'POST', 'customers', { ...customer, addresses });
  const guest = await visit(openHome);
  const member = await visit(signIn);
  const { orderFormId } = JSON.parse(member.storage.get('cart-storage')!).state;
  /** The last phone has left something in there. */
  const emptyCart = () =>
    fetch(`${store.url}/api/checkout/pub/orderForm/${orderFormId}/items/removeAll`, {
      method: 'POST',
    });

  /** In seconds, with the requests that were answered meanwhile. */
  async function take({ isGuest, goThere, act, isDone }: Thing, wayOf: (at: number) => Way) {
    const calls: { name: string; at: number }[] = [];
    const prepare = (phone: Phone) => {
      silence(phone);
      phone.restore(isGuest ? guest : member);
      if (!goThere) watch(phone);
    };
    let start = 0;
    let end: number | undefined;
    let told: string | undefined;
    const watch = (phone: Phone) => {
      start = phone.clock.now;
      // The app logs what gets lost.
      phone.faults.push = () => 0;
      phone.wayOf = (call) => {
        calls.push({ name: nameOf(call), at: phone.clock.now });
        return wayOf(calls.length - 1);
      };
      phone.onDraw = () => {
        if (end !== undefined) return;
        told ??= texts(phone).find((text) => notice.test(text));
        if (!isDone(phone)) return;
        end = phone.clock.now;
        phone.close();
      };
    };
    const emptied = await emptyCart();
    if (!emptied.ok) throw new Error(`The cart can't be emptied: ${emptied.status}`);
    const phone = open(store.url, prepare);
    if (goThere) {
      await see(phone, rice);
      await phone.pass(3 * second);
      await goThere(phone);
      await phone.pass(3 * second);
      watch(phone);
    }
    await act(phone).catch(() => {});
    while (end === undefined && phone.clock.now < start + patience) await phone.pass(second);
    phone.close();
    const until = end ?? phone.clock.now;
    const answered = calls.filter(({ at }) => at + second <= until).length;
    return {
      seconds: end === undefined ? Infinity : (end - start) / second,
      told,
      calls,
      answered,
    };
  }

  for (const [name, thing] of Object.entries(things)) {
    if (!name.includes(part)) continue;
    const quick = await take(thing, () => 0);
    const slow = await take(thing, () => second);
    console.log(`${name}: ${(slow.seconds - quick.seconds).toFixed(1)} answers in sequence`);
    for (let lost = 0; lost < slow.answered; lost++) {
      const costs = [];
      for (const way of ['lost', 'silent'] as const) {
        const { seconds, told } = await take(thing, (at) => (at === lost ? way : second));
        const more = seconds - slow.seconds;
        costs.push(`${way} ${more === Infinity ? 'never' : more.toFixed(1)} ${told ?? ''}`);
      }
      console.log(`  ${slow.calls[lost]!.name}: ${costs.join(', ')}`);
    }
  }
  await store.close();
}

type Way = ReturnType<Phone['wayOf']>;

main().catch((error) => {
  console.error(error);
  process.exit(1);
});
