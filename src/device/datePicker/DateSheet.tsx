/*
 * Shows a modal sheet that keeps the date under the wheels in its own state. Each turn changes
 * that state alone; the button hands it to onPick and then closes. A press on the ground or the
 * system's request to close ends it without a pick. Whoever renders the sheet has to unmount it in
 * onClose, and the next mounting begins at start again.
 */
import DateTimePicker from '@react-native-community/datetimepicker';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Modal } from '../modal';

interface DateSheetProps {
  /**
   * Read at mounting only: a later change doesn't move the wheels.
   */
  start: Date;
  minimum: Date;
  maximum: Date;
  label: string;
  /**
   * Gets the date as the wheels gave it, time of day included; cutting it to a day is left to the
   * caller.
   */
  onPick: (date: Date) => void;
  /**
   * Called after a pick too, so it doesn't mean that the choice was given up.
   */
  onClose: () => void;
}

/** Wheels for a date at the bottom of the screen. Nothing is chosen until the button says so. */
export function DateSheet(props: DateSheetProps) {
  const { start, minimum, maximum, label, onPick, onClose } = props;
  const [date, setDate] = useState(start);
  return (
    <Modal transparent animationType="fade" onRequestClose={onClose}>
      <Pressable
        style={styles.ground}
        accessibilityRole="button"
        accessibilityLabel="Cerrar"
        onPress={onClose}
      />
      <View style={styles.sheet}>
        <Text style={styles.title} accessibilityRole="header">
          {label}
        </Text>
        <DateTimePicker
          value={date}
          minimumDate={minimum}
          maximumDate={maximum}
          mode="date"
          display="spinner"
          locale="es-CO"
          themeVariant="light"
          style={styles.wheels}
          onValueChange={(_event, chosen) => setDate(chosen)}
        />
        <TouchableOpacity
          style={styles.button}
          accessibilityRole="button"
          onPress={() => {
            // If the wheels were never turned, this picks start itself.
            onPick(date);
            onClose();
          }}
        >
          <Text style={styles.buttonText}>Listo</Text>
        </TouchableOpacity>
      </View>
    </Modal>
  );
}

/**
 * The ground takes the height that the sheet leaves, and the sheet reaches 16 up into it, as far
 * as its corners are round.
 */
const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: 'rgba(0,0,0,0.5)' },
  sheet: {
    // Over the ground, so that it shows behind the round corners.
    marginTop: -16,
    padding: 16,
    paddingBottom: 40,
    gap: 8,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: '#FFFFFF',
  },
  title: { fontFamily: 'Montserrat-Bold', fontSize: 16, color: '#1D1D1B' },
  // They have a width of their own.
  wheels: { alignSelf: 'center' },
  button: {
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: '#E30613',
  },
  buttonText: { fontFamily: 'Montserrat-Bold', fontSize: 14, color: '#FFFFFF' },
});
