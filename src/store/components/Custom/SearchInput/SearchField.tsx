import type { Ref } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';

import { systemName } from '@/device/platform';
import { windowSize } from '@/device/window';
import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import type { Sheet } from '@/framework/documents';
import { icons } from '@/store/components/common/Icons/icons';
import { Button, Input } from '@/store/components/common/primitives';
import { frameless, touchSize } from '@/theme/looks';

import { TabBarCart } from '../HeaderCustom/TabBarCart';
import { ScanIcon } from './ScanIcon';

interface SearchFieldProps {
  sheet: Sheet;
  inputRef: Ref<TextInput>;
  term: string;
  /** Shows the cart where no barcodes are scanned. */
  hasCart?: boolean;
  onType: (text: string) => void;
  onSubmit: () => void;
  onScan: () => void;
  onBack: () => void;
}

/** The bar above an open search. */
export function SearchField({ sheet, inputRef, term, hasCart, ...on }: SearchFieldProps) {
  const canScan = useCmsConfigStore(({ context }) => context?.configBarcode?.showBarcode === true);
  const isSmall = windowSize().width <= 400;
  return (
    <View style={[sheet.containerWrapperModal, styles.bar]}>
      <Button style={styles.button} accessibilityLabel="Volver" onPress={on.onBack}>
        <icons.BackIcon />
      </Button>
      <View style={[sheet.wrapperModal, styles.field, canScan && styles.wide]}>
        <View
          style={[
            sheet.wrapperModalInput,
            systemName === 'ios' && sheet.wrapperModalInputIos,
            styles.filling,
          ]}
        >
          <Input
            componentRef={inputRef}
            styles={[
              styles.inside,
              (isSmall && sheet.smallModalInput) || sheet.modalInput,
              isSmall && styles.tight,
              styles.input,
            ]}
            placeholder="Encuentra todo lo que necesitas"
            placeholderTextColor="#000"
            accessibilityLabel="Buscar productos"
            value={term}
            onChangeText={on.onType}
            onSubmitEditing={on.onSubmit}
            returnKeyType="search"
            autoCorrect={false}
          />
          <Button
            style={sheet.containerSearchIcon}
            accessibilityLabel="Buscar"
            onPress={on.onSubmit}
          >
            <icons.SearchIcon color="#797979" width={20} height={20} viewBox="0 0 24 24" />
          </Button>
        </View>
      </View>
      {canScan ? (
        <Button hitSlop={15} accessibilityLabel="Escanear un código de barras" onPress={on.onScan}>
          <ScanIcon />
        </Button>
      ) : (
        hasCart && (
          <View style={isSmall ? sheet.ModalSmallcontainerCart : sheet.modalContainerCart}>
            <TabBarCart />
          </View>
        )
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { paddingRight: 12 },
  field: { flexShrink: 1 },
  wide: { flexGrow: 1, marginRight: 12 },
  // An iPhone's field would else be as low as its letters, and a finger would miss it.
  filling: { height: '100%', marginTop: 0 },
  inside: { marginRight: 8 },
  // The placeholder needs the room, also with the cart beside the field.
  tight: { paddingLeft: 40 },
  // The cursor shows where one types; a browser's frame would cut the round field, and its own least width would
  // reach out of it.
  input: { alignSelf: 'stretch', minWidth: 0, ...frameless },
  button: {
    width: touchSize,
    height: touchSize,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
