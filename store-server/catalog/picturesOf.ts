import type { Good, PictureOrder, View } from './goods/readGoods';
import { hash } from './hash';
import { shapes } from './pictures/shapes';

/** The categories whose goods are also shown on a plate. */
const served = [
  'Arroces Empacados y Granel',
  'Granos',
  'Pastas Alimenticias',
  'Caldos, Sopas y Cremas',
  'Cereales',
  'Galletas',
  'Pasabocas',
  'Dulces y Chocolatinas',
  'Arepas',
  'Pan Empacado',
  'Quesos',
];

/** What can be shown of the goods of a department besides their front. */
const viewsIn: Record<string, View[]> = {
  Supermercado: ['reverso', 'servido', 'detalle'],
  'Electrodomésticos y Tecnología': ['en-casa'],
  'Hogar y Lencería': ['en-casa'],
  Moda: ['detalle'],
};

/** The pictures of a good, its front first. Some makers send more of them than others. */
export function picturesOf({ slug, categories }: Good, front: PictureOrder): PictureOrder[] {
  const names = categories.map(({ name }) => name);
  const [shape = ''] = front.motif.split(/[ #]/);
  const fits: Partial<Record<View, boolean>> = {
    reverso: !!shapes[shape]?.label,
    servido: names.some((name) => served.includes(name)),
  };
  const views = (viewsIn[names[0]!] ?? []).filter((view) => fits[view] ?? true);
  return [
    front,
    ...views
      .slice(0, hash(slug) % 4)
      .map((view) => ({ ...front, view, name: `${front.name}-${view}` })),
  ];
}
