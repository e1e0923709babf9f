/*
 * Shows the save button at the foot of the form, with one line above it. While something is
 * missing, that line is a button that scrolls to the first such field, and saving is disabled.
 * Otherwise it holds the message from useSaveMyData. A press on save goes through the form's
 * handleSubmit, which passes the form's data and the unsaved changes to save.
 */
import { StyleSheet } from 'react-native';

import { FootRoom } from '@/store/components/common/Layout/FootRoom';
import { Button, LiveText, Text } from '@/store/components/common/primitives';
import { colours, corners, texts, touchSize } from '@/theme/looks';

import { useForm } from './FormProvider';
import { useSaveMyData } from './useSaveMyData';
import { whatIsMissing } from './whatIsMissing';

/** The button that saves the form, and over it what keeps it from that or what came of it. */
export function SaveBar() {
  const form = useForm();
  const { isSaving, whatNow, save } = useSaveMyData();
  // Worked out anew in every render, so the button opens up as soon as the last gap in the form is
  // filled.
  const missing = whatIsMissing(form);

  return (
    <FootRoom style={styles.bar}>
      {missing ? (
        <Button
          style={styles.missing}
          accessibilityHint="Lleva a ese campo"
          onPress={() => form.sight.show(missing.first)}
        >
          <Text style={styles.missingText}>{missing.text}</Text>
        </Button>
      ) : (
        <LiveText style={whatNow && styles.whatNow}>{whatNow}</LiveText>
      )}
      <Button
        style={[styles.save, missing && styles.waiting]}
        accessibilityLabel="Guardar cambios"
        disabled={!!missing}
        isLoading={isSaving}
        onPress={form.handleSubmit(save)}
      >
        <Text style={[styles.saveText, missing && styles.waitingText]}>Guardar cambios</Text>
      </Button>
    </FootRoom>
  );
}

/**
 * waiting and waitingText follow save and saveText in their style arrays and override just the
 * colours, so the button keeps its size when it is disabled.
 */
const styles = StyleSheet.create({
  bar: {
    paddingTop: 8,
    paddingBottom: 12,
    paddingHorizontal: '5%',
    borderTopWidth: 1,
    borderColor: colours.line,
    backgroundColor: colours.ground,
  },
  missing: { justifyContent: 'center', minHeight: 32 },
  missingText: { ...texts.secondary, textAlign: 'center' },
  whatNow: { ...texts.secondary, color: colours.text, textAlign: 'center', paddingBottom: 8 },
  save: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: touchSize + 2,
    borderRadius: corners.button,
    backgroundColor: colours.choice,
  },
  saveText: { ...texts.body, fontFamily: 'Montserrat-Bold', color: colours.ground },
  waiting: { backgroundColor: '#E3E3E3' },
  waitingText: { color: '#7E7E7E' },
});
