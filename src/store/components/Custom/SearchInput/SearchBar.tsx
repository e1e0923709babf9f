import { StyleSheet, View } from 'react-native';

import { windowSize } from '@/device/window';
import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import type { Sheet } from '@/framework/documents';
import { useCartStore } from '@/state/cart/useCartStore';
import { icons } from '@/store/components/common/Icons/icons';
import { Button, Text } from '@/store/components/common/primitives';
import { touchSize } from '@/theme/looks';

import { NotificationHeader } from '../HeaderCustom/NotificationHeader';
import { SubTotalInCart } from '../HeaderCustom/SubTotalInCart';
import { TabBarCart } from '../HeaderCustom/TabBarCart';
import type { SearchInputNode } from './SearchInputNode';

/** What each store's content says of the cart's subtotal, and how much of the line it leaves to the field. */
const subtotals = {
  main: { flag: 'showSubTotalNorvanta', width: '74%' },
  express: { flag: 'showSubTotalVrumo', width: '72%' },
} as const;

interface SearchBarProps extends Omit<SearchInputNode['props'], 'style'> {
  store: keyof typeof subtotals;
  sheet: Sheet;
  onPress: () => void;
}

/** What looks like a field and opens the search, with the cart beside it. */
export function SearchBar({ store, sheet, onPress, ...props }: SearchBarProps) {
  const { text = 'Buscar productos', isMenuPage, iconNotification, iconCart } = props;
  const subtotal = subtotals[store];
  const showsSubtotal = useCmsConfigStore(
    ({ context }) => context?.configHeaderSubtotal?.[subtotal.flag] === true,
  );
  const isCartEmpty = useCartStore((cart) => cart.getTotalQuantity() === 0);
  const { SearchIcon } = icons;

  if (props.singleButton) {
    return (
      <Button
        accessibilityLabel="Buscar"
        style={[styles.single, sheet.searchIcon]}
        onPress={onPress}
      >
        <SearchIcon color={props.colorButton ?? '#fff'} />
      </Button>
    );
  }
  const width = isMenuPage ? '100%' : showsSubtotal && !isCartEmpty ? subtotal.width : '85%';
  const isSmall = windowSize().width <= 400;
  return (
    <View style={[styles.bar, sheet.containerSearch]}>
      <Button
        style={[sheet.containerGlobal, styles.field, iconCart && styles.besideCart, { width }]}
        hitSlop={8}
        onPress={onPress}
      >
        <View style={sheet.searchIconSecondary}>
          {/* Drawn high in its square, since sheets push it down. */}
          <SearchIcon color="#797979" width={20} height={20} viewBox="0 3 24 24" />
        </View>
        <View style={[sheet.containerText, styles.text]}>
          <Text style={[sheet.placeholder, styles.placeholder]} numberOfLines={1}>
            {text}
          </Text>
        </View>
      </Button>
      {iconNotification && (
        <View style={sheet.containerNotification}>
          <NotificationHeader />
        </View>
      )}
      {iconCart && (
        <View style={[sheet.containerIcons, styles.cart]}>
          {showsSubtotal && <SubTotalInCart isPDP={false} isHome />}
          <View style={isSmall ? sheet.SmallcontainerCart : sheet.containerCart}>
            <TabBarCart />
          </View>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  single: { minWidth: touchSize, minHeight: touchSize },
  bar: { width: '100%' },
  // Shrinks, so that the cart beside it has its room however long the subtotal is.
  field: { flexShrink: 1, minHeight: touchSize },
  // As far from the edge as the cart.
  besideCart: { marginLeft: 0 },
  cart: { width: 'auto', alignItems: 'center', columnGap: 6 },
  text: { flexShrink: 1 },
  // Without a margin: the field has room at its end, and on a small phone the words need the rest.
  placeholder: { marginRight: 0 },
});
