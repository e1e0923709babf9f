import type { OrderFormLine } from '../types';
import { asLine } from './asLine';
import { describeLine } from './describeLine';

/** The platform's cart as it answers whoever asks for it, in cents. */
interface CartAnswer {
  items?: OrderFormLine[] | null;
  totalizers?: Totalizer[] | null;
}

interface Totalizer {
  id: string;
  name: string;
  value: number;
}

/** The platform's cart, without changes that wait on the device. Always one entry. */
export type ProductsCart = [
  {
    products?: (Omit<ReturnType<typeof describeLine>, 'images'> & {
      images: { imageId: string; url: string }[];
    })[];
    /** What all lines cost, less their discounts. In cents. */
    total: number;
    totalizers?: Totalizer[];
  },
];

export function NormalizeCartProducts({ items, totalizers }: CartAnswer): ProductsCart {
  const valueOf = (id: string) =>
    totalizers?.find((totalizer) => totalizer.id.toLowerCase() === id)?.value ?? 0;
  return [
    {
      products: items?.map((item) => {
        const line = describeLine(asLine(item));
        return { ...line, images: line.images.map(({ url }) => ({ imageId: '1', url })) };
      }),
      total: valueOf('items') - Math.abs(valueOf('discounts')),
      totalizers: totalizers ?? undefined,
    },
  ];
}

/** The ids under which the catalogue knows these products. */
export const normalizerIds = (products: { id: string | number }[]): string[] =>
  products.map(({ id }) => String(id));
