import type { Product } from '../catalog/types';
import type { Call } from '../http/types';
import { pictureAddress } from '../platform/pictureAddress';

/** Where a promotion leads: to its first product, to a whole list, or nowhere, as for what shops alone sell. */
export type Target = 'product' | 'list' | 'nowhere';

/** Three goods of a category for a promotion, in the words of the programme. */
export function presentGoods(call: Call, category: string, target: Target) {
  const { origin } = call.url;
  const { products } = call.store.assortments['1'];
  const categoryOf = ({ categories }: Product) =>
    categories.find(({ slug }) => slug === category) ?? categories.at(-1)!;
  const found = products.filter((product) => categoryOf(product).slug === category);
  return (found.length ? found : products).slice(0, 3).map((product) => ({
    id: product.id,
    img_plu: pictureAddress(product.skus[0]!.pictures[0]!, origin),
    nombre_categoria: product.categories.at(-1)!.name,
    text: `${product.name}, ${product.brand.name}`,
    categoria: {
      product: `${origin}/${product.slug}/p`,
      list: `${origin}/${categoryOf(product).id}?map=productClusterIds`,
      nowhere: '',
    }[target],
  }));
}
