import { StyleSheet, View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { useIsExpress } from '@/state/store/useIsExpress';
import { icons } from '@/store/components/common/Icons/icons';
import { Link, Text } from '@/store/components/common/primitives';

export interface EmptyCartTexts {
  title: string;
  subtitle: string;
  textButton?: string;
  pathButton: string;
}

const usual: EmptyCartTexts = {
  title: 'Tu carrito está vacío',
  subtitle: 'Agrega productos a tu carrito',
  pathButton: '',
};

/** Stands in the place of the lines while the cart has none. */
export function EmptyCart({ texts = usual, sheet }: { texts?: EmptyCartTexts; sheet: Sheet }) {
  const isExpress = useIsExpress();
  return (
    <View
      style={[styles.place, isExpress ? sheet.containerEmptyStateVrumo : sheet.containerEmptyState]}
    >
      <View style={sheet.containerEmptyImage}>
        <icons.CartEmpty color={sheet.emptyStateIcon?.color} />
      </View>
      <Text style={sheet.title}>{texts.title}</Text>
      <Text style={sheet.subtitle}>{texts.subtitle}</Text>
      {!isExpress && texts.textButton ? (
        <Link href={texts.pathButton} style={{ container: sheet.emptyButton }}>
          <Text style={sheet.emptyTextButton}>{texts.textButton}</Text>
        </Link>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
