import type { MegaMenu, MegaMenuEntry } from '../types';
import { pictureLink } from './pictureLink';

const dairy = shelf(
  '1.2',
  'Lácteos',
  'supermercado/desayuno/lacteos',
  'supermercado desayuno lacteos',
);

/** The menu of the main store. */
export const megaMenu: MegaMenu = menuOf({
  breakfast: [
    shelf('1.1', 'Arepas', 'supermercado/desayuno/arepas', 'supermercado desayuno arepas'),
    dairy,
  ],
  drugstore: drugstoreShelves('2'),
});

/** The menu of the express store: the same departments with other shelves. */
export const megaMenuVrumo: MegaMenu = menuOf({
  breakfast: [
    shelf(
      '1.1',
      'Huevos',
      'supermercado/huevos-y-derivados-lacteos',
      'supermercado desayuno huevos',
    ),
    dairy,
  ],
  pantry: [shelf('2.1', 'Despensa', 'supermercado/despensa', 'supermercado despensa')],
  drugstore: drugstoreShelves('3'),
});

interface Shelves {
  breakfast: MegaMenuEntry[];
  pantry?: MegaMenuEntry[];
  drugstore: MegaMenuEntry[];
}

function menuOf({ breakfast, pantry, drugstore }: Shelves): MegaMenu {
  return {
    departments: [
      department('Supermercado', {
        levelType: 'sublevels',
        analyticsTag: 'megamenu categoria 1 supermercado',
        children: [
          category('Desayuno', { levelType: 'listshowcase', children: breakfast }),
          category('Despensa', pantry && { children: pantry }),
        ],
      }),
      department('Drogueria', {
        typeAdd: 'subcategories',
        levelType: 'listshowcase',
        analyticsTag: 'megamenu categoria 1 drogueria',
        children: drugstore,
      }),
      department('Marca Norvanta', {
        levelType: 'directaccess',
        analyticsTag: 'megamenu categoria 1 marcanorvanta',
        path: 'plp-search/supermercado/desayuno/lacteos',
      }),
      department('Tecnologia'),
      department('Celulares y accesorios'),
      department('Electrohogar'),
      department('Decohogar'),
      department('Muebles y colchones'),
      department('Jugueteria'),
      department('Deportes'),
      department('Moda y accesorios'),
      department('Mundo del bebe'),
      department('Belleza'),
      department('Utiles y papeleria'),
      department('Tienda deportiva'),
      department('Vehiculos y ferreteria'),
      department('Otras categorias'),
    ],
  };
}

function department(name: string, fields?: Partial<MegaMenuEntry>): MegaMenuEntry {
  return {
    name,
    image: menuPicture(name),
    type: 'department',
    typeAdd: 'categories',
    status: true,
    ...fields,
  };
}

/** A category of the supermarket. */
function category(name: string, fields?: Partial<MegaMenuEntry>): MegaMenuEntry {
  return {
    name,
    image: menuPicture(name),
    type: 'categories',
    typeAdd: 'subcategories',
    status: true,
    analyticsTag: `megamenu categoria 2 supermercado ${name.toLowerCase()}`,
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

function menuPicture(name: string) {
  return pictureLink(`menu-${name.toLowerCase().replaceAll(' ', '-')}`);
}
