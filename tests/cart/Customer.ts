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

/** What a customer last wanted of one product, in units. */
interface Wish {
  units: number;
  /** Units that were wanted earlier, and that the platform may still have. */
  before: number[];
  /** The units that the store could give at some time since then. */
  available: number[];
  /** Units that are accepted instead, such as after a notice. */
  instead: number[];
}

const givenUp = 'No pudimos actualizar tu carrito. Revísalo.';
const shortages = [
  'Producto no disponible',
  'Garantía extendida no disponible',
  'Número de unidades no disponibles',
];

/**
 * Fills one cart, and checks what the phone shows of it. Other units than wanted are accepted only after a notice that
 * explains them.
 */
export class Customer {
  /** What is wanted of each product, by its name in these tests. */
  private readonly wishes = new Map<string, Wish>();
  /** The products that the phone is sending: only these can be hit by a failure. */
  private sent: string[] = [];
  private failuresBefore = 0;
  private falseAlarm?: Error;
  /** The units of lost or paid products that the phone may still show, until it learns that they are gone. */
  private readonly gone = new Map<string, number[]>();
  private goneCart?: string;
  /** The units that another device has put into the platform's cart, until the phone shows them. */
  private readonly unseen = new Map<string, number>();

  constructor(
    private readonly phone: Phone,
    /** The units that the store can give. Of warranties there can be several numbers, because products share them. */
    private readonly unitsToHave: (name: string) => number[],
    private readonly readPlatform: () => Promise<Line[]>,
  ) {
    for (const name of names) this.agree(name, 0);
    phone.customer = this;
  }

  /** Phone and platform have the same units, so no earlier number can come back. */
  private agree(name: string, units: number) {
    this.wishes.set(name, { units, before: [], available: this.unitsToHave(name), instead: [] });
    this.gone.delete(name);
    this.unseen.delete(name);
  }

  wish(name: string, units: number, unseen = this.unseen.get(name)) {
    const last = this.wishes.get(name)!;
    const before = [...last.before, ...last.available, last.units];
    // If a product is gone, so is its warranty.
    const isGone = this.gone.has(name) || this.gone.has(productOf(name));
    const instead = isGone ? [0] : [];
    // The customer has chosen without seeing the other device's units, so both can add up, as far as the store has them.
    if (unseen) {
      instead.push(...this.unitsToHave(name).map((most) => Math.min(units + unseen, most)));
    }
    this.wishes.set(name, { units, before, available: this.unitsToHave(name), instead });
    // A failure still hits what is being sent if the same units are wanted again.
    if (units !== last.units) this.sent = this.sent.filter((other) => other !== name);
  }

  /**
   * Another device adds units, which the phone doesn't show at once. They can replace what the phone has still to send,
   * or add up with it.
   */
  wishElsewhere(name: string, units: number) {
    const here = this.accepted(name).filter(Number.isFinite);
    const both = here.map((other) => other + units);
    // Wants the largest of the possible sums, so that a shortage may leave less.
    this.wish(name, Math.max(...both));
    const { before, instead } = this.wishes.get(name)!;
    before.push(units, ...here, ...both);
    instead.push(units, ...here, ...both);
    this.unseen.set(name, units);
  }

  hasUnseen = () => this.unseen.size > 0;

  /** The platform's cart is emptied too, also of what another device has put there. */
  wishNothing() {
    for (const name of this.wishes.keys()) this.wish(name, 0, 0);
  }

  seeStock() {
    for (const [name, { available }] of this.wishes) available.push(...this.unitsToHave(name));
  }

  /** The cart is lost, and the next one begins empty. */
  loseCart() {
    for (const { before } of this.wishes.values()) before.push(0);
  }

  /** An earlier cart has come back. What was put into another one since then joins it. */
  comeBack(since: Customer) {
    this.phone.customer = this;
    for (const [name, choices] of since.choices()) {
      if (Math.max(...choices) === 0) continue;
      const had = this.accepted(name);
      this.wish(name, Math.max(had[0]!, choices[0]!));
      const larger = choices.flatMap((units) => had.map((other) => Math.max(units, other)));
      this.wishes.get(name)!.instead.push(...larger);
    }
  }

  /** The units that are accepted of each product. */
  choices = () => new Map(names.map((name) => [name, this.accepted(name)]));

  /** A cart that `had` these units comes back once more, because the app was closed before it knew that it was back. */
  mayGetAgain(had: Map<string, number[]>) {
    for (const [name, { instead }] of this.wishes) {
      const now = this.accepted(name);
      instead.push(
        ...had.get(name)!.flatMap((units) => now.map((other) => Math.max(units, other))),
      );
    }
  }

  /** Another cart with these products was paid while this one waited. It may now bring only what that one lacked. */
  mayNeedFewer(bought: CartItem[]) {
    const fewerThan = (choices: number[]) =>
      upTo(Math.max(0, ...choices.filter(Number.isFinite)) - 1);
    for (const [name, { instead }] of this.wishes) {
      if (!lineOf(productOf(name), bought)) continue;
      instead.push(...fewerThan(this.accepted(name)));
      const gone = this.gone.get(name);
      gone?.push(...fewerThan(gone));
    }
  }

  /**
   * These lines are gone, but the phone doesn't know yet. Until it does, it may show them, or the units that the
   * platform `had`, and changes of them have no effect.
   */
  expectGone(lines: CartItem[], orderFormId: string, had: Line[] = []) {
    this.goneCart = orderFormId;
    for (const name of this.wishes.keys()) {
      if (!lineOf(name, lines)) continue;
      this.agree(name, 0);
      this.gone.set(name, [unitsOf(name, lines), unitsOfSku(name, had)]);
    }
  }

  /** The platform's cart had these products, so the phone may no longer show them. */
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
    // The cart is emptied after the queue is sent, also of products that the phone didn't show.
    this.sent = [...this.wishes]
      .filter(([name, { units }]) => isQueued(name) || units === 0)
      .map(([name]) => name);
  }

  hear(notice: string) {
    if (shortages.includes(notice)) this.acceptShortages();
    if (notice === givenUp) this.acceptFailure();
  }

  /** The app was closed before it could show a notice. */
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
      // If an appliance wasn't added, neither was its warranty.
      if (appliances.includes(name)) this.wishes.get(warrantyOf(name))!.instead.push(0);
    }
    // A failure can also leave a warranty without its product, or some units of it: its removal may have failed, or a
    // restart may have made the phone forget it.
    const warranties = appliances.map((name) => {
      const { before } = this.wishes.get(warrantyOf(name))!;
      return [0, ...before, ...this.accepted(warrantyOf(name))];
    });
    const most = Math.max(...sums(warranties).filter(Number.isFinite));
    this.wishes.get('warranty')!.instead.push(...upTo(most));
  }

  private accepted(name: string): number[] {
    const { units, instead } = this.wishes.get(name)!;
    const isUnaware = this.phone.cart.getState().orderFormId === this.goneCart;
    const gone = isUnaware ? this.gone.get(name) : undefined;
    return [units, ...instead, ...(gone ?? [])];
  }

  /** Compares what the phone shows with what the customer wants. */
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
      // There can't be more warranties than units of their product.
      const product = productOf(name);
      const most = product === name ? Infinity : unitsOf(product, lines);
      const expected = this.accepted(name).map((units) => Math.min(units, most));
      expectUnits(name, unitsOf(name, lines), expected);
    }
  }

  /** A cart that was left for the other store has what had been sent until then. */
  expectLeft(lines: Line[]) {
    const sent = new Map<string, number[][]>();
    for (const [name, { units, before, available, instead }] of this.wishes) {
      const sku = skuOf(name);
      sent.set(sku, [...(sent.get(sku) ?? []), [units, ...before, ...available, ...instead]]);
    }
    for (const [sku, units] of sent) {
      expectUnits(sku, sum(lines.filter(({ id, isGift }) => id === sku && !isGift)), sums(units));
    }
  }
}

const unitsOfSku = (name: string, lines: Line[]) =>
  sum(lines.filter(({ id, isGift }) => id === skuOf(name) && !isGift));

const upTo = (most: number): number[] => Array.from({ length: most + 1 }, (_, units) => units);

/** All sums of one number from each list. */
const sums = (choices: number[][]): number[] =>
  choices.reduce(
    (totals, units) => [...new Set(totals.flatMap((total) => units.map((more) => total + more)))],
    [0],
  );

function expectUnits(name: string, units: number, expected: number[]) {
  if (expected.includes(units)) return;
  throw new Error(`${units} of ${name} instead of ${[...new Set(expected)].join(' or ')}`);
}
