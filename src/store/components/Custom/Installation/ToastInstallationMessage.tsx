/*
 * Shows a cart line's chosen service with a button to remove it, or else an invitation that opens
 * the modal. A pick lives here until it is sent; then chooseOffering is asked to change the line,
 * and the pick is dropped whether or not that worked, so what is shown next comes from the product
 * prop again. Adding and removing share one busy runner, whose flag locks the buttons and keeps
 * the modal open.
 */
import { useState } from 'react';
import { ActivityIndicator, View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { useStyles } from '@/framework/styles/useStyles';
import { refuse } from '@/framework/toasts/topToasts';
import { chooseOffering } from '@/state/cart/chooseOffering';
import type { CartItem, ItemOffering } from '@/state/cart/types';
import { formatPrice } from '@/state/catalog/prices';
import { icons } from '@/store/components/common/Icons/icons';
import { Button, Text } from '@/store/components/common/primitives';
import { useBusy } from '@/store/components/common/useBusy';
import { colours } from '@/theme/looks';

import { ModalOffering } from './ModalOffering';

interface ToastInstallationMessageProps {
  /** The sheet of the line's card. */
  style?: string;
  product: CartItem;
}

/** Offers the services that a product can be had with, such as its installation, and shows the chosen one. */
export function ToastInstallationMessage({ product: line, style }: ToastInstallationMessageProps) {
  const { offerings = [], selectedOffering, quantity } = line;
  const sheet = useStyles(style);
  const { hooks } = useExtension();
  const [isOpen, setIsOpen] = useState(false);
  /** Picked in the modal; the cart doesn't have it yet. */
  const [pick, setPick] = useState<ItemOffering>();
  const [isWaiting, run] = useBusy();
  // The pick comes first, so an option is shown as chosen before the cart has it. Pressing the
  // same option again sets the pick back to undefined.
  const offering = pick ?? selectedOffering;
  // The first word of the first service stands for the whole list: "Instalación básica" gives
  // "Instalación". With no offerings the general words are used.
  const word = offerings[0]?.name.split(' ')[0] ?? 'otro servicio';

  function close() {
    // Closing during a request would drop the pick and hide the modal before the outcome is known.
    if (isWaiting) return;
    setIsOpen(false);
    setPick(undefined);
  }

  const choose = (wanted: ItemOffering | undefined, failure: string) =>
    run(async () => {
      // An undefined wanted asks for the removal.
      const isChosen = await chooseOffering(hooks, line, wanted);
      // Done on failure too: with the pick gone, a failed addition brings back the invitation and
      // a failed removal the old service, while the toast tells why for four seconds.
      setIsOpen(false);
      setPick(undefined);
      if (!isChosen) refuse(failure, { visibilityTime: 4000 });
    });
  // Without a pick nothing is sent, even if the line already has a service.
  const add = () => pick && choose(pick, 'No pudimos agregar este servicio. Vuelve a intentarlo.');
  const remove = () => choose(undefined, 'No pudimos quitar este servicio. Vuelve a intentarlo.');

  return (
    <View style={sheet.containerOfferings}>
      {offering ? (
        <View style={sheet.rowContainerOfferings}>
          <Texts
            sheet={sheet}
            title={offering.name}
            body={`${formatPrice(offering.price / 100)}${quantity > 1 ? ' por 1 un.' : ''}`}
          />
          <Button
            style={sheet.deleteButtonOfferings}
            accessibilityLabel={`Quitar ${offering.name}`}
            aria-busy={isWaiting}
            disabled={isWaiting}
            onPress={remove}
          >
            {isWaiting ? <ActivityIndicator color={colours.choice} /> : <icons.Delete />}
          </Button>
        </View>
      ) : (
        <Button style={sheet.rowContainerOfferings} onPress={() => setIsOpen(true)}>
          <Texts
            sheet={sheet}
            title={`¿Deseas agregar ${word}?`}
            body="Selecciona una de las opciones que tenemos"
          />
          <View style={sheet.buttonOfferings}>
            <icons.AddOffering />
          </View>
        </Button>
      )}
      <ModalOffering
        title={`¿Agregar ${word}?`}
        body="Selecciona una opcion"
        options={offerings}
        selectedOptions={offering}
        onOptionSelect={(option) => setPick(option.id === pick?.id ? undefined : option)}
        onSendInfoModal={add}
        onCloseModal={close}
        modalProps={{ visible: isOpen, animationType: 'slide' }}
        isWaiting={isWaiting}
        style={style}
      />
    </View>
  );
}

const Texts = ({ sheet, title, body }: { sheet: Sheet; title: string; body: string }) => (
  <View style={sheet.textContainerOfferings}>
    <Text style={sheet.titleTextOfferings} numberOfLines={2}>
      {title}
    </Text>
    <Text style={sheet.bodyTextOfferings} numberOfLines={2}>
      {body}
    </Text>
  </View>
);
