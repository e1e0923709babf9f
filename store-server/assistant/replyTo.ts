import { slugOf } from '../catalog/slugOf';
import type { Product } from '../catalog/types';
import { searchProducts } from '../platform/searchProducts';
import { choicesAmong } from './choicesAmong';
import { describe } from './describe';
import { findProducts } from './findProducts';
import { occasions } from './occasions';
import type { Choice, Reply } from './types';
import { wordsOf } from './wordsOf';

/** What a customer said, and what they may mean with it. */
interface Wish {
  /** In lower case, without accents, with a hyphen between words. */
  slug: string;
  words: string[];
  /** The choices of the assistant's last question. */
  choices: Choice[];
  /** The products that the store sends to the customer. */
  products: Product[];
}

export function replyTo(text: string, choices: Choice[], products: Product[]): Reply {
  const wish = { slug: slugOf(text), words: wordsOf(text), choices, products };
  return (
    takeLeave(wish) ??
    goOn(wish) ??
    explain(wish) ??
    narrowDown(wish) ??
    plan(wish) ??
    search(wish) ??
    (/^$|\b(hola|buen[oa]s)\b/.test(wish.slug) ? greeting : notFound)
  );
}

const greeting: Reply = {
  notes: [],
  message: '¡Hola! Soy Nua. Cuéntame, ¿qué estás buscando hoy?',
};

const notFound: Reply = {
  notes: ['Buscando en toda la tienda…'],
  message: 'No encontré nada así. ¿Me lo dices con otras palabras?',
};

function takeLeave({ slug }: Wish): Reply | undefined {
  if (!/\b(gracias|chao|adios)\b/.test(slug)) return undefined;
  if (/\b(busco|quiero|necesito)\b/.test(slug)) return undefined;
  const question = '¡Con mucho gusto! ¿Cómo te pareció hablar conmigo?';
  return { notes: [], message: `${question} calification:1,2,3,4,5` };
}

/** Answers a mere "sí" or "listo". */
function goOn({ slug }: Wish): Reply | undefined {
  if (!/^(si|no|ok|vale|listo|dale|bueno|claro|perfecto)$/.test(slug)) return undefined;
  return { notes: [], message: '¡Listo! ¿Qué más estás buscando?' };
}

const asksForDetails = /\b(que-(trae|tiene|incluye)n?|como-es|detalles|ingredientes)\b/;

function explain({ slug, products }: Wish): Reply | undefined {
  if (!asksForDetails.test(slug)) return undefined;
  const [product] = findProducts(products, wordsOf(slug.replace(asksForDetails, '')));
  return (
    product && {
      notes: ['Leyendo la ficha del producto…'],
      message: `${describe(product)}\nproductSpecification:${product.id} productList:${product.id}`,
    }
  );
}

function narrowDown({ slug, words, choices }: Wish): Reply | undefined {
  const chosen = choices.find(
    (choice) =>
      slugOf(choice.name) === slug ||
      (words.length > 0 && words.every((word) => choice.words.includes(word))),
  );
  return chosen && offer('¡Buena elección! Mira estas opciones.', chosen.products);
}

/** Answers somebody who plans something, with a few products of each kind that may help. */
function plan({ words, products }: Wish): Reply | undefined {
  const occasion = occasions.find(({ heard }) =>
    wordsOf(heard).some((word) => words.includes(word)),
  );
  if (!occasion) return undefined;
  const inOrder = searchProducts(products, {});
  const choices = Object.entries(occasion.choices)
    .map(([name, { heard, categories }]) => ({
      name,
      words: wordsOf(heard),
      products: inOrder.filter((product) =>
        product.categories.some((category) => categories.includes(category.name)),
      ),
    }))
    .filter((choice) => choice.products.length > 0);
  if (!choices.length) return undefined;
  const lists = choices.map((choice) => listOf(choice.products, 4)).join(' ');
  return {
    notes: ['Pensando en lo que necesitas…', 'Eligiendo productos para ti…'],
    message: [occasion.answer, ...choices.map(bullet), lists].join('\n'),
    choices,
  };
}

function search({ words, products }: Wish): Reply | undefined {
  const found = findProducts(products, words);
  return found.length ? offer('Esto fue lo que encontré para ti.', found) : undefined;
}

function offer(comment: string, products: Product[]): Reply {
  const choices = choicesAmong(products);
  const next = choices.length ? '¿Cuál prefieres?' : 'Toca «Más info» para saber más.';
  return {
    notes: ['Entendiendo lo que buscas…', 'Buscando en toda la tienda…'],
    message: [comment, next, ...choices.map(bullet), listOf(products, 12)].join('\n'),
    choices,
  };
}

const bullet = ({ name }: Choice) => `• ${name}`;

const listOf = (products: Product[], most: number) =>
  `productList:${products.slice(0, most).map(({ id }) => id)}`;
