import type { CartItem } from '@/state/cart/types';

import {
  appliances,
  lineOf,
  nameOf,
  names,
  productOf,
  skuOf,
  sum,
  unitsOf,
  warrantyOf,
  type Line,
} from './goods';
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
  /** What the phone shows of a cart as long as it doesn't know that this is gone. Nobody may buy that again. */
  private readonly gone = new Map<string, number[]>();
  private goneCart?: string;
  /** How many of a product the platform has by another tab, as long as the phone doesn't show them. */
  private readonly unseen = new Map<string, number>();

  constructor(
    private readonly phone: Phone,
    /** What the store may give; of warranties each product gets a part of what there is. */
    private readonly unitsToHave: (name: string) => number[],
    private readonly readPlatform: () => Promise<Line[]>,
  ) {
    for (const name of names) this.agree(name, 0);
    phone.customer = this;
  }

  /** Phone and platform have the same, so nothing from before can turn up any more. */
  private agree(name: string, units: number) {
    this.wishes.set(name, { units, before: [], available: this.unitsToHave(name), instead: [] });
    this.gone.delete(name);
    this.unseen.delete(name);
  }

  wish(name: string, units: number) {
    const last = this.wishes.get(name)!;
    const before = [...last.before, ...last.available, last.units];
    // A warranty goes with its product.
    const isGone = this.gone.has(name) || this.gone.has(productOf(name));
    const instead = isGone ? [0] : [];
    // What was chosen without seeing those can join them.
    const unseen = this.unseen.get(name);
    if (unseen && units > 0) instead.push(units + unseen);
    this.wishes.set(name, { units, before, available: this.unitsToHave(name), instead });
    // The same wish again can't help what is on its way.
    if (units !== last.units) this.sent = this.sent.filter((other) => other !== name);
  }

  /** The phone doesn't show it at once. What it has still to send is changed or joined by that. */
  wishElsewhere(name: string, units: number) {
    const here = this.accepted(name).filter(Number.isFinite);
    const both = here.map((other) => other + units);
    // Of all that can come of it the most: a shortage leaves less.
    this.wish(name, Math.max(...both));
    const { before, instead } = this.wishes.get(name)!;
    before.push(units, ...here, ...both);
    instead.push(units, ...here, ...both);
    this.unseen.set(name, units);
  }

  wishNothing() {
    for (const name of this.wishes.keys()) this.wish(name, 0);
  }

  seeStock() {
    for (const [name, { available }] of this.wishes) available.push(...this.unitsToHave(name));
  }

  /** The next one begins empty. */
  loseCart() {
    for (const { before } of this.wishes.values()) before.push(0);
  }

  /** This cart has come back. What was wished for in another one since comes along. */
  comeBack(since: Customer) {
    this.phone.customer = this;
    const late = new Map(names.map((name) => [name, since.accepted(name)]));
    for (const [name, choices] of late) {
      if (Math.max(...choices) === 0) continue;
      const had = this.accepted(name);
      this.wish(name, Math.max(had[0]!, choices[0]!));
      const larger = choices.flatMap((units) => had.map((other) => Math.max(units, other)));
      this.wishes.get(name)!.instead.push(...larger);
    }
  }

  /** These were bought with another cart, and this one waits: it brings what they lack, as far as the phone knows. */
  mayNeedFewer(bought: CartItem[]) {
    const fewerThan = (choices: number[]) =>
      Array.from({ length: Math.max(0, ...choices.filter(Number.isFinite)) }, (_, units) => units);
    for (const [name, { instead }] of this.wishes) {
      if (!lineOf(productOf(name), bought)) continue;
      instead.push(...fewerThan(this.accepted(name)));
      const gone = this.gone.get(name);
      gone?.push(...fewerThan(gone));
    }
  }

  /**
   * These are gone, but the phone doesn't know: until then it shows them, or what it still hears that the platform
   * `had` of them, and changes of them mean nothing.
   */
  expectGone(lines: CartItem[], orderFormId: string, had: Line[] = []) {
    this.goneCart = orderFormId;
    for (const name of this.wishes.keys()) {
      if (!lineOf(name, lines)) continue;
      this.agree(name, 0);
      this.gone.set(name, [unitsOf(name, lines), unitsOfSku(name, had)]);
    }
  }

  /** The phone may still hear that the platform had these. */
  mayMiss(lines: Line[]) {
    for (const [name, { instead }] of this.wishes) {
      if (unitsOfSku(name, lines) > 0) instead.push(0);
    }
  }

  seeSync() {
    this.failuresBefore = this.phone.network.failures;
    const { items, queuedItems } = this.phone.cart.getState();
    const lines = [...items, ...queuedItems];
    const isQueued = (name: string) => queuedItems.some((line) => nameOf(line, lines) === name);
    // Emptying the cart goes on after the queue, with what the phone didn't show.
    this.sent = [...this.wishes]
      .filter(([name, { units }]) => isQueued(name) || units === 0)
      .map(([name]) => name);
  }

  hear(notice: string) {
    if (shortages.includes(notice)) this.acceptShortages();
    if (notice === givenUp) this.acceptFailure();
  }

  /** The app was closed just when it had something to say. */
  missNotice() {
    this.acceptShortages();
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
      // An appliance that didn't come takes its warranty along.
      if (appliances.includes(name)) this.wishes.get(warrantyOf(name))!.instead.push(0);
    }
    // One whose product is gone, or that the phone has forgotten in a restart, is left alone: it may have been on its
    // way out before the last wish.
    const warranties = appliances.map((name) => {
      const { before } = this.wishes.get(warrantyOf(name))!;
      return [0, ...before, ...this.accepted(warrantyOf(name))];
    });
    this.wishes.get('warranty')!.instead.push(...sums(warranties));
  }

  private accepted(name: string): number[] {
    const { units, instead } = this.wishes.get(name)!;
    const isUnaware = this.phone.cart.getState().orderFormId === this.goneCart;
    const gone = isUnaware ? this.gone.get(name) : undefined;
    return [units, ...instead, ...(gone ?? [])];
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
      if (unitsOfSku(name, items) === unitsOfSku(name, lines)) {
        this.agree(name, unitsOf(name, items));
      }
    }
  }

  private expectWishes(lines: CartItem[]) {
    for (const name of this.wishes.keys()) {
      // Without its product nobody wants a warranty.
      const product = productOf(name);
      const most = product === name ? Infinity : unitsOf(product, lines);
      const expected = this.accepted(name).map((units) => Math.min(units, most));
      expectUnits(name, unitsOf(name, lines), expected);
    }
  }

  /** A cart that was left for another store keeps what had been sent. */
  expectLeft(lines: Line[]) {
    const sent = new Map<string, number[][]>();
    for (const [name, { units, before, available }] of this.wishes) {
      const sku = skuOf(name);
      sent.set(sku, [...(sent.get(sku) ?? []), [units, ...before, ...available]]);
    }
    for (const [sku, units] of sent) {
      expectUnits(sku, sum(lines.filter(({ id, isGift }) => id === sku && !isGift)), sums(units));
    }
  }
}

const unitsOfSku = (name: string, lines: Line[]) =>
  sum(lines.filter(({ id, isGift }) => id === skuOf(name) && !isGift));

/** All that one of each can come to. */
const sums = (choices: number[][]): number[] =>
  choices.reduce(
    (totals, units) => [...new Set(totals.flatMap((total) => units.map((more) => total + more)))],
    [0],
  );

function expectUnits(name: string, units: number, expected: number[]) {
  if (expected.includes(units)) return;
  throw new Error(`${units} of ${name} instead of ${[...new Set(expected)].join(' or ')}`);
}
