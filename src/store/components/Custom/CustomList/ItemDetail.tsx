/*
 * Puts a button for removal on the card of a saved product. The settings pass through to
 * ProductCard, and the removal itself belongs to the caller. While it runs, the button is disabled
 * and shows a loader, so a second press can't ask for the same removal.
 */
import { View } from 'react-native';

import { useStyles } from '@/framework/styles/useStyles';
import type { NormalizedProduct } from '@/state/catalog/types';
import { icons } from '@/store/components/common/Icons/icons';
import { Loading } from '@/store/components/common/Loading/Loading';
import { Button } from '@/store/components/common/primitives';
import { useBusy } from '@/store/components/common/useBusy';
import { colours } from '@/theme/looks';

import { ProductCard } from '../ProductCard/ProductCard';
import type { CardSettings } from '../AddToCart/types';

interface ItemDetailProps extends Pick<CardSettings, 'style' | 'besideExpress' | 'flagsFiltered'> {
  product: NormalizedProduct;
  onRemove: (product: NormalizedProduct) => Promise<void>;
}

/**
 * Kept outside the component, so that each render passes the same object to the card.
 */
const picture = { width: 150, height: 110 };

/** The card of a saved product, with the way out of its list. */
export function ItemDetail({ product, onRemove, ...card }: ItemDetailProps) {
  // The style is read from the rest props and not taken out of them, because ProductCard needs it
  // too.
  const sheet = useStyles(card.style);
  const [isBusy, run] = useBusy();
  return (
    <View style={sheet.containerCard}>
      <ProductCard {...card} product={product} maxCharts={35} imgProps={picture} isSaved />
      <Button
        accessibilityLabel={`Quitar ${product.name} de la lista`}
        style={sheet.containerButtonDelete}
        disabled={isBusy}
        onPress={() => run(() => onRemove(product))}
      >
        {isBusy ? <Loading sizeCircle={20} /> : <icons.Delete color={colours.choice} />}
      </Button>
    </View>
  );
}
