import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { useIsSignedIn } from '@/framework/navigation/useIsSignedIn';
import type { ShownProduct } from '@/state/catalog/types';
import { icons } from '@/store/components/common/Icons/icons';
import { Button, Text } from '@/store/components/common/primitives';
import { colours } from '@/theme/looks';

import { ModalSelectedCustomList } from './ModalSelectedCustomList';

interface SaveToListProps {
  product: Pick<ShownProduct, 'name' | 'price'>;
  /** The sheet of the card or the page. */
  sheet: Sheet;
}

const heart = { width: 20, height: 20, viewBox: '0 0 24 24' };

interface SaveFromCardProps extends SaveToListProps {
  pictureHeight: number;
}

/**
 * The button that saves a product from its card. It lies below the picture, beside the brand: so it hides nothing, and
 * no card changes its height when somebody signs in.
 */
export function SaveFromCard({ product, sheet, pictureHeight }: SaveFromCardProps) {
  const isSignedIn = useIsSignedIn();
  if (!isSignedIn || !product.price?.itemId) return null;
  return (
    <View style={[sheet.containerButtonLists, { marginTop: pictureHeight }]}>
      <SaveButton
        product={product}
        style={sheet.buttonLists}
        label={`Guardar ${product.name} en una lista de favoritos`}
      >
        <icons.HeartWishlist {...heart} color={colours.quiet} />
      </SaveButton>
    </View>
  );
}

export function SaveFromPage({ product, sheet }: SaveToListProps) {
  const isSignedIn = useIsSignedIn();
  if (!isSignedIn) return null;
  return (
    <SaveButton product={product} style={[sheet.containerButtonCustomList, styles.row]}>
      <icons.HeartWishlist {...heart} color={colours.choice} />
      <Text style={sheet.textFavorite}>Agregar a una lista de favoritos</Text>
    </SaveButton>
  );
}

interface SaveButtonProps extends Pick<SaveToListProps, 'product'> {
  style: StyleProp<ViewStyle>;
  label?: string;
  children: ReactNode;
}

/** The sheet is mounted with the first press, since a screen may have many of these buttons. */
function SaveButton({ product, style, label, children }: SaveButtonProps) {
  const [isShown, setIsShown] = useState<boolean>();
  const skuId = product.price?.itemId;
  return (
    <>
      <Button
        style={style}
        accessibilityLabel={label}
        disabled={!skuId}
        onPress={() => setIsShown(true)}
      >
        {children}
      </Button>
      {isShown !== undefined && skuId && (
        <ModalSelectedCustomList
          showModalCustomLists={isShown}
          setShowModalCustomLists={setIsShown}
          itemId={skuId}
        />
      )}
    </>
  );
}

/** Keeps the button apart from the choices above it. */
const styles = StyleSheet.create({ row: { alignItems: 'center', marginTop: 12 } });
