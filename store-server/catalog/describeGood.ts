import { detailsOf } from './detailsOf';
import type { Good } from './goods/readGoods';
import { measure } from './measure';
import type { Product } from './types';

/** The age from which on one may buy what stands in a category. */
const ages: Record<string, number> = {
  Licores: 18,
  'Cigarrillos y Vaporizadores': 18,
  'Isotónicos y Energizantes': 14,
};

/** How many units one customer may buy of a category's products. */
const limits: Record<string, number> = {
  Aceites: 6,
  'Arroces Empacados y Granel': 12,
  Huevos: 4,
  Televisores: 2,
  Celulares: 2,
};

export function describeGood(good: Good): Product['properties'] {
  const { brand, categories, variants } = good;
  const facts: Record<string, string | number | string[]> = { Marca: brand };

  // With several sizes to choose from, no single one is the product's.
  const { size } = variants[0]!;
  const content = variants.length === 1 ? measure(size) : undefined;
  if (content) {
    facts['Contenido'] = size;
    facts['measurement_unit'] = content.unit;
    facts['unit_multiplier'] = content.amount;
  }
  for (const { name } of categories) {
    if (ages[name]) facts['Edad mínima'] = ages[name];
    if (limits[name]) facts['Maximum_units_to_sell'] = limits[name];
  }

  Object.assign(facts, detailsOf(good).facts);

  return Object.entries(facts).map(([name, value]) => ({
    name,
    values: [value].flat().map(String),
  }));
}
