/*
 * Draws a panel with a close button around whatever content it is given, and puts notices and
 * toasts in the same sheet. Whether it is open is the caller's state: the ground's own way of
 * closing and the button "Cerrar" both just call `closeActionSheet(false)`, so the caller may also
 * refuse or do something else first.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useStyles } from '@/framework/styles/useStyles';
import { icons } from '@/store/components/common/Icons/icons';
import { FootRoom } from '@/store/components/common/Layout/FootRoom';
import { InSheet } from '@/store/components/common/Notice/NoticeModal';
import { Button } from '@/store/components/common/primitives';
import { SheetGround } from '@/store/components/common/Sheet/SheetGround';
import { SheetRoom } from '@/store/components/common/Sheet/SheetRoom';
import { TOAST_TYPE_CONFIG } from '@/store/components/common/Toast/host/TOAST_TYPE_CONFIG';
import { ToastHost } from '@/store/components/common/Toast/ToastHost';
import { sheetPanel } from '@/theme/looks';

export interface AddressSheet {
  displayActionSheet: boolean;
  closeActionSheet: (isShown: false) => void;
  /** What can take the place of the content. It closes by `closeActionSheet` too. */
  notices: ReactNode;
  /**
   * While this is true the panel isn't displayed, but it stays mounted, so what was typed in it is
   * still there when the notice goes.
   */
  hasNotice: boolean;
}

interface AddressActionSheetProps extends AddressSheet {
  actionSheetContent: ReactNode;
}

/** Holds the form of an address over the address book. */
export function AddressActionSheet(props: AddressActionSheetProps) {
  const { displayActionSheet, closeActionSheet, actionSheetContent, notices, hasNotice } = props;
  const sheet = useStyles('default-domicile');
  // The panel takes 80% of this height but asks for at least 480: a window of 800 gives 640, one
  // of 500 gives 480 instead of 400. `flexShrink` may still make it lower.
  const { height } = useWindowDimensions();
  const close = () => closeActionSheet(false);
  return (
    <SheetGround isOpen={displayActionSheet} title="Dirección" onClose={close}>
      <SheetRoom style={hasNotice && styles.away}>
        <View
          style={[
            styles.panel,
            // An open keyboard makes a browser's window lower. The sheet keeps at least this height.
            { height: Math.max(height * 0.8, 480) },
          ]}
        >
          <FootRoom style={sheet.containerContentActionSheet}>
            <Button style={sheet.containerExitButton} accessibilityLabel="Cerrar" onPress={close}>
              <icons.ExitIcon />
            </Button>
            {actionSheetContent}
          </FootRoom>
        </View>
      </SheetRoom>
      <InSheet value>{notices}</InSheet>
      <ToastHost config={TOAST_TYPE_CONFIG} />
    </SheetGround>
  );
}

const styles = StyleSheet.create({
  away: { display: 'none' },
  panel: {
    // Gives way to the keyboard.
    flexShrink: 1,
    ...sheetPanel,
  },
});
