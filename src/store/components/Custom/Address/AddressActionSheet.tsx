import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SheetGround } from '@/store/components/common/Sheet/SheetGround';
import { TOAST_TYPE_CONFIG } from '@/store/components/common/Toast/host/TOAST_TYPE_CONFIG';
import { ToastHost } from '@/store/components/common/Toast/ToastHost';
import { colours, corners, shadow } from '@/theme/looks';

import { InSheet } from './NoticeModal';

export interface AddressActionSheetProps {
  displayActionSheet: boolean;
  closeActionSheet: (isShown: false) => void;
  actionSheetContent: ReactNode;
  /** What can take the place of the content. It closes by `closeActionSheet` too. */
  notices: ReactNode;
  hasNotice: boolean;
}

/** Holds the form of an address over the address book. */
export function AddressActionSheet(props: AddressActionSheetProps) {
  const { displayActionSheet, closeActionSheet, actionSheetContent, notices, hasNotice } = props;
  const { height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  return (
    <SheetGround
      isOpen={displayActionSheet}
      title="Dirección"
      onClose={() => closeActionSheet(false)}
    >
      <KeyboardAvoidingView
        behavior="padding"
        style={[styles.room, { marginTop: top }, hasNotice && styles.away]}
      >
        <View style={[styles.panel, { height: height * 0.8, paddingBottom: bottom }]}>
          {actionSheetContent}
        </View>
      </KeyboardAvoidingView>
      <InSheet value>{notices}</InSheet>
      <ToastHost config={TOAST_TYPE_CONFIG} />
    </SheetGround>
  );
}

const styles = StyleSheet.create({
  room: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  /** What was entered is still there afterwards. */
  away: { display: 'none' },
  panel: {
    // Gives way to the keyboard.
    flexShrink: 1,
    borderTopLeftRadius: corners.sheet,
    borderTopRightRadius: corners.sheet,
    backgroundColor: colours.ground,
    boxShadow: shadow,
  },
});
