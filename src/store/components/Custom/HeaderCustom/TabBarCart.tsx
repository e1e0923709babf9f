import { View } from 'react-native';

import { useCommons } from '@/framework/commerce/useCommons';
import { useStyles } from '@/framework/styles/useStyles';
import { cartPath } from '@/state/cart/cartPath';
import { useCartStore } from '@/state/cart/useCartStore';
import { useIsExpress } from '@/state/store/useIsExpress';
import { icons } from '@/store/components/common/Icons/icons';
import { Button, Text } from '@/store/components/common/primitives';

import { cartName } from './cartLink';

/** How far around the cart a press counts, up to the screen's edge: it stands small in the corner of a bar. */
const around = { left: 20, bottom: 50, right: 12 };

/** The cart beside a search bar. */
export function TabBarCart() {
  const sheet = useStyles('tab-bar-cart');
  const { Navigation } = useCommons();
  const isExpress = useIsExpress();
  const count = useCartStore((cart) => cart.getTotalQuantity());
  return (
    <Button
      accessibilityLabel={cartName(count)}
      hitSlop={around}
      style={sheet.container}
      onPress={() => Navigation.linkTo(cartPath)}
    >
      {count > 0 && (
        <View style={[sheet.wrapper, isExpress && sheet.wrapperVrumo]}>
          <Text
            allowFontScaling={false}
            style={[sheet.numberCart, isExpress && sheet.numberCartVrumo]}
          >
            {count}
          </Text>
        </View>
      )}
      <icons.CartIcon color="#fff" />
    </Button>
  );
}
