import type { Product } from '../catalog/types';
import { genericError } from '../http/genericError';
import { json } from '../http/json';
import type { Area } from './area';
import { assortmentFor } from './assortmentFor';
import { categoryPath, searchProducts } from './searchProducts';

/** How many make a full shelf, and how many are told at the most. */
const [enough, most] = [12, 20];

/** What suits a customer. The store knows nobody's taste, so it is what sells best at the place. */
export const recommendations: Area = {
  routes: {
    'GET /v1/api/personalizeservice/users': ({ url }) =>
      json({ userId: url.searchParams.get('id') || 'visitor' }),

    'POST /v1/api/personalizeservice/graph-model-recommendations': (call) => {
      const request = call.body?.request;
      if (!request) return genericError(400, 'The body has no request');
      const [firstName] = String(request.userName ?? '').split(' ');
      return json({
        recommendations: { productList: recommend(assortmentFor(call).products, request) },
        copyGenAI: firstName ? `${firstName}, esto es para ti` : 'Elegidos para ti',
      });
    },
  },
};

/** From the narrowest category outwards, until there are enough. A place that nobody knows is the whole store. */
function recommend(products: Product[], request: Record<string, unknown>): string[] {
  const { category_l1, category_l2, category_l3, filter_level } = request;
  const depth = Number(String(filter_level).slice(1)) || 1;
  const path = [category_l1, category_l2, category_l3]
    .slice(0, depth)
    .flatMap((name) => (!name || name === 'Not Available' ? [] : String(name)));
  const idsIn = (names: string[]) =>
    searchProducts(products, {
      selectedFacets: categoryPath(names),
      hideUnavailableItems: true,
    }).map(({ id }) => id);

  const found = new Set<string>();
  for (let names = path; names.length && found.size < enough; names = names.slice(0, -1)) {
    for (const id of idsIn(names)) found.add(id);
  }
  return [...(found.size ? found : idsIn([]))].slice(0, most);
}
