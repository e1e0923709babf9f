/*
 * Builds the card renderers of a screen's own host from that screen's sheet, and passes on the
 * functions that show and hide toasts in the shared store. Each call makes a new set of renderers.
 * Without a sheet an empty one is used, so the set is complete even for callers that only want to
 * show a toast.
 */
import { StyleSheet, View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { showToastSuccess } from '@/framework/toasts/showToastSuccess';
import { toastHost } from '@/framework/toasts/toastHost';
import theme from '@/theme';

import { icons } from '../Icons/icons';
import { Text } from '../primitives';

import { hangingCard, messageLines } from './hangingCard';
import { RedSquare } from './RedSquare';
import { ToastClose } from './ToastClose';
import type { ToastRenderers } from './ToastHost';

/**
 * The toasts of a screen. One that mounts a host of its own brings a sheet for `toastConfig`. No state is kept,
 * so that code outside components can call it too.
 */
export const useToast = ({ style }: { style?: Sheet } = {}) => ({
  toastConfig: drawWith(style?.success ?? {}),
  showToastSuccess,
  hideToast: toastHost.hide,
});

function drawWith(sheet: Sheet): ToastRenderers {
  // One element serves several cards. The sheet's style is applied after the button's own, so it
  // can override the padding and margins that size its touch area.
  const close = <ToastClose style={sheet.containerIcon} onPress={toastHost.hide} />;
  const message = (text?: string) => (
    <Text style={sheet.text2} numberOfLines={messageLines}>
      {text}
    </Text>
  );
  // The layout that "add" and "infoDelete" share; they differ in the icon alone.
  const card = (icon: React.ReactNode, text?: string) => (
    <View style={sheet.mainContainer}>
      <View style={sheet.containerIconError}>{icon}</View>
      <View style={sheet.containerText}>{message(text)}</View>
      {close}
    </View>
  );

  return {
    // The text gets a space on either side: "Lista guardada" becomes " Lista guardada ", and a
    // missing text becomes two spaces instead of the word "undefined".
    success: ({ text2 }) => (
      <View style={sheet.mainContainer}>
        <View style={sheet.containerIconError}>
          <icons.IconError />
        </View>
        {/* Without room of its own a long text would push the button off the card. */}
        <View style={styles.rest}>{message(` ${text2 ?? ''} `)}</View>
        {close}
      </View>
    ),
    // The local style follows the sheet's, so `height: 'auto'` lifts a fixed height and the card
    // can grow from 68 points with its text, which comes from `text1`.
    error: ({ text1 }) => (
      <View style={[sheet.mainContainer, styles.error]}>
        <RedSquare />
        <View style={sheet.containerText}>
          <Text numberOfLines={messageLines}>{text1}</Text>
        </View>
        {close}
      </View>
    ),
    add: ({ text2 }) => card(<icons.IconAdd />, text2),
    // Takes nothing from the sheet, leaves out `text1`, and has a close button whatever
    // `enableClose` says.
    info: ({ text2 }) => (
      <View style={hangingCard}>
        <RedSquare>
          <Text style={styles.mark}>!</Text>
        </RedSquare>
        <Text style={styles.info} numberOfLines={messageLines}>
          {text2}
        </Text>
        <ToastClose onPress={toastHost.hide} />
      </View>
    ),
    infoDelete: ({ text2 }) => card(<icons.InfoDeleteIcon />, text2),
    // Whether this takes up room is for the sheet to say.
    hiden: () => <View style={sheet.toasHidden} />,
  };
}

const { fontSize, fonts } = theme;

const styles = StyleSheet.create({
  rest: { flex: 1 },
  error: { paddingHorizontal: 18, height: 'auto', minHeight: 68 },
  mark: { fontFamily: fonts.primary.bold, fontSize: fontSize[11], lineHeight: 36, color: '#fff' },
  info: {
    width: '70%',
    fontFamily: fonts.primary.medium,
    fontSize: fontSize[2],
    color: '#000',
  },
});
