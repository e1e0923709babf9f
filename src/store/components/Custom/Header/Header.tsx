import { useIsFocused } from '@react-navigation/native';
import { memo, type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { prefersLessMotion } from '@/device/motion';
import { useCommons } from '@/framework/commerce/useCommons';
import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import type { BlockNode, Sheet } from '@/framework/documents';
import { useStatusStrip } from '@/framework/screens/statusStrip';
import { useStyles } from '@/framework/styles/useStyles';
import { isExpressSelling, isInCoverage } from '@/state/store/admitToExpress';
import { useIsExpress } from '@/state/store/useIsExpress';

import { StoreSearch } from '../SearchInput/StoreSearch';
import { AddressDisplay } from './AddressDisplay';
import { HeaderVrumo, type HeaderVrumoProps, switcherHeight } from './HeaderVrumo';
import { useDisableAndroidBack } from './useDisableAndroidBack';
import { useUpkeep } from './useUpkeep';

interface HeaderNode extends BlockNode {
  props: Omit<HeaderVrumoProps, 'style'> & { style?: string; address?: boolean };
}

/**
 * The bar above the homes and above a placed order. `useUpkeep` has it drawn again and again, its parts only when they
 * change.
 */
export function Header({ props: { style, address, ...switcher } }: HeaderNode) {
  const sheet = useStyles(style);
  const isExpress = useIsExpress();
  const isHome = useCommons().Navigation.route()?.name !== 'order-placed';
  const { isLoadingAddress } = useUpkeep();
  useDisableAndroidBack();

  return (
    <>
      {isHome && <StoreSwitcher {...switcher} style={sheet} />}
      <Search isExpress={isExpress} sheet={sheet} />
      {isHome && (
        <AddressDisplay
          address={address}
          isLoading={isLoadingAddress}
          isExpress={isExpress}
          style={sheet}
        />
      )}
    </>
  );
}

/** The buttons of the two stores. In the main store they are there only while the express store can be entered. */
const StoreSwitcher = memo(function StoreSwitcher(props: HeaderVrumoProps) {
  const { StateMachine } = useCommons();
  const isExpress = useIsExpress();
  const isCovered = isInCoverage(StateMachine);
  const isSelling = useCmsConfigStore(isExpressSelling);
  // The store may close while the customer is elsewhere: each return looks at the clock again.
  useIsFocused();
  const isThere = isExpress || (isCovered && isSelling);
  const [isLate] = useState(!isThere);
  if (!isThere) return null;
  const switcher = <HeaderVrumo {...props} />;
  return isLate ? <Unfolding>{switcher}</Unfolding> : switcher;
});

/** Opens the room for its children slowly, so that the page below doesn't jump. */
function Unfolding({ children }: { children: ReactNode }) {
  const [room] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const duration = prefersLessMotion() ? 0 : 200;
    Animated.timing(room, { toValue: switcherHeight, duration, useNativeDriver: false }).start();
  }, [room]);
  return <Animated.View style={[styles.unfolding, { height: room }]}>{children}</Animated.View>;
}

const Search = memo(function Search({ isExpress, sheet }: { isExpress: boolean; sheet: Sheet }) {
  const bar = StyleSheet.flatten([sheet.container, isExpress && sheet.containerVrumoColor]);
  useStatusStrip(bar.backgroundColor);
  return (
    <View style={bar}>
      <StoreSearch
        mainStyle="header-search"
        expressStyle="header-search-vrumo"
        text="Encuentra todo lo que necesitas"
        iconCart
      />
    </View>
  );
});

const styles = StyleSheet.create({ unfolding: { overflow: 'hidden' } });
