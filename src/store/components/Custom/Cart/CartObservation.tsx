import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { Keyboard, TouchableOpacity, View } from 'react-native';

import { systemName } from '@/device/platform';
import type { Sheet } from '@/framework/documents';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { resumeNote, writeNote } from '@/state/cart/orderNote';
import { useCartStore } from '@/state/cart/useCartStore';
import { Input, Text } from '@/store/components/common/primitives';
import { colours } from '@/theme/looks';

interface CartObservationProps {
  style: Sheet;
  /** Called when the field has come: it can lie out of sight. */
  onOpen: () => void;
}

/** What the customer wants to say about their order. It is saved by itself. */
export function CartObservation({ style: sheet, onOpen }: CartObservationProps) {
  const { hooks } = useExtension();
  const note = useCartStore((cart) => cart.note) ?? '';
  const [isOpen, setIsOpen] = useState(false);
  const [avoidsKeyboard, setAvoidsKeyboard] = useState(false);
  /** A window that changes its width lays the field out again, and moves nobody. */
  const hasCome = useRef(false);

  useEffect(() => resumeNote(hooks), [hooks]);
  useFocusEffect(useCallback(() => setIsOpen(false), []));
  useEffect(() => {
    const hidden = Keyboard.addListener('keyboardDidHide', () => setAvoidsKeyboard(false));
    return () => hidden.remove();
  }, []);

  /**
   * Called when the field gets or loses the focus. Left empty it is folded up, since an iPhone has no button that
   * closes the keyboard of a long text.
   */
  function touch() {
    if (systemName !== 'ios') return;
    if (avoidsKeyboard && !note) setIsOpen(false);
    setAvoidsKeyboard(!avoidsKeyboard || !!note);
  }

  return (
    <View style={[sheet.containerObservation, avoidsKeyboard && sheet.keyboardAvoidingView]}>
      <TouchableOpacity
        style={sheet.headerObservation}
        accessibilityRole="button"
        aria-expanded={isOpen}
        onPress={() => {
          setIsOpen(!isOpen);
          setAvoidsKeyboard(false);
          hasCome.current = false;
        }}
      >
        <Text style={sheet.titleObservation}>Observaciones del pedido</Text>
        <Text style={sheet.textObservation}>
          Escribe AQUÍ si deseas agregar alguna observación a tu pedido
        </Text>
      </TouchableOpacity>
      {isOpen && (
        <View
          onLayout={() => {
            if (!hasCome.current) onOpen();
            hasCome.current = true;
          }}
        >
          <Input
            styles={sheet.inputObservation}
            accessibilityLabel="Observaciones del pedido"
            placeholder="Por favor, traer con cuidado..."
            placeholderTextColor={colours.quiet}
            multiline
            maxLength={350}
            value={note}
            onChangeText={(text) => writeNote(text, hooks)}
            onFocus={touch}
            onBlur={touch}
          />
        </View>
      )}
    </View>
  );
}
