import type { Good } from './goods/readGoods';
import { idOf } from './idOf';
import type { Service } from './types';

/** What the chain's people charge for connecting an appliance at home, by category. */
const installations: Record<string, Record<string, number>> = {
  Lavadoras: { Instalación: 89_900, 'Instalación con mangueras y desagüe nuevos': 134_900 },
  'Estufas y Empotrables': { Instalación: 119_900 },
};

export const servicesFor = ({ categories }: Good): Service[] =>
  categories.flatMap((category) =>
    Object.entries(installations[category.name] ?? {}).map(([name, price]) => ({
      id: idOf(`${name} ${category.name}`),
      name,
      price,
    })),
  );
