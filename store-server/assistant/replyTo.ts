import type { Product } from '../catalog/types';
import { slugOf } from '../catalog/slugOf';
import { searchProducts } from '../platform/searchProducts';
import type { Conversation, Reply } from './types';

const shownAtMost = 8;

/** What the assistant says to a customer who may buy these products. */
export function replyTo(text: string, { found }: Conversation, products: Product[]): Reply {
  const words = slugOf(text).split('-');
  if (words.includes('hola')) {
    return { notes: [], message: '¡Hola! Soy Nua. Cuéntame, ¿qué estás buscando hoy?' };
  }
  if (words.some((word) => ['gracias', 'chao', 'adios'].includes(word))) {
    return {
      notes: [],
      message: '¡Con mucho gusto! ¿Cómo te pareció hablar conmigo? calification:1,2,3,4,5',
    };
  }
  const search = (among: Product[]) =>
    words
      .filter((word) => word.length > 3)
      .flatMap((word) => searchProducts(among, { fullText: word }));
  const matches = [search(found), search(products)].find(({ length }) => length > 0) ?? [];
  const notes = ['Buscando lo mejor para ti…'];
  if (!matches.length) {
    return { notes, message: 'No encontré nada con esas palabras. ¿Me lo dices de otra forma?' };
  }
  const ids = matches.slice(0, shownAtMost).map(({ id }) => id);
  return {
    notes,
    message: `Mira lo que encontré para ti. ¿Tienes alguna marca preferida? productList:${ids}`,
    found: matches,
  };
}
