import type { CatalogSeller, PayXGetYOffer, PayXGetYOffers } from '../types';

type Read = (name: string) => Omit<Partial<PayXGetYOffer>, 'name'>;

/** Reads offers named like "Paga 2 - Lleva 3"; the last one that gives more than is paid counts. */
function findOffer(entries: { name?: string }[] = [], read: Read): PayXGetYOffer | undefined {
  return entries
    .filter(({ name }) => name?.includes('-'))
    .map(({ name }) => ({ name: name!, ...read(name!) }))
    .findLast((offer): offer is PayXGetYOffer => Number(offer.getY) > Number(offer.payX));
}

const offersOf = (seller: CatalogSeller | undefined, read: Read): PayXGetYOffers => ({
  buyOneGetOne: findOffer(seller?.commertialOffer.discountHighlights, read),
  moreForLess: findOffer(seller?.commertialOffer.teasers, read),
});

/** People write other numbers into names too: dates, amounts, "Paga en 12 cuotas - 0% de interés". */
function unitsIn(name: string) {
  // Nor does a number behind an amount count: "Lleva 6 - Paga $5.990 x 1 L".
  const counts = name.replace(/[\d.,]+ *%|\d+[.,]\d/g, '$');
  const [, payX] = /paga[^\d$]*(\d+)/i.exec(counts) ?? [];
  const [, getY] =
    /ll[eé]v[^\d$]*(\d+)/i.exec(counts) ??
    /paga *\d+ *(?:u\w*\.?)? *-[^\d$]*(\d+)/i.exec(counts) ??
    [];
  return { payX, getY };
}

export const listOffers = (seller?: CatalogSeller) => offersOf(seller, unitsIn);

export const detailOffers = (seller?: CatalogSeller) =>
  offersOf(seller, (name) => ({
    ...unitsIn(name),
    // A date or a brand before the offer can have dashes too.
    getPerc: name.replace(/^.*?(?=paga)/i, '').split('-')[2],
  }));
