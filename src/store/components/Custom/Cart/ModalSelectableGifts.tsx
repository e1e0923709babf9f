import { useState } from 'react';
import { ScrollView, TouchableOpacity } from 'react-native';

import { nestedList } from '@/device/nestedList';
import { askHook } from '@/framework/requests/askHook';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { useStyles } from '@/framework/styles/useStyles';
import { refuse } from '@/framework/toasts/topToasts';
import type { SelectableGifts } from '@/state/cart/types';
import { useCartStore } from '@/state/cart/useCartStore';
import { pictureUrl } from '@/state/catalog/pictureUrl';
import { icons } from '@/store/components/common/Icons/icons';
import { NoticeBox } from '@/store/components/common/Notice/NoticeBox';
import { NoticeModal } from '@/store/components/common/Notice/NoticeModal';
import { Button, Text } from '@/store/components/common/primitives';
import { useBusy } from '@/store/components/common/useBusy';

import { ProductPicture } from '../ProductCard/ProductPicture';

interface ModalSelectableGiftsProps {
  list: SelectableGifts;
  onClose: () => void;
}

/** Lets the customer choose one of the gifts that their cart earns. */
export function ModalSelectableGifts({ list, onClose }: ModalSelectableGiftsProps) {
  const sheet = useStyles('modal-selectableGifts');
  const { hooks } = useExtension();
  const [chosen, setChosen] = useState<number>();
  const [isSaving, run] = useBusy();

  async function save(index: number) {
    const { orderFormId, syncingOrderForm } = useCartStore.getState();
    const { came } = await askHook(hooks, 'useSelectableGifts', {
      env: { orderFormId, selectableGifts: list.id },
      input: {
        id: list.id,
        selectedGifts: [{ id: list.availableGifts[index]!.id, seller: 1, index }],
      },
    });
    await syncingOrderForm();
    if (came !== 'answer') refuse('No pudimos guardar tu regalo. Inténtalo de nuevo.');
    onClose();
  }

  return (
    <NoticeModal
      isShown
      title="Obsequios Disponibles"
      sheet={{ overlay: sheet.overlayModalGifts }}
      onClose={onClose}
    >
      <NoticeBox style={sheet.contentModalGifts}>
        <Button style={sheet.exitButtonGifts} accessibilityLabel="Cerrar" onPress={onClose}>
          <icons.ExitIcon />
        </Button>
        <Text style={sheet.titleModalGifts} accessibilityRole="header">
          Obsequios Disponibles
        </Text>
        <ScrollView {...nestedList} style={sheet.listGifts} accessibilityRole="radiogroup">
          {list.availableGifts.map(({ id, name, imageUrl }, index) => (
            <TouchableOpacity
              key={id}
              accessibilityRole="radio"
              aria-checked={chosen === index}
              style={[sheet.cardGift, chosen === index && sheet.cardGiftSelected]}
              onPress={() => setChosen(index)}
            >
              <ProductPicture src={pictureUrl(imageUrl)} width={56} height={56} />
              <Text style={sheet.nameGift}>{name}</Text>
            </TouchableOpacity>
          ))}
        </ScrollView>
        <Button
          style={[sheet.saveButtonGifts, chosen === undefined && sheet.saveButtonGiftsDisabled]}
          disabled={chosen === undefined}
          isLoading={isSaving}
          onPress={() => run(() => save(chosen!))}
        >
          <Text
            style={[
              sheet.textSaveButtonGifts,
              chosen === undefined && sheet.textSaveButtonGiftsDisabled,
            ]}
          >
            Guardar
          </Text>
        </Button>
      </NoticeBox>
    </NoticeModal>
  );
}
