import { useNavigation } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';

import { isHeaderBackFit } from '@/device/backButton';
import type { BlockNode } from '@/framework/documents';
import { type CheckoutProps, useCheckout } from '@/state/checkout/page/useCheckout';
import { icons } from '@/store/components/common/Icons/icons';
import { Button } from '@/store/components/common/primitives';
import { touchSize } from '@/theme/looks';

import { CustomerPage, PageLoading } from './CustomerPage';

interface CheckoutNode extends BlockNode {
  props?: CheckoutProps;
}

/** The web store's own checkout, where the customer pays. */
export function Checkout({ props }: CheckoutNode) {
  const { page, goToCart, ...handlers } = useCheckout(props);
  useWayBack(goToCart);
  if (!page) return <PageLoading />;
  return (
    <CustomerPage
      {...handlers}
      uri={page.uri}
      title="Pago"
      earlyScript={page.cookieScript}
      script={page.pageScript}
      takesPayment
    />
  );
}

/** Leads back to the cart where no screen lies behind this one, as after a link or a reload in a browser. */
function useWayBack(goToCart: () => void) {
  const navigation = useNavigation();
  const leave = useEffectEvent(() => (navigation.canGoBack() ? navigation.goBack() : goToCart()));
  useLayoutEffect(() => {
    if (isHeaderBackFit && navigation.canGoBack()) return;
    const headerLeft = () => (
      <Button style={styles.back} aria-label="Volver" onPress={() => leave()}>
        <icons.BackIcon color="#000" />
      </Button>
    );
    navigation.setOptions({ headerLeft });
  }, [navigation]);
}

const styles = StyleSheet.create({
  back: { width: touchSize, height: touchSize, alignItems: 'center', justifyContent: 'center' },
});
