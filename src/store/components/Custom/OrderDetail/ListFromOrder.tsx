import { useState } from 'react';

import type { Sheet } from '@/framework/documents';
import type { OrderItem } from '@/state/orders/types';
import { Button, Text } from '@/store/components/common/primitives';

import { ModalCreateList } from '../CustomList/ModalCreateList';

interface ListFromOrderProps {
  items: OrderItem[];
  /** A sheet with the button's `buttonContainerSecondary` and `buttonTextSecondary`. */
  sheet: Sheet;
}

/**
 * Lets the customer save an order's products as a list. A scroll view around it needs `keyboardShouldPersistTaps`: on
 * phones the first tap beside the list's name would else only close the keyboard.
 */
export function ListFromOrder({ items, sheet }: ListFromOrderProps) {
  const [isNaming, setIsNaming] = useState(false);
  return (
    <>
      <Button style={sheet.buttonContainerSecondary} onPress={() => setIsNaming(true)}>
        <Text style={sheet.buttonTextSecondary}>Crear una lista con los productos</Text>
      </Button>
      <ModalCreateList
        showModalCreateList={isNaming}
        setShowModalCreateList={setIsNaming}
        data={items}
      />
    </>
  );
}
