/*
 * Shows the category cards, the empty menu and two category carousels with sample data. The cards
 * and the sideways carousel get their content directly. The slider instead names a context, which
 * the section's own hooks answer with a small tree, and takes its place in that tree from a
 * navigation route supplied around it.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { View } from 'react-native';

import { categoryCarousel } from '@/content/blocks/homeParts';
import { picture } from '@/content/pictures';
import { useStyles } from '@/framework/styles/useStyles';
import { CardCategories } from '@/store/components/Custom/CategoryList/CardCategories';
import { CategoryListSlider } from '@/store/components/Custom/CategoryList/CategoryListSlider';
import { EmptyLevel } from '@/store/components/Custom/CategoryList/EmptyLevel';

import type { Section } from '../Section';

/**
 * The width of 160 stands in for a column, so a long name has to fit a bounded card. The toggle
 * does nothing, since no menu hangs below the card here.
 */
const Card = ({ name, image }: { name: string; image?: string }) => (
  <View style={{ width: 160 }}>
    <CardCategories
      item={{ name, image, status: true, type: 'department' }}
      onToggle={() => {}}
      style={useStyles('category-list')}
    />
  </View>
);

const names = ['Despensa', 'Frutas y Verduras', 'Huevos y Derivados Lácteos', 'Aseo del Hogar'];
/**
 * Ids are positions, 0 to 3, so 1 and 2 also occur higher in the tree. They are unique among
 * siblings but not across levels.
 */
const children = names.map((name, id) => ({ id, name, slug: '' }));
const tree = [
  { id: 1, name: 'SUPERMERCADO', slug: '', children: [{ id: 2, name: 'A', children }] },
];

/**
 * These are the names in the tree written in lower case with hyphens: 'Frutas y Verduras' becomes
 * 'frutas-y-verduras'. Renaming a level means changing its param too.
 */
const params = { department: 'supermercado', category: 'a', subCategory: 'frutas-y-verduras' };

/**
 * The key under hooks has to equal the context given to CategoryListSlider, 'useCategorySearch'.
 */
export const categories: Section = {
  title: 'Categorías',
  hooks: { useCategorySearch: async () => ({ CategorySearch: tree }) },
  pieces: {
    CardCategories: () => <Card name="Supermercado" image={picture('menu-supermercado')} />,
    'CardCategories, con un nombre largo': () => (
      <Card
        name="Huevos, lácteos, quesos y otros refrigerados"
        image={picture('menu-supermercado')}
      />
    ),
    'CardCategories, sin su imagen': () => <Card name="Juguetería" image="/no-existe.png" />,
    'Un menú vacío': () => <EmptyLevel />,
    'category-list, de lado': categoryCarousel('category-slider', [
      ['Supermercado', 'plp-search/supermercado', 'supermercado'],
      ['Huevos, Lácteos y Derivados', 'plp-search/?collection=1', 'huevos-y-derivados-lacteos'],
      ['Licores', 'plp-search/supermercado/licores', 'licores'],
      ['Precios rojos', 'plp-search/?collection=13361', 'sello-precios-rojos'],
    ]),
    'category-list-slider': () => (
      <NavigationRouteContext value={{ key: '', name: 'plp-search', params }}>
        <CategoryListSlider
          props={{
            context: 'useCategorySearch',
            style: 'plp-categories-list-slider',
            redirectToSubcategory: '/plp-search/{term}',
          }}
        />
      </NavigationRouteContext>
    ),
  },
};
