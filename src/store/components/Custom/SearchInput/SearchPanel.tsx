import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, use, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  Animated,
  Keyboard,
  KeyboardAvoidingView,
  StyleSheet,
  type TextInput,
  View,
} from 'react-native';

import { Modal } from '@/device/modal';
import { prefersLessMotion, useNativeDriver } from '@/device/motion';
import { systemName } from '@/device/platform';
import { windowSize } from '@/device/window';
import type { Sheet } from '@/framework/documents';
import { SignsOn } from '@/framework/screens/statusStrip';
import { SafeAreaService } from '@/framework/toasts/SafeAreaService';
import { FootRoom } from '@/store/components/common/Layout/FootRoom';
import { TOAST_TYPE_CONFIG } from '@/store/components/common/Toast/host/TOAST_TYPE_CONFIG';
import { ToastHost } from '@/store/components/common/Toast/ToastHost';

import { BarcodeScannerModal } from '../BarcodeScanner/BarcodeScannerModal';
import { SearchField } from './SearchField';

export type SearchMode = 'closed' | 'open' | 'scanning';

/** What a bar gives the search that it opens. */
export interface OpenSearch {
  sheet: Sheet;
  mode: SearchMode;
  setMode: (mode: SearchMode) => void;
}

interface SearchPanelProps extends OpenSearch {
  term: string;
  onType: (text: string) => void;
  /** Gets what is typed, or a scanned code. */
  onSubmit: (text: string) => void;
  onScan?: () => void;
  /** Shows the cart where no barcodes are scanned. */
  hasCart?: boolean;
  /** What lies below the field. */
  children: ReactNode;
}

/** A search over the whole screen, which slides in from above. Whoever opens something from it closes it at once. */
export function SearchPanel({ sheet, mode, setMode, term, ...props }: SearchPanelProps) {
  const { onType, onSubmit, onScan, hasCart, children } = props;
  const isScanning = mode === 'scanning';
  const input = useRef<TextInput>(null);
  const above = -(windowSize().height + 80);
  const [offset] = useState(() => new Animated.Value(above));

  useEffect(() => {
    if (isScanning) return;
    slideTo(offset, 0).start();
    // An Android phone shows no keyboard for a window that is still opening.
    const focus = setTimeout(() => input.current?.focus(), 500);
    return () => clearTimeout(focus);
  }, [offset, isScanning]);

  const bar = sheet.containerWrapperModal?.backgroundColor;
  const clear =
    systemName === 'ios' ? sheet.containerModalIos : { marginTop: SafeAreaService.getInsets().top };

  const screen = use(NavigationContext);
  const close = useEffectEvent(() => setMode('closed'));
  useEffect(() => screen?.addListener('blur', () => close()), [screen]);

  function goBack() {
    Keyboard.dismiss();
    slideTo(offset, above).start(({ finished }) => finished && setMode('closed'));
  }

  return (
    <Modal
      accessibilityLabel="Buscar"
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={goBack}
    >
      <Animated.View
        style={[sheet.container, styles.panel, { transform: [{ translateY: offset }] }]}
        accessibilityViewIsModal
      >
        <SignsOn ground={bar} />
        <View style={[styles.strip, { height: clear?.marginTop, backgroundColor: bar }]} />
        <KeyboardAvoidingView behavior="padding" style={styles.panel}>
          <FootRoom style={[sheet.containerModal, clear]}>
            <SearchField
              sheet={sheet}
              inputRef={input}
              term={term}
              hasCart={hasCart}
              onType={onType}
              onSubmit={() => onSubmit(term)}
              onScan={() => {
                onScan?.();
                setMode('scanning');
              }}
              onBack={goBack}
            />
            {children}
            {/* The app's own toasts would lie beneath, such as that of a product which was added just before. */}
            <ToastHost config={TOAST_TYPE_CONFIG} />
          </FootRoom>
        </KeyboardAvoidingView>
      </Animated.View>
      {/* Within the search's modal, since an iPhone opens a second one only from within the first. */}
      <BarcodeScannerModal
        visible={isScanning}
        onClose={() => setMode('open')}
        onCodeScanned={onSubmit}
      />
    </Modal>
  );
}

const slideTo = (offset: Animated.Value, toValue: number) =>
  Animated.timing(offset, {
    toValue,
    duration: prefersLessMotion() ? 0 : 800,
    useNativeDriver,
  });

const styles = StyleSheet.create({
  panel: { height: '100%' },
  /** Behind the status bar, in the colour of the bar below. */
  strip: { position: 'absolute', top: 0, left: 0, right: 0 },
});
