import { newId } from '../cart/newId';
import type { Assortment, Product } from '../catalog/types';
import { genericError } from '../http/genericError';
import { json } from '../http/json';
import type { Area } from './area';
import { assortmentFor } from './assortmentFor';
import { categoryPath, searchProducts } from './searchProducts';

/** How many make a full shelf, and how many are told at the most. */
const [enough, most] = [12, 20];

/** Recommendations for a customer: what sells best at the place in the store that they look at. */
export const recommendations: Area = {
  routes: {
    'GET /v1/api/personalizeservice/users': ({ url }) =>
      json({ userId: url.searchParams.get('id') || newId() }),

    'POST /v1/api/personalizeservice/graph-model-recommendations': (call) => {
      const request = call.body?.request;
      if (!request) return genericError(400, 'The body has no request');
      const assortment = assortmentFor(call);
      if (request.itemId) return json(recommendBeside(assortment, request));
      const [firstName] = String(request.userName ?? '').split(' ');
      return json({
        recommendations: { productList: recommend(assortment.products, request) },
        copyGenAI: firstName ? `${firstName}, esto es para ti` : 'Elegidos para ti',
      });
    },
  },
};

function recommend(products: Product[], request: Record<string, unknown>): string[] {
  const depth = Number(String(request.filter_level).slice(1)) || 1;
  const inStock = searchProducts(products, { hideUnavailableItems: true });
  return searchOutwards(inStock, levelsOf(request).slice(0, depth));
}

/**
 * What is shown beside a product: others of its kind, or what goes with that kind. It is told by what people did
 * before, so some of it may be sold out by now.
 */
function recommendBeside({ products, shelf }: Assortment, request: Record<string, unknown>) {
  const own = shelf.get(String(request.itemId))?.product;
  const path = own ? own.categories.map(({ name }) => name) : levelsOf(request);
  const others = products.filter(({ id }) => id !== own?.id);
  if (request.recommendationType === 'alsoViewed') {
    return {
      recommendations: { productList: searchOutwards(others, path) },
      copyGenAI: 'Otros también vieron',
    };
  }
  const kind = path.at(-1);
  const ofOtherKinds = others.filter(({ categories }) => categories.at(-1)?.name !== kind);
  return {
    recommendations: { productList: searchOutwards(ofOtherKinds, path.slice(0, -1)) },
    copyGenAI: 'Va bien con tu elección',
  };
}

const levelsOf = ({ category_l1, category_l2, category_l3 }: Record<string, unknown>): string[] =>
  [category_l1, category_l2, category_l3].flatMap((name) =>
    !name || name === 'Not Available' ? [] : String(name),
  );

/**
 * Searches from the narrowest category outwards, until there is enough. A place that nobody knows is the whole store.
 */
function searchOutwards(products: Product[], path: string[]): string[] {
  const idsIn = (names: string[]) =>
    searchProducts(products, { selectedFacets: categoryPath(names) }).map(({ id }) => id);
  const found = new Set<string>();
  for (let names = path; names.length && found.size < enough; names = names.slice(0, -1)) {
    for (const id of idsIn(names)) found.add(id);
  }
  return [...(found.size ? found : idsIn([]))].slice(0, most);
}
