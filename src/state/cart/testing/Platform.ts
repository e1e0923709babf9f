import { answered, nothing } from '@/framework/requests/Reply';

import type { OrdersSince } from '../createPaymentDoubts';
import type { CartRequests } from '../PlatformCart';
import type { CartItem, CartMessage, CartProduct, OrderForm, OrderFormLine } from '../types';

/** A product that costs nothing. */
const sample = 'Muestra';

const platformLine = ({
  id,
  uniqueId,
  quantity,
  seller = 'Norvanta',
  isGift = false,
}: CartItem): OrderFormLine => ({
  id,
  uniqueId,
  quantity,
  name: id,
  availability: 'available',
  isGift,
  sellingPrice: isGift || id === sample ? 0 : 900_00,
  listPrice: 1000_00,
  seller: String(seller),
});

const pass = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

type Wish = Pick<CartProduct, 'id' | 'uniqueId' | 'quantity'> & { seller?: string | number };

/** The platform's side of the customer's cart. It has one line for each SKU: L1, L2 … */
export class Platform {
  /** How many units there are of a SKU. Of the others there are plenty. */
  stock: Record<string, number> = {};
  /** How many of the next requests of this name fail. */
  failing = { name: '', times: 0 };
  /** How many milliseconds an answer travels. */
  answersAfter = 0;
  /** What the customer says about the order, as a read tells it. */
  note?: OrderForm['openTextField'];
  /** The platform has forgotten the cart. */
  isLost = false;
  /** The cart that can't be loaded any more. */
  broken?: string;
  /** What the customer has bought, by SKU, each at its time. Without it the request for orders gets no answer. */
  orders?: { time: number; skus: string[]; orderFormId?: string }[];
  lines: OrderFormLine[];
  /** The sellers of refused products, which the cart goes on naming. */
  private sellers: string[] = [];
  private names = 0;
  private carts = 1;
  private current = 'c1';
  /** The other carts that the platform still has. */
  private readonly left = new Map<string, OrderFormLine[]>();
  private log: string[] = [];
  private since = Date.now();

  constructor(lines: CartItem[]) {
    this.lines = lines.map(platformLine);
  }

  /** What the platform was asked for since the last call, and after how many milliseconds: "2000 add rice 1". */
  takeLog(): string[] {
    this.since = Date.now();
    return this.log.splice(0);
  }

  readonly requests: CartRequests = {
    getOrderFormDataFetch: () =>
      this.answer('read', [], () =>
        this.isLost
          ? { isUnknown: true }
          : {
              items: this.copy(),
              sellers: this.sellers.map((id) => ({ id, name: id })),
              openTextField: this.note,
            },
      ),
    addToCartFetch: (wishes) =>
      this.answer('add', wishes, () => ({ data: { addToCart: this.add(wishes) } })),
    updateItemsToCartFetch: (wishes) =>
      this.answer('set', wishes, () => ({ data: { updateItems: this.set(wishes) } })),
    removeAllItemsToCart: (orderFormId) =>
      this.answer('empty', [], () => {
        if (orderFormId === this.current) this.lines = [];
        else this.left.set(orderFormId, []);
        return { orderFormId, items: [] };
      }) as Promise<OrderForm>,
  };

  /** Another cart, in the place of the one before. */
  openCart = (): Promise<string | undefined> => this.resumeCart(`c${++this.carts}`, []);

  /** Goes back to a cart that the customer has had before. */
  resumeCart = async (orderFormId: string, lines?: OrderFormLine[]): Promise<string> => {
    if (!this.isLost) this.left.set(this.current, this.lines);
    this.lines = lines ?? this.left.get(orderFormId) ?? [];
    this.isLost = !lines && !this.left.has(orderFormId);
    this.sellers = [];
    this.current = orderFormId;
    return orderFormId;
  };

  showCart = this.resumeCart;

  /** Those of the hours before come too. */
  ordersSince: OrdersSince = async () =>
    this.orders
      ? answered(
          this.orders.map(({ time, skus, orderFormId }, index) => ({
            orderId: `v${index}`,
            orderFormId,
            status: 'payment-pending',
            creationDate: new Date(time).toISOString(),
            items: skus.map((id) => ({ id, name: id, quantity: 1, listPrice: 0, seller: '1' })),
          })),
        )
      : nothing;

  /** Adds a unit of this SKU as a gift. */
  giveAway(id: string) {
    const uniqueId = `L${++this.names}`;
    this.lines.push(platformLine({ id, uniqueId, quantity: 1, isGift: true }));
  }

  /** Puts a unit of a line on another one, as where an offer makes it cheaper. */
  partLine(uniqueId: string) {
    const line = this.lines.find((one) => one.uniqueId === uniqueId)!;
    line.quantity--;
    this.lines.push({ ...line, uniqueId: `L${++this.names}`, quantity: 1 });
  }

  private async answer<Answer>(
    name: string,
    wishes: Wish[],
    work: () => Answer,
  ): Promise<Answer | { errors: Error }> {
    const units = wishes.map(({ id, quantity }) => `${id} ${quantity}`).join(', ');
    this.log.push(`${Date.now() - this.since} ${name} ${units}`.trim());
    const hasFailed =
      this.current === this.broken || (this.failing.name === name && this.failing.times-- > 0);
    const answer = hasFailed ? { errors: new Error('500') } : work();
    if (this.answersAfter > 0) await pass(this.answersAfter);
    return answer;
  }

  /** Adds units to the line of their SKU, unless it is a gift. */
  private add = (wishes: Wish[]) =>
    this.change(wishes, ({ id, quantity = 0 }) => {
      const line = this.lines.find((line) => line.id === id && !line.isGift) ?? this.addLine(id);
      return [line, line.quantity + quantity];
    });

  private set = (wishes: Wish[]) =>
    this.change(wishes, ({ uniqueId, quantity = 0 }) => {
      const line = this.lines.find((line) => line.uniqueId === uniqueId);
      if (!line) throw new Error(`No line ${uniqueId}`);
      return [line, quantity];
    });

  private addLine(id: string): OrderFormLine {
    const line = platformLine({ id, uniqueId: `L${++this.names}`, quantity: 0 });
    this.lines.push(line);
    return line;
  }

  private change(wishes: Wish[], fulfil: (wish: Wish) => [line: OrderFormLine, quantity: number]) {
    const generalMessages: CartMessage[] = [];
    for (const wish of wishes) {
      const [line, quantity] = fulfil(wish);
      line.quantity = Math.min(quantity, this.stock[line.id] ?? Infinity);
      if (line.quantity < quantity) {
        if (line.quantity === 0) this.sellers.push(String(wish.seller));
        const code = line.quantity > 0 ? 'itemQuantityNotAvailable' : 'withoutStock';
        generalMessages.push({ code, text: line.id, status: 'error' });
      }
    }
    this.lines = this.lines.filter(({ quantity }) => quantity > 0);
    const items = this.copy().map(({ isGift, ...line }) => line);
    return { id: 'c1', items, messages: { generalMessages } };
  }

  private copy = () => this.lines.map((line) => ({ ...line }));
}
