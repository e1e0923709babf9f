import type { MegaMenu, MegaMenuEntry } from '../types';
import { pictureLink } from './pictureLink';

/** The menu of the main store, then that of the express store. They differ in their shelves. */
export const megaMenu: MegaMenu = menuOf({
  desayuno: [
    shelf('1.1', 'Arepas', 'supermercado/desayuno/arepas', 'supermercado desayuno arepas'),
    shelf('1.2', 'Lácteos', 'supermercado/desayuno/lacteos', 'supermercado desayuno lacteos'),
  ],
  drogueria: drugstoreShelves('2'),
});

export const megaMenuVrumo: MegaMenu = menuOf({
  desayuno: [
    shelf(
      '1.1',
      'Huevos',
      'supermercado/huevos-y-derivados-lacteos',
      'supermercado desayuno huevos',
    ),
    shelf('1.2', 'Lácteos', 'supermercado/desayuno/lacteos', 'supermercado desayuno lacteos'),
  ],
  despensa: [shelf('2.1', 'Despensa', 'supermercado/despensa', 'supermercado despensa')],
  drogueria: drugstoreShelves('3'),
});

interface Shelves {
  desayuno: MegaMenuEntry[];
  despensa?: MegaMenuEntry[];
  drogueria: MegaMenuEntry[];
}

function menuOf({ desayuno, despensa, drogueria }: Shelves): MegaMenu {
  return {
    departments: [
      department('Supermercado', 'supermercado', {
        levelType: 'sublevels',
        analyticsTag: 'megamenu categoria 1 supermercado',
        children: [
          category('Desayuno', 'desayuno', { levelType: 'listshowcase', children: desayuno }),
          category('Despensa', 'despensa', despensa && { children: despensa }),
        ],
      }),
      department('Drogueria', 'drogueria', {
        typeAdd: 'subcategories',
        levelType: 'listshowcase',
        analyticsTag: 'megamenu categoria 1 drogueria',
        children: drogueria,
      }),
      department('Marca Norvanta', 'marca-norvanta', {
        levelType: 'directaccess',
        analyticsTag: 'megamenu categoria 1 marcanorvanta',
        path: 'plp-search/supermercado/desayuno/lacteos',
      }),
      department('Tecnologia', 'tecnologia'),
      department('Celulares y accesorios', 'celulares-y-accesorios'),
      department('Electrohogar', 'electrohogar'),
      department('Decohogar', 'decohogar'),
      department('Muebles y colchones', 'muebles-y-colchones'),
      department('Jugueteria', 'jugueteria'),
      department('Deportes', 'deportes'),
      department('Moda y accesorios', 'moda-y-accesorios'),
      department('Mundo del bebe', 'mundo-del-bebe'),
      department('Belleza', 'belleza'),
      department('Utiles y papeleria', 'utiles-y-papeleria'),
      department('Tienda deportiva', 'tienda-deportiva'),
      department('Vehiculos y ferreteria', 'vehiculos-y-ferreteria'),
      department('Otras categorias', 'otras-categorias'),
    ],
  };
}

function department(name: string, picture: string, fields?: Partial<MegaMenuEntry>): MegaMenuEntry {
  return {
    name,
    image: pictureLink(`menu-${picture}`),
    type: 'department',
    typeAdd: 'categories',
    status: true,
    ...fields,
  };
}

/** A category of the supermarket. */
function category(name: string, slug: string, fields?: Partial<MegaMenuEntry>): MegaMenuEntry {
  return {
    name,
    image: pictureLink(`menu-${slug}`),
    type: 'categories',
    typeAdd: 'subcategories',
    status: true,
    analyticsTag: `megamenu categoria 2 supermercado ${slug}`,
    ...fields,
  };
}

/** A row of products, which lie at these slugs of the catalogue. */
function shelf(index: string, name: string, slugs: string, tag: string): MegaMenuEntry {
  const [department, category, subCategory] = slugs.split('/');
  return {
    name,
    index,
    type: subCategory ? 'subcategories' : 'categories',
    status: true,
    collection: '',
    department,
    category,
    ...(subCategory && { subCategory }),
    path: `plp-search/${slugs}`,
    analyticsTag: `megamenu categoria 3 ${tag}`,
  };
}

function drugstoreShelves(index: string): MegaMenuEntry[] {
  const health = 'medicamentos/cuidado-de-la-salud';
  return [
    shelf(`${index}.1`, 'Equipos medicos', `${health}/equipos-medicos`, 'drogueria equiposmedicos'),
    shelf(
      `${index}.2`,
      'Cuidado De La Piel',
      `${health}/cuidado-de-la-piel`,
      'drogueria cuidadopiel',
    ),
  ];
}
