/*
 * Draws the sheet in which one of several services is picked and then sent. It keeps no state: the
 * options, the choice, and whether it is open or waiting come in as props, and presses go back out
 * through the callbacks. A press on an option only reports it; the caller has to pass the new
 * choice back before the check mark moves and the button below is enabled.
 */
import { type ModalProps, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useStyles } from '@/framework/styles/useStyles';
import type { ItemOffering } from '@/state/cart/types';
import { formatPrice } from '@/state/catalog/prices';
import { icons } from '@/store/components/common/Icons/icons';
import { Button, Icons, Text } from '@/store/components/common/primitives';
import { SheetGround } from '@/store/components/common/Sheet/SheetGround';
import { colours, mainButtonOff, mainButtonTextOff } from '@/theme/looks';

interface ModalOfferingProps {
  title: string;
  body: string;
  /**
   * Their prices are in hundredths and are divided by 100 before they are formatted: 8990000
   * becomes 89900.
   */
  options: ItemOffering[];
  /**
   * One service at most, in spite of the plural. While it is undefined, the button that sends the
   * choice is disabled and drawn as off.
   */
  selectedOptions?: ItemOffering;
  /**
   * Called for the chosen option too, so the caller decides whether a second press drops it.
   */
  onOptionSelect: (option: ItemOffering) => void;
  onSendInfoModal: () => void;
  /**
   * Can also be called while isWaiting, since the close button isn't disabled then; a caller that
   * must stay open has to ignore it.
   */
  onCloseModal: () => void;
  modalProps: Pick<ModalProps, 'visible' | 'animationType'>;
  /** Whether the platform is being told of the choice. */
  isWaiting: boolean;
  /** The sheet of the line's card. */
  style?: string;
}

/** Lets the customer choose one of the services that a product can be had with. */
export function ModalOffering(props: ModalOfferingProps) {
  const { title, body, options, selectedOptions: chosen, modalProps, isWaiting } = props;
  const sheet = useStyles(props.style);
  // The inset of the screen's lower edge is added to 16 of padding: an inset of 34 gives 50, which
  // keeps the button clear of the system's own bar.
  const { bottom } = useSafeAreaInsets();
  return (
    <SheetGround
      isOpen={!!modalProps.visible}
      animationType={modalProps.animationType}
      title={title}
      onClose={props.onCloseModal}
    >
      <View style={[sheet.modalContentModalOfferings, { paddingBottom: 16 + bottom }]}>
        <View style={sheet.modalHeaderModalOfferings}>
          <View style={sheet.textColumnModalOfferings}>
            <Text style={sheet.modalTitleModalOfferings} accessibilityRole="header">
              {title}
            </Text>
            <Text style={sheet.ModalOfferings}>{body}</Text>
          </View>
          <Button
            style={sheet.modalCloseButtonModalOfferings}
            accessibilityLabel="Cerrar"
            onPress={props.onCloseModal}
          >
            <icons.CloseModal stroke={colours.quiet} />
          </Button>
        </View>
        <ScrollView style={styles.options} contentContainerStyle={styles.gaps}>
          {options.map((option) => {
            // With no choice the right side is undefined and matches no option's id. Comparing ids
            // rather than objects keeps the mark when the cart hands over a new copy of the same
            // service.
            const isChosen = option.id === chosen?.id;
            return (
              <Button
                key={option.id}
                style={
                  isChosen
                    ? sheet.selectedModalOptionModalOfferings
                    : sheet.modalOptionModalOfferings
                }
                accessibilityRole="checkbox"
                aria-checked={isChosen}
                disabled={isWaiting}
                onPress={() => props.onOptionSelect(option)}
              >
                <View style={sheet.optionContentModalOfferings}>
                  <Text style={sheet.optionTitleModalOfferings}>{option.name}</Text>
                  <Text style={sheet.optionBodyModalOfferings}>
                    {formatPrice(option.price / 100)}
                  </Text>
                </View>
                <View
                  style={
                    isChosen ? sheet.selectedCheckboxModalOfferings : sheet.checkboxModalOfferings
                  }
                >
                  {isChosen && <Icons.Check width={18} height={18} stroke="#fff" />}
                </View>
              </Button>
            );
          })}
        </ScrollView>
        <Text style={sheet.textTerandConModalOfferings}>
          {'Ver '}
          <Text style={sheet.textBlueTerandConModalOfferings}>Términos y condiciones</Text>
          {' de la instalación'}
        </Text>
        <Button
          style={[sheet.modalOptionSendInfoModalOfferings, !chosen && mainButtonOff]}
          disabled={!chosen}
          isLoading={isWaiting}
          onPress={props.onSendInfoModal}
        >
          <Text style={[sheet.modalOptionSendInfoTextModalOfferings, !chosen && mainButtonTextOff]}>
            Añadir a la compra
          </Text>
        </Button>
      </View>
    </SheetGround>
  );
}

/**
 * A ScrollView grows by default; with flexGrow 0 a short list is only as tall as its options.
 */
const styles = StyleSheet.create({
  options: { flexGrow: 0 },
  gaps: { gap: 8 },
});
