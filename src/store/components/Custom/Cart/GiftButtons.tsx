import { Fragment, useState } from 'react';

import type { Sheet } from '@/framework/documents';
import { useCartStore } from '@/state/cart/useCartStore';
import { Button, Text } from '@/store/components/common/primitives';

import { ModalSelectableGifts } from './ModalSelectableGifts';

/** A button for each list of gifts of which the customer may take one. */
export function GiftButtons({ sheet }: { sheet: Sheet }) {
  const lists = useCartStore(({ selectableGifts }) => selectableGifts);
  const [openList, setOpenList] = useState<string>();
  return lists?.map((list) => (
    <Fragment key={list.id}>
      <Button style={sheet.giftButton} onPress={() => setOpenList(list.id)}>
        <Text style={sheet.textGiftButton}>Tienes un regalo</Text>
      </Button>
      {openList === list.id && (
        <ModalSelectableGifts list={list} onClose={() => setOpenList(undefined)} />
      )}
    </Fragment>
  ));
}
