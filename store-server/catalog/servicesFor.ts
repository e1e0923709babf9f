import type { Good } from './goods/readGoods';
import { idOf } from './idOf';
import type { Service } from './types';

/** What the chain's people charge for connecting an appliance at home, by category. */
const installations: Record<string, number> = {
  Lavadoras: 89_900,
  'Estufas y Empotrables': 119_900,
};

export const servicesFor = ({ categories }: Good): Service[] =>
  categories.flatMap(({ name }) => {
    const price = installations[name];
    return price ? [{ id: idOf(`Instalación ${name}`), name: 'Instalación', price }] : [];
  });
