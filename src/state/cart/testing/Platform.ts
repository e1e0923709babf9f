import type { CartRequests } from '../PlatformCart';
import type { CartItem, CartMessage, CartProduct, OrderForm, OrderFormLine } from '../types';

const platformLine = ({ id, uniqueId, quantity }: CartItem): OrderFormLine => ({
  id,
  uniqueId,
  quantity,
  name: id,
  availability: 'available',
  sellingPrice: 900_00,
  listPrice: 1000_00,
  seller: 'Norvanta',
});

const pass = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** The platform's side of one cart. Each addition gets a line of its own: L1, L2 … */
export class Platform {
  /** How many units there are, where it isn't plenty. */
  stock: Record<string, number> = {};
  /** How many of the next requests of this name fail. */
  failing = { name: '', times: 0 };
  /** How many milliseconds an answer travels. */
  answersAfter = 0;
  /** It has forgotten the cart. */
  isLost = false;
  lines: OrderFormLine[];
  private names = 0;
  private log: string[] = [];
  private since = Date.now();

  constructor(lines: CartItem[]) {
    this.lines = lines.map(platformLine);
  }

  /** What it was asked for since the last call, and after how many milliseconds: "2000 add rice 1". */
  takeLog(): string[] {
    this.since = Date.now();
    return this.log.splice(0);
  }

  readonly requests: CartRequests = {
    getOrderFormDataFetch: () =>
      this.answer('read', [], () => (this.isLost ? { isUnknown: true } : { items: this.copy() })),
    addToCartFetch: (wishes) =>
      this.answer('add', wishes, () => ({ data: { addToCart: this.change(wishes) } })),
    updateItemsToCartFetch: (wishes) =>
      this.answer('set', wishes, () => ({ data: { updateItems: this.change(wishes) } })),
    removeAllItemsToCart: () =>
      this.answer('empty', [], () => {
        this.lines = [];
        return { orderFormId: 'c1', items: [] };
      }) as Promise<OrderForm>,
  };

  private async answer<Answer>(
    name: string,
    wishes: Pick<CartProduct, 'id' | 'quantity'>[],
    work: () => Answer,
  ): Promise<Answer | { errors: Error }> {
    const units = wishes.map(({ id, quantity }) => `${id} ${quantity}`).join(', ');
    this.log.push(`${Date.now() - this.since} ${name} ${units}`.trim());
    const hasFailed = this.failing.name === name && this.failing.times-- > 0;
    const answer = hasFailed ? { errors: new Error('500') } : work();
    if (this.answersAfter > 0) await pass(this.answersAfter);
    return answer;
  }

  private change(wishes: Pick<CartProduct, 'id' | 'uniqueId' | 'quantity'>[]) {
    const generalMessages: CartMessage[] = [];
    for (const { id, uniqueId, quantity = 0 } of wishes) {
      const units = Math.min(quantity, this.stock[id] ?? Infinity);
      if (units < quantity) {
        const code = units > 0 ? 'itemQuantityNotAvailable' : 'withoutStock';
        generalMessages.push({ code, text: id, status: 'error' });
      }
      const line = this.lines.find((line) => line.uniqueId === uniqueId);
      if (line) line.quantity = units;
      else this.lines.push(platformLine({ id, uniqueId: `L${++this.names}`, quantity: units }));
    }
    this.lines = this.lines.filter(({ quantity }) => quantity > 0);
    return { id: 'c1', items: this.copy(), messages: { generalMessages } };
  }

  private copy = () => this.lines.map((line) => ({ ...line }));
}
