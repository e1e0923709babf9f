import { View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { openProduct } from '@/state/catalog/openProduct';
import type { NormalizedProduct } from '@/state/catalog/types';
import { VrumoSign } from '@/store/components/common/Icons/storeLogos';
import { Button, Text } from '@/store/components/common/primitives';
import { colours } from '@/theme/looks';

import { useWayToExpress } from '../StoreSwitch/useWayToExpress';
import { maxFontSizeMultiplier } from './shelfCardHeight';

interface ButtonPLPVrumoProps {
  /** The card's sheet, which also says how the button looks. */
  Style: Sheet;
  variant?: string;
  product: NormalizedProduct;
}

/** On the card of a product that the express store sells too: opens the product in that store. */
export function ButtonPLPVrumo({ Style, variant, product }: ButtonPLPVrumoProps) {
  const { isOffered, take, cover } = useWayToExpress(() =>
    openProduct(product, { from: 'norvanta', hasChoice: variant !== 'cart' }),
  );
  if (!isOffered) return null;
  return (
    <>
      <Button
        style={Style.buttonVrumo}
        hitSlop={slop}
        accessibilityLabel={`Entrega 15min ${product.name ?? ''}`}
        onPress={take}
      >
        <View style={Style.containerIconVrumo}>
          <VrumoSign width={14} height={14} color={colours.choice} />
        </View>
        <Text
          style={Style.textButtonVrumo}
          numberOfLines={1}
          maxFontSizeMultiplier={maxFontSizeMultiplier}
        >
          Entrega 15min
        </Text>
      </Button>
      {cover}
    </>
  );
}

const slop = { top: 6, bottom: 6 };
