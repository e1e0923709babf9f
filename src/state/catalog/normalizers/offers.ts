import type { CatalogSeller, PayXGetYOffer, PayXGetYOffers } from '../types';

/** Reads offers named like "Paga 2 - Lleva 3"; the last one that has both numbers counts. */
function findOffer(
  entries: { name?: string }[] = [],
  read: (parts: string[]) => Omit<Partial<PayXGetYOffer>, 'name'>,
): PayXGetYOffer | undefined {
  return entries
    .filter(({ name }) => name?.toLowerCase().includes('paga'))
    .map(({ name }) => ({ name: name!, ...read(name!.split('-')) }))
    .findLast((offer): offer is PayXGetYOffer => !!offer.payX && !!offer.getY);
}

const offersOf = (
  seller: CatalogSeller | undefined,
  read: Parameters<typeof findOffer>[1],
): PayXGetYOffers => ({
  buyOneGetOne: findOffer(seller?.commertialOffer.discountHighlights, read),
  moreForLess: findOffer(seller?.commertialOffer.teasers, read),
});

const firstNumber = (text = '') => text.match(/\d+/)?.[0];
const allNumbers = (text = '') => text.match(/\d+/g) ?? undefined;

export const listOffers = (seller?: CatalogSeller) =>
  offersOf(seller, ([pay, get]) => ({ payX: firstNumber(pay), getY: firstNumber(get) }));

export const detailOffers = (seller?: CatalogSeller) =>
  offersOf(seller, ([pay, get, getPerc]) => ({
    payX: allNumbers(pay),
    getY: allNumbers(get),
    getPerc,
  }));
