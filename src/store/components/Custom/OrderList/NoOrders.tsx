import { View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import type { OrderFilter } from '@/state/orders/filterOrders';
import { activeHome } from '@/state/store/activeSalesChannel';
import { icons } from '@/store/components/common/Icons/icons';
import { Link, LiveText, Text } from '@/store/components/common/primitives';

interface NoOrdersProps {
  sheet: Sheet;
  /** What none of the customer's orders fits; without it they have none at all. */
  filter?: OrderFilter;
}

export const NoOrders = ({ sheet, filter }: NoOrdersProps) => (
  <View style={filter ? sheet.containerEmptyFilter : sheet.contarinerEmptyState}>
    {!filter && <icons.EmptyListIcon />}
    <LiveText style={sheet.titleEmptyState} accessibilityRole="header">
      {titleFor(filter)}
    </LiveText>
    <Text style={sheet.descriptionEmptyState}>
      Explora nuestros productos y descuentos, escoge tus favoritos y agregalos a tu carrito de
      compra.
    </Text>
    <Link href={`${activeHome()}/categories`} style={{ container: sheet.buttonEmptyState }}>
      <Text style={sheet.textButtonEmptyState}>Ver categorías</Text>
    </Link>
  </View>
);

function titleFor(filter?: OrderFilter): string {
  if (!filter) return '¡Sin pedidos!';
  return `No hay pedidos con ${filter.search ? 'esa búsqueda' : 'ese filtro'}`;
}
