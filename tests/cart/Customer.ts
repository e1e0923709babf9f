import { goods, unitsOf, type Line } from './goods';
import type { Phone } from './Phone';

/** The last wish for one product, in units. */
interface Wish {
  units: number;
  /** What the platform may still have of earlier ones. */
  before: number[];
  /** All that there was to have since, at one time or another. */
  available: number[];
  /** What a notice has made the customer expect instead. */
  instead: number[];
}

const givenUp = 'No pudimos actualizar tu carrito. Revísalo.';
const shortages = ['Producto no disponible', 'Número de unidades no disponibles'];

/** Fills one cart, and accepts another content than wished for only after a notice that explains it. */
export class Customer {
  /** By the names of the goods. */
  private readonly wishes = new Map<string, Wish>();
  /** What the phone is sending: all that a failure can hit. */
  private sent: string[] = [];
  private failuresBefore = 0;
  private falseAlarm?: Error;

  constructor(
    private readonly phone: Phone,
    private readonly unitsToHave: (name: string) => number,
    private readonly readPlatform: () => Promise<Line[]>,
  ) {
    for (const name of Object.keys(goods)) this.agree(name, 0);
    phone.customer = this;
  }

  /** Phone and platform have the same, so nothing from before can turn up any more. */
  private agree(name: string, units: number) {
    this.wishes.set(name, { units, before: [], available: [this.unitsToHave(name)], instead: [] });
  }

  wish(name: string, units: number) {
    const last = this.wishes.get(name)!;
    const before = [...last.before, ...last.available, last.units];
    this.wishes.set(name, { units, before, available: [this.unitsToHave(name)], instead: [] });
    // The same wish again can't help what is on its way.
    if (units !== last.units) this.sent = this.sent.filter((other) => other !== name);
  }

  wishNothing() {
    for (const name of this.wishes.keys()) this.wish(name, 0);
  }

  seeStock(name: string) {
    this.wishes.get(name)!.available.push(this.unitsToHave(name));
  }

  seeSync() {
    this.failuresBefore = this.phone.network.failures;
    const { queuedItems } = this.phone.cart.getState();
    const isQueued = (name: string) => queuedItems.some(({ id }) => id === goods[name]!.id);
    // Emptying the cart goes on after the queue, with what the phone didn't show.
    this.sent = [...this.wishes]
      .filter(([name, { units }]) => isQueued(name) || units === 0)
      .map(([name]) => name);
  }

  hear(notice: string) {
    if (shortages.includes(notice)) this.acceptShortages();
    if (notice === givenUp) this.acceptFailure();
  }

  private acceptShortages() {
    for (const { units, available, instead } of this.wishes.values()) {
      instead.push(...available.filter((left) => left < units));
    }
  }

  private acceptFailure() {
    const failures = this.phone.network.failures - this.failuresBefore;
    if (failures < 3) this.falseAlarm = new Error(`"${givenUp}" after ${failures} failures`);
    for (const name of this.sent) {
      const { before, available, instead } = this.wishes.get(name)!;
      instead.push(...before, ...available);
    }
  }

  /** Compares what the phone shows with what was wished. */
  async look() {
    if (this.falseAlarm) throw this.falseAlarm;
    const { items, queuedItems, isSyncing } = this.phone.cart.getState();
    this.expectWishes(items);
    const isInDoubt = [...this.wishes.values()].some(({ before }) => before.length > 0);
    if (!isInDoubt || queuedItems.length > 0 || isSyncing) return;
    const lines = await this.readPlatform();
    for (const name of this.wishes.keys()) {
      const units = unitsOf(name, items);
      if (units === unitsOf(name, lines)) this.agree(name, units);
    }
  }

  expectWishes(lines: Line[]) {
    for (const [name, { units, instead }] of this.wishes) {
      expectUnits(name, lines, [units, ...instead]);
    }
  }

  /** A cart that was left for another store keeps what had been sent. */
  expectLeft(lines: Line[]) {
    for (const [name, { units, before, available }] of this.wishes) {
      expectUnits(name, lines, [units, ...before, ...available]);
    }
  }
}

function expectUnits(name: string, lines: Line[], expected: number[]) {
  const units = unitsOf(name, lines);
  if (expected.includes(units)) return;
  throw new Error(`${units} of ${name} instead of ${[...new Set(expected)].join(' or ')}`);
}
