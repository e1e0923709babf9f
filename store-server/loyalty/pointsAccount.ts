import { newId } from '../cart/newId';
import { hash } from '../catalog/hash';
import { isCanceled } from '../courier/cancelOrder';
import { colombianDay, dayNear } from '../courier/colombianTime';
import { nowIn, progressOf } from '../courier/followOrder';
import { mustBeMember } from '../customers/signedIn';
import type { Customer } from '../customers/types';
import { Refusal } from '../http/Refusal';
import type { Call } from '../http/types';
import { ownPurchases } from '../platform/ownOrders';
import { presentOrder } from '../platform/presentOrder';

interface Movement {
  date: Date;
  number: string;
  type: 'Acumulación' | 'Redención' | 'Vencimientos' | 'Ajuste';
  points: number;
  /** The shop or the partner. */
  place?: string;
  /** What was paid, in pesos. */
  amount?: number;
}

const day = 24 * 3_600_000;
/** Customers read of the last three months, the longest of which have so many days. Points last a year. */
const shownDays = 92;

/** A point for each $100 of what has been delivered. */
function earned(call: Call): Movement[] {
  const { store } = call;
  return ownPurchases(call)
    .filter(
      (order) => order.payment && !isCanceled(order, store) && progressOf(order, store).isDelivered,
    )
    .map((order) => {
      const amount = presentOrder(order, call).value / 100;
      const place = order.origin === 'Tienda' ? 'Norvanta Calle 80' : order.origin;
      const points = Math.floor(amount / 100);
      return { date: order.date, number: order.id, type: 'Acumulación', points, place, amount };
    });
}

const redeemed = ({ redemptions }: Customer): Movement[] =>
  redemptions.map(({ date, points, code }) => ({
    date,
    number: code,
    type: 'Redención',
    points,
    place: 'Colibrí',
  }));

/** The points that are left of what a customer earned in that month a year ago. The store has no such old orders. */
const leftOver = ({ email }: Customer, month: string) => 40 + (hash(email + month) % 400);

/** The account as its owner sees it, the newest movement first. Who has never bought has none. */
export function pointsAccount(call: Call) {
  const customer = mustBeMember(call);
  const now = nowIn(call.store);
  const purchases = earned(call);
  const redemptions = redeemed(customer);
  if (!purchases.length) return { movements: redemptions, points: 0, expiring: 0 };

  const expiries = [0, -1, -2].map((months): Movement => {
    const date = dayNear(now, months, 1);
    const month = colombianDay(date).slice(0, 7);
    const points = leftOver(customer, month);
    return { date, number: `V${month.replace('-', '')}`, type: 'Vencimientos', points };
  });
  // A kind that the app doesn't know.
  const correction: Movement = {
    date: new Date(now.getTime() - 40 * day),
    number: `A${hash(customer.email) % 1_000_000}`,
    type: 'Ajuste',
    points: 0,
  };
  const expiring = leftOver(customer, colombianDay(dayNear(now, 1, 1)).slice(0, 7));
  const sum = (movements: Movement[]) => movements.reduce((total, { points }) => total + points, 0);
  return {
    movements: [...purchases, ...redemptions, ...expiries, correction]
      .filter(({ date }) => date <= now && now.getTime() - date.getTime() < shownDays * day)
      .sort((one, other) => other.date.getTime() - one.date.getTime()),
    points: sum(purchases) + expiring - sum(redemptions),
    expiring,
  };
}

/**
 * Pays with points at a partner, whose till asks for the code. `count` is how often the customer had done so before: a
 * browser that gets no answer sends the same wish again.
 */
export function redeem(call: Call, points: number, count: number): void {
  const customer = mustBeMember(call);
  if (count !== customer.redemptions.length) return;
  if (!(points > 0) || points > pointsAccount(call).points) {
    throw new Refusal(409, 'No tienes tantos puntos');
  }
  const code = newId().slice(0, 8).toUpperCase();
  customer.redemptions.push({ date: nowIn(call.store), points, code });
}

/** A movement in the programme's own names. */
export function presentMovement({ date, number, type, points, place, amount }: Movement) {
  const [year, month, dayOfMonth] = colombianDay(date).split('-').map(Number);
  return {
    fecha: `${dayOfMonth}/${month}/${year}`,
    transaccion: number,
    nombreNegocio: place,
    tipoTransaccion: type,
    montoTransaccion: amount ?? null,
    puntos: points,
  };
}
