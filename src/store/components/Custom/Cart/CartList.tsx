import { StyleSheet, View } from 'react-native';

import type { BlockNode } from '@/framework/documents';
import { useCartStore } from '@/state/cart/useCartStore';
import type { CartRestrictions, LastCravingSettings } from '@/state/checkout/types';
import { List } from '@/store/components/common/List/List';

import { HeaderCustom } from '../HeaderCustom/HeaderCustom';
import { ProductCard } from '../ProductCard/ProductCard';
import { CartSummary } from './CartSummary';

export type CartListProps = {
  /** How its lines are laid out. */
  variant?: string;
  /** The sheet of the screen and of its lines. */
  style?: string;
  imgProps?: { width: number; height: number };
  maxCharts?: number;
  emptyState?: { title: string; subtitle: string; textButton?: string; pathButton: string };
  // The summary's
  restrictedMessages: CartRestrictions;
  modalLastCravingProps?: LastCravingSettings;
  stylesProductList?: string;
};

interface CartListNode extends BlockNode {
  props: CartListProps;
}

/** The customer's cart, and the way to pay it. */
export function CartList({ props }: CartListNode) {
  const { variant = 'cart', style, imgProps = { width: 180, height: 180 }, maxCharts } = props;
  const lines = useCartStore(({ items }) => items);
  return (
    <View style={styles.screen}>
      <HeaderCustom
        componentName="header-custom"
        props={{
          style: 'header-custom-cart',
          headerTitle: 'Carrito de compra',
          iconLeftLogicGoBack: true,
          iconNameLeft: 'BackIcon',
          colorIcon: '#fff',
        }}
      />
      <List
        data={lines}
        keyExtractor={({ uniqueId }) => uniqueId}
        renderItem={({ item }) => (
          <ProductCard {...{ variant, imgProps, maxCharts, style }} product={item} />
        )}
      />
      {lines.length > 0 && (
        <CartSummary
          restrictedMessages={props.restrictedMessages}
          modalLastCravingProps={props.modalLastCravingProps}
          stylesProductList={props.stylesProductList}
          modalProductListQuery=""
          loading={false}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
