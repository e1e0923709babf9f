import { bestOffer } from '../catalog/offersOf';
import type { Product } from '../catalog/types';
import { pesos } from '../webCheckout/pesos';

/** A product in a few lines, with what a customer wants to know before buying. */
export function describe({ name, brand, properties, skus }: Product): string {
  const [first] = skus;
  const parts = first!.parts?.map(({ product }) => product.name);
  const content = properties.find((property) => property.name === 'Contenido')?.values;
  const price = Math.min(...skus.map((sku) => bestOffer(sku).price));
  const facts = [
    ['Marca', brand.name],
    ['Trae', parts?.join(', ')],
    ['Contenido', content?.join(', ')],
    ['Puedes elegir entre', skus.length > 1 && skus.map((sku) => sku.name).join(', ')],
    [skus.length > 1 ? 'Desde' : 'Precio', pesos(price * 100)],
  ];
  return [name, ...facts.flatMap(([fact, value]) => (value ? `• ${fact}: ${value}` : []))].join(
    '\n',
  );
}
