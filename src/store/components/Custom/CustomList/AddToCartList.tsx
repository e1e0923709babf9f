import { useState } from 'react';
import { ActivityIndicator, View } from 'react-native';

import { useStyles } from '@/framework/styles/useStyles';
import type { ListDetailData } from '@/state/lists/useListDetail';
import { icons } from '@/store/components/common/Icons/icons';
import { FootRoom } from '@/store/components/common/Layout/FootRoom';
import { DeletionNotice } from '@/store/components/common/Notice/DeletionNotice';
import { Button, Text } from '@/store/components/common/primitives';
import { useBusy } from '@/store/components/common/useBusy';
import { colours } from '@/theme/looks';

interface AddToCartListProps {
  list: Pick<ListDetailData, 'state' | 'skus' | 'buy' | 'emptyList'>;
  style: string;
}

const disabledColour = '#B8B8B8';

/** Empties the list, or puts all of it into the cart. */
export function AddToCartList({ list, style }: AddToCartListProps) {
  const { state, skus } = list;
  const sheet = useStyles(style);
  const [isAsking, setIsAsking] = useState(false);
  const [isBuying, buy] = useBusy();
  const [isEmptying, empty] = useBusy();

  // One loaded product is enough: the others are looked up again when the list is bought.
  const hasNothing = state !== 'filled' || skus.every(({ found }) => found === undefined);
  const canEmpty = !hasNothing && !isBuying;
  const canBuy = !hasNothing && !isEmptying;
  return (
    <FootRoom
      style={[sheet.containerButtonAddToCartList, sheet.elevationContainer, { paddingBottom: 12 }]}
    >
      <Button
        style={canEmpty ? sheet.buttonEmptyList : sheet.buttonContainerDisabled}
        aria-busy={isEmptying}
        disabled={!canEmpty || isEmptying}
        onPress={() => setIsAsking(true)}
      >
        {isEmptying ? (
          <ActivityIndicator color={colours.choice} accessibilityLabel="Cargando" />
        ) : (
          <>
            <View>
              <icons.TrashIcon color={canEmpty ? colours.choice : disabledColour} />
            </View>
            <Text
              style={canEmpty ? sheet.textEmptyListDetail : sheet.textDisabled}
              maxFontSizeMultiplier={1.3}
            >
              Vaciar lista
            </Text>
          </>
        )}
      </Button>
      <Button
        style={canBuy ? sheet.buttonAddToCartList : sheet.buttonContainerDisabled}
        isLoading={isBuying}
        disabled={!canBuy}
        onPress={() => buy(list.buy)}
      >
        <View>
          <icons.DisabledCartIcon stroke={canBuy ? colours.ground : disabledColour} />
        </View>
        <Text
          style={canBuy ? sheet.textAddToCartList : sheet.textDisabled}
          maxFontSizeMultiplier={1.3}
        >
          Comprar lista
        </Text>
      </Button>
      <DeletionNotice
        isShown={isAsking}
        question="¿Seguro que deseas vaciar esta lista de favoritos?"
        text="Recuerda que esta acción no se puede deshacer y se eliminarán todos los productos agregados."
        sheet={sheet}
        onClose={() => setIsAsking(false)}
        onDelete={() => {
          setIsAsking(false);
          empty(list.emptyList);
        }}
      />
    </FootRoom>
  );
}
