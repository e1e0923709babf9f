import type { CartDetails, ProductLine } from './definition';

/** The totals of the lines alone: what the platform's simulation said holds no longer. */
export function computeCartDetails(lines: ProductLine[]): CartDetails {
  return {
    totalPrice: sum(lines.map(({ price, quantity = 0 }) => Number(price?.value) * quantity)),
    totalDiscount: sum(lines.map(discountValidator)),
  };
}

/** What is saved by an offer such as "pay two, get three", or else the difference to the list price. */
function discountValidator({ price, payXGetYFlag, quantity = 0 }: ProductLine): number {
  const value = Number(price?.value);
  const getY = Number(payXGetYFlag?.getY);
  if (payXGetYFlag?.name && getY > 0 && quantity >= getY) {
    return value * Math.floor(quantity / getY) * (getY - Number(payXGetYFlag.payX));
  }
  const isDiscounted = Number(price?.discountPercentage) > 1;
  return isDiscounted ? (value - Number(price?.listPrice)) * quantity : 0;
}

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0) || 0;
