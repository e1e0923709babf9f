import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { truncate } from '@/framework/utilities/truncate';
import { openProduct } from '@/state/catalog/openProduct';
import type { NormalizedProduct } from '@/state/catalog/types';
import { useIsExpress } from '@/state/store/useIsExpress';
import { VrumoSign } from '@/store/components/common/Icons/storeLogos';
import { Button, Text } from '@/store/components/common/primitives';
import { colours } from '@/theme/looks';

import { useStoreSwitch } from '../StoreSwitch/useStoreSwitch';
import { maxFontSizeMultiplier } from './shelfCardHeight';

interface ButtonPLPVrumoProps {
  /** The card's, which also says how the button looks. */
  Style: Sheet;
  variant?: string;
  product: NormalizedProduct;
}

/** On the cards of products that the express store sells too: leads to them there. */
export function ButtonPLPVrumo({ Style, variant, product }: ButtonPLPVrumoProps) {
  const isExpress = useIsExpress();
  const [isTapped, setIsTapped] = useState(false);
  if (isExpress && !isTapped) return null;

  const open = () => openProduct(product, { from: 'norvanta', hasChoice: variant !== 'cart' });
  return (
    <>
      <Button
        style={Style.buttonVrumo}
        hitSlop={slop}
        accessibilityLabel={`Entrega 15min ${truncate(product.name, 40) ?? ''}`}
        onPress={() => setIsTapped(true)}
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
      {isTapped && <Crossing open={open} onEnd={() => setIsTapped(false)} />}
    </>
  );
}

const slop = { top: 6, bottom: 6 };

/** Lists draw many buttons: what a change of stores takes exists only from a tap to its end. */
function Crossing({ open, onEnd }: { open: () => void; onEnd: () => void }) {
  const { enterStore, cover } = useStoreSwitch();
  const cross = useEffectEvent(() => enterStore(true, open).finally(onEnd));
  useEffect(() => void cross(), []);
  return cover;
}
