import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SheetGround } from '@/store/components/common/Sheet/SheetGround';
import { TOAST_TYPE_CONFIG } from '@/store/components/common/Toast/host/TOAST_TYPE_CONFIG';
import { ToastHost } from '@/store/components/common/Toast/ToastHost';
import { colours, corners, shadow } from '@/theme/looks';

interface AddressActionSheetProps {
  displayActionSheet: boolean;
  closeActionSheet: (isShown: false) => void;
  actionSheetContent: ReactNode;
}

/** Holds the form of an address over the address book. */
export function AddressActionSheet(props: AddressActionSheetProps) {
  const { displayActionSheet, closeActionSheet, actionSheetContent } = props;
  const { height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  return (
    <SheetGround
      isOpen={displayActionSheet}
      title="Dirección"
      onClose={() => closeActionSheet(false)}
    >
      <KeyboardAvoidingView behavior="padding" style={[styles.room, { marginTop: top }]}>
        <View style={[styles.panel, { height: height * 0.8, paddingBottom: bottom }]}>
          {actionSheetContent}
        </View>
      </KeyboardAvoidingView>
      <ToastHost config={TOAST_TYPE_CONFIG} />
    </SheetGround>
  );
}

const styles = StyleSheet.create({
  room: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  panel: {
    // Gives way to the keyboard.
    flexShrink: 1,
    borderTopLeftRadius: corners.sheet,
    borderTopRightRadius: corners.sheet,
    backgroundColor: colours.ground,
    boxShadow: shadow,
  },
});
