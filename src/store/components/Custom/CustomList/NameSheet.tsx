/*
 * Frames the form for a list's name in a sheet that slides in, both for creating and for renaming.
 * The form scrolls in the middle, while the close button stays outside the scroll and keeps its
 * place. It holds no state: the caller owns isOpen and has to turn it off in onClose, or the sheet
 * stays open.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { FormScroll } from '@/store/components/common/FormFlow/FormScroll';
import { icons } from '@/store/components/common/Icons/icons';
import { FootRoom } from '@/store/components/common/Layout/FootRoom';
import { Button } from '@/store/components/common/primitives';
import { SheetGround } from '@/store/components/common/Sheet/SheetGround';
import { SheetRoom } from '@/store/components/common/Sheet/SheetRoom';

interface NameSheetProps {
  isOpen: boolean;
  title: string;
  /**
   * Creating and renaming pass different sheets, "custom-list" and "modal-edit-listName", so a
   * style key that is read here has to be present in both.
   */
  sheet: Sheet;
  onClose: () => void;
  /** A `NameForm`. */
  children: ReactNode;
}

/** The sheet where a list's name is typed, above the keyboard. */
export function NameSheet({ isOpen, title, sheet, onClose, children }: NameSheetProps) {
  return (
    <SheetGround isOpen={isOpen} title={title} animationType="slide" onClose={onClose}>
      <SheetRoom style={sheet.modalContainerAddList}>
        <FootRoom style={sheet.ModalCreateList}>
          <View style={sheet.dashModalTopEditName} />
          <FormScroll
            style={sheet.scrollCreateList}
            contentContainerStyle={sheet.containerCreateList}
          >
            {children}
          </FormScroll>
          <View style={sheet.containerButtonExitCreateList}>
            <Button
              style={sheet.buttonExitCreateList}
              accessibilityLabel="Cerrar"
              onPress={onClose}
            >
              <icons.ExitIcon />
            </Button>
          </View>
          <View style={sheet.dashModalDownEditName} />
        </FootRoom>
      </SheetRoom>
    </SheetGround>
  );
}
