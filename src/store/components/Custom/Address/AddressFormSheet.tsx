/*
 * Puts the form for a new address, or the one for changing `edited` when that is given, into the
 * action sheet. The exit button and the sheet itself share one close function, so every way out
 * keeps to the same order: nothing during a save, then back from an open list, then away.
 */
import { useState } from 'react';
import { View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { icons } from '@/store/components/common/Icons/icons';
import { Button } from '@/store/components/common/primitives';

import { AddressActionSheet, type AddressActionSheetProps } from './AddressActionSheet';
import { EditAddressForm } from './EditAddressForm';
import { RegisterAddress } from './RegisterAddress';
import type { SheetFormProps } from './types';
import type { AddressToEdit } from './useFormSheet';

interface AddressFormSheetProps
  extends
    Omit<SheetFormProps, 'setIsSaving'>,
    Pick<AddressActionSheetProps, 'notices' | 'hasNotice'> {
  sheet: Sheet;
  isOpen: boolean;
  /** Nothing for a new address. */
  edited?: AddressToEdit;
  close: () => void;
}

/** The sheet in which an address is entered or changed. */
export function AddressFormSheet({
  sheet,
  isOpen,
  edited,
  close,
  notices,
  hasNotice,
  ...form
}: AddressFormSheetProps) {
  // Set by the form inside through `setIsSaving`, which is why the caller's props leave that one
  // out.
  const [isSaving, setIsSaving] = useState(false);

  /** From one of its lists the way back leads to the form. */
  function closeActionSheet() {
    // The sheet stays open until the save is over, whichever way it is asked to close.
    if (isSaving) return;
    // One step for each press: with the list of cities open the first press leads back to the
    // form, and the next one calls `close`.
    if (form.openDepartmentMenu) form.setOpenDepartmentMenu(false);
    else if (form.openCityMenu) form.setOpenCityMenu(false);
    else close();
  }

  const content = (
    <View style={sheet.containerContentActionSheet}>
      <Button
        style={sheet.containerExitButton}
        accessibilityLabel="Cerrar"
        onPress={closeActionSheet}
      >
        <icons.ExitIcon />
      </Button>
      {edited ? (
        <EditAddressForm {...form} {...edited} setIsSaving={setIsSaving} />
      ) : (
        <RegisterAddress {...form} setIsSaving={setIsSaving} />
      )}
    </View>
  );
  return (
    <AddressActionSheet
      displayActionSheet={isOpen}
      closeActionSheet={closeActionSheet}
      actionSheetContent={content}
      notices={notices}
      hasNotice={hasNotice}
    />
  );
}
