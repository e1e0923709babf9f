import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { useCommons } from '@/framework/commerce/useCommons';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { useStyles } from '@/framework/styles/useStyles';
import { isEqual } from '@/framework/utilities/isEqual';
import type { CartItem } from '@/state/cart/types';
import { reportClick } from '@/state/catalog/auction';
import { openProduct } from '@/state/catalog/openProduct';
import type { NormalizedProduct } from '@/state/catalog/types';

import { logLastCravingClick, logProductClick } from '../AddToCart/logProductClick';
import type { ProductCardProps } from '../AddToCart/types';
import { ToastInstallationMessage } from '../Installation/ToastInstallationMessage';
import { CartMode } from './CartMode';
import { DefaultMode } from './DefaultMode';
import { RelatedMode } from './RelatedMode';
import { WarrantyMode } from './WarrantyMode';

/**
 * A product in a list or on a shelf, or a line of the cart. Lists have many, so it is drawn again only when it changes.
 */
export const ProductCard = memo(function ProductCard(props: ProductCardProps) {
  const { imgProps, setModalLastCraving, ...card } = props;
  const sheet = useStyles(card.style);
  const { hooks } = useExtension();
  const { StateMachine } = useCommons();

  if (card.variant === 'cart') {
    const line = card.product as CartItem;
    if (line.isWarranty) return <WarrantyMode line={line} style={card.style} />;
    return (
      <View style={sheet.productContainer}>
        <CartMode {...card} product={line} />
        {line.offerings?.length ? (
          <ToastInstallationMessage product={line} style={card.style} />
        ) : null}
      </View>
    );
  }

  const product = card.product as NormalizedProduct;
  const open = () => {
    if (setModalLastCraving) {
      setModalLastCraving(false);
      logLastCravingClick(product);
    }
    openProduct(product);
    const userId = StateMachine.getData('authentication')?.context.user?.id;
    reportClick(hooks, product.id, card.resolvedBidId, card.parsedPathState, userId);
    logProductClick(product, card);
  };
  const Layout = card.variant === 'related' ? RelatedMode : DefaultMode;
  return (
    <View style={[styles.card, sheet.productContainer]}>
      <Layout
        {...card}
        product={product}
        image={{ src: product.images?.[0]?.url, ...imgProps }}
        onOpen={open}
      />
    </View>
  );
}, isEqual);

/** As high as its neighbours, so that their buttons stand in one line. */
const styles = StyleSheet.create({ card: { flexGrow: 1 } });
