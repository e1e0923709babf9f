/*
 * Lays the search over the whole screen as one sliding panel with a field, suggested products and
 * term lists, and nests the barcode scanner inside the same modal. What is typed goes to
 * `useSuggestions` and comes back as `term` and `products`. A typed term, a scanned code and a
 * pressed product all end in `submitSearch`, while a term from the lists goes through
 * `onSubmitRecentSearches`. The parent owns `isScanning`, which shows the scanner and also decides
 * whether the panel slides in and takes the focus.
 */
import { useEffect, useRef, useState } from 'react';
import {
  Animated,
  Keyboard,
  KeyboardAvoidingView,
  ScrollView,
  StyleSheet,
  type TextInput,
  View,
} from 'react-native';

import { Modal } from '@/device/modal';
import { prefersLessMotion, useNativeDriver } from '@/device/motion';
import { systemName } from '@/device/platform';
import { windowSize } from '@/device/window';
import { useCommons } from '@/framework/commerce/useCommons';
import type { Sheet } from '@/framework/documents';
import { logMarketingEvent } from '@/framework/telemetry/logMarketingEvent';
import { SafeAreaService } from '@/framework/toasts/SafeAreaService';
import { addVarToString } from '@/framework/utilities/addVarToString';
import { useIsExpress } from '@/state/store/useIsExpress';

import { BarcodeScannerModal } from '../BarcodeScanner/BarcodeScannerModal';
import { SearchField } from './SearchField';
import type { SearchInputNode } from './SearchInputNode';
import { MachineConfig } from './searchTerms';
import { SuggestedProducts } from './SuggestedProducts';
import { TermLists } from './TermLists';
import { useSuggestions } from './useSuggestions';

interface SearchModalProps extends Pick<SearchInputNode['props'], 'redirectTo' | 'setData'> {
  sheet: Sheet;
  isScanning: boolean;
  setScanning: (isScanning: boolean) => void;
  /**
   * Choosing something calls this at once, going back calls it only when the panel has slid out.
   */
  onClose: () => void;
}

/** The search over the whole screen. It slides in from above, and a term that is chosen closes it at once. */
export function SearchModal({ sheet, redirectTo, setData, ...props }: SearchModalProps) {
  const { isScanning, setScanning, onClose } = props;
  const { Navigation, StateMachine } = useCommons();
  const isExpress = useIsExpress();
  const { term, type, products, isLoading } = useSuggestions();
  const input = useRef<TextInput>(null);
  const { height } = windowSize();
  // The 80 on top of the window's height puts the whole panel out of sight: a window 800 high
  // starts it at -880.
  const above = -(height + 80);
  // The initializer runs on the first render only, so one value lasts for the life of the modal. A
  // new one on each render would throw the panel back above the screen.
  const [offset] = useState(() => new Animated.Value(above));

  // Runs on opening and again when the scanner closes. The second slide goes from 0 to 0 and moves
  // nothing, but the field gets its focus back.
  useEffect(() => {
    if (isScanning) return;
    slideTo(offset, 0).start();
    // An Android phone shows no keyboard for a window that is still opening.
    const focus = setTimeout(() => input.current?.focus(), 500);
    // Cancels a focus still pending when scanning starts or the search closes, so that no keyboard
    // comes up over the scanner.
    return () => clearTimeout(focus);
  }, [offset, isScanning]);

  function openList(text: string) {
    // Encoding keeps the term in one piece within the query: "pan & queso" becomes
    // "pan%20%26%20queso", where a bare "&" would end the parameter.
    const path = addVarToString(redirectTo, { term: encodeURIComponent(text) });
    // Some bars name the express store's list themselves.
    Navigation.linkTo(isExpress && !path.startsWith('/vrumo/') ? `/vrumo${path}` : path);
  }

  /** A suggested product has opened its own page: its name counts as a search all the same. */
  function submitSearch(text: string, fromProductCard = false) {
    // An empty text, such as the name of a product without one, falls back to what is typed.
    const searched = text || term;
    setData?.([]);
    logMarketingEvent('af_search', { af_search_string: searched });
    if (!fromProductCard) openList(searched);
    onClose();
    // A term of blanks alone is not kept among the recent searches. Any other is stored as it was
    // typed, not trimmed.
    if (searched.trim()) {
      StateMachine.send(MachineConfig.machineName, 'SEARCH_RECENT', { searchRecent: searched });
    }
  }

  // For a term from the lists. Unlike `submitSearch`, this neither logs a search nor sends
  // SEARCH_RECENT itself.
  function onSubmitRecentSearches(text: string) {
    setData?.([]);
    openList(text);
    onClose();
  }

  function scan() {
    logMarketingEvent('af_open_scanner');
    setScanning(true);
  }

  // `onClose` waits for the end of the slide, so that the way out is seen. If another animation of
  // `offset` interrupts it, `finished` is false and the search stays open.
  function goBack() {
    Keyboard.dismiss();
    slideTo(offset, above).start(({ finished }) => finished && onClose());
  }

  // On iOS the sheet gives the room at the top, elsewhere the safe area's inset does.
  const isIPhone = systemName === 'ios';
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
        <KeyboardAvoidingView behavior="padding" style={styles.panel}>
          <View
            style={[
              sheet.containerModal,
              isIPhone ? sheet.containerModalIos : { marginTop: SafeAreaService.getInsets().top },
            ]}
          >
            <SearchField
              sheet={sheet}
              inputRef={input}
              term={term}
              onType={type}
              onSubmit={() => submitSearch(term)}
              onScan={scan}
              onBack={goBack}
            />
            <ScrollView
              // Longer than the screen, so that a drag puts the keyboard away whatever it shows.
              contentContainerStyle={{ minHeight: height + (isIPhone ? 0 : 50) }}
              keyboardShouldPersistTaps="handled"
              keyboardDismissMode="on-drag"
            >
              <SuggestedProducts
                sheet={sheet}
                products={products}
                isLoading={isLoading}
                onSubmit={submitSearch}
              />
              <TermLists
                sheet={sheet}
                hasProducts={products.length > 0}
                onSubmitRecentSearches={onSubmitRecentSearches}
              />
            </ScrollView>
          </View>
        </KeyboardAvoidingView>
      </Animated.View>
      {/* Inside, since an iPhone opens a second one only from within the first. */}
      <BarcodeScannerModal
        visible={isScanning}
        onClose={() => setScanning(false)}
        onCodeScanned={(code) => submitSearch(code)}
      />
    </Modal>
  );
}

/**
 * Gives back an animation that has not begun: the caller has to call `start`, and can pass it a
 * callback for the end. With less motion the duration is 0, and the panel is in place at once.
 */
const slideTo = (offset: Animated.Value, toValue: number) =>
  Animated.timing(offset, {
    toValue,
    duration: prefersLessMotion() ? 0 : 800,
    useNativeDriver,
  });

const styles = StyleSheet.create({ panel: { height: '100%' } });
