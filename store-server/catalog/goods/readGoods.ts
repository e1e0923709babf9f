import { idOf } from '../idOf';
import type { scenes } from '../pictures/scenes';
import { slugOf } from '../slugOf';
import type { Category } from '../types';
import { colourOf } from './colours';

/** What is the same in every store; discounts, stock and the like differ from seed to seed. */
export interface Good {
  name: string;
  brand: string;
  slug: string;
  description: string;
  /** The good's categories, from the department down to the leaf. */
  categories: Category[];
  variants: Variant[];
}

export interface Variant extends Price {
  picture: PictureOrder;
}

interface Price {
  price: number;
  /** How much it is, such as "500 g"; empty where there is nothing to say. */
  size: string;
  /** How many bigger ones of the same goods there are. */
  bigger: number;
  /** What was chosen among the SKUs of one product, such as Talla: M. */
  choices: { name: string; value: string }[];
}

export interface PictureOrder {
  name: string;
  /** A shape, a drawing or both, each with its own colour if need be: "bag beans#8a7a45". */
  motif: string;
  /** The good's name without its size, which is the title on a book. */
  title: string;
  brand: string;
  size: string;
  bigger: number;
  /** The chosen one, where there is a choice of colours. */
  colour?: string;
  /** How the good is shown; its front without. */
  view?: View;
}

/** The back of the package, or a scene. */
export type View = 'reverso' | keyof typeof scenes;

/**
 * Reads price lists. `#` opens a department, `##` a category in it and `###` one below; `>` says
 * something about all goods that follow. Every other line is a family of goods:
 *
 *     name | brand, or none for the chain's own | picture | prices | slug, where it must be this one
 *
 * Each price stands behind its size, and each size is a product: "500 g 2850, 1 kg 5450". Behind
 * the name of a choice they are SKUs of one product: "Talla: S/M/L 34900; Color: Negro/Azul".
 */
export function readGoods(lists: string): { departments: Category[]; goods: Good[] } {
  const departments: Category[] = [];
  const goods: Good[] = [];
  let categories: Category[] = [];
  let remarks: string[] = [];

  for (const line of lists.split('\n').filter(Boolean)) {
    const [, mark = '', text = ''] = /^(#+|>) (.+)$/.exec(line) ?? [];
    if (mark === '>') {
      remarks[categories.length] = text;
    } else if (mark) {
      const above = categories.slice(0, mark.length - 1);
      categories = [...above, enterCategory(text, above, above.at(-1)?.children ?? departments)];
      remarks = remarks.slice(0, mark.length);
    } else {
      goods.push(...readFamily(line, categories, remarks.at(-1)!));
    }
  }
  return { departments, goods };
}

/** The category of this title, which another list may have opened. A slug can follow in brackets. */
function enterCategory(title: string, above: Category[], siblings: Category[]): Category {
  const [, name = '', slug = slugOf(name)] = /^(.+?)(?: \((.+)\))?$/.exec(title)!;
  const known = siblings.find((sibling) => sibling.name === name);
  if (known) return known;

  // Readers of a cart sort categories by their ids, so these rise from the department to the leaf.
  const path = [...above.map((category) => category.name), name].join('/');
  const id = `${above.length + 1}${idOf(path).slice(1)}`;
  const category = { id, name, slug, children: [] };
  siblings.push(category);
  return category;
}

function readFamily(line: string, categories: Category[], remark: string): Good[] {
  const [family, ownBrand, motif, prices, fixedSlug] = line.split('|').map((cell) => cell.trim());
  if (!family || !motif || !prices) throw new Error(`This is no line of a price list: ${line}`);

  const brand = ownBrand || 'Norvanta';
  return readProducts(prices).map((skus) => {
    const { choices, size } = skus[0]!;
    const name =
      (ownBrand ? `${family} ${ownBrand}` : family) + (size && !choices.length ? ` x ${size}` : '');
    const slug = fixedSlug ?? slugOf(name);
    return {
      name,
      brand,
      slug,
      description: `${name}. ${remark}`,
      categories,
      variants: skus.map((sku) => ({
        ...sku,
        picture: orderPicture(slug, family, brand, motif, sku),
      })),
    };
  });
}

function orderPicture(
  slug: string,
  title: string,
  brand: string,
  motif: string,
  sku: Price,
): PictureOrder {
  const values = sku.choices.map((choice) => choice.value);
  return {
    name: [slug, ...values.map(slugOf)].join('-'),
    motif,
    title,
    brand,
    size: colourOf(sku.size) ? '' : sku.size,
    bigger: sku.bigger,
    colour: values.map(colourOf).find(Boolean),
  };
}

function readProducts(text: string): Price[][] {
  if (!text.includes(': ')) return readPrices(text).map((price) => [{ ...price, choices: [] }]);

  const [first, ...others] = text.split('; ').map((choice) => {
    const [name = '', values = ''] = choice.split(': ');
    return readPrices(values).map((price) => ({
      ...price,
      choices: [{ name, value: price.size }],
    }));
  });
  // Only the first choice has prices; each further one multiplies the SKUs.
  return [
    others.reduce(
      (skus, values) =>
        skus.flatMap((sku) =>
          values.map(({ choices }) => ({ ...sku, choices: [...sku.choices, ...choices] })),
        ),
      first!,
    ),
  ];
}

/** "S/M 34900, L 36900" is three sizes; a price alone is one without a size. */
const readPrices = (text: string) =>
  text.split(', ').flatMap((part, index, parts) => {
    const [, sizes = '', price] = /^(.*?) ?(\d{3,})?$/.exec(part)!;
    const bigger = parts.length - 1 - index;
    return sizes.split('/').map((size) => ({ size, price: Number(price), bigger }));
  });
