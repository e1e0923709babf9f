/*
 * Asks a question of the personal data form and offers its answers as radio buttons. The chosen
 * answer is not kept here: it is whichever option equals the field's value in the form context,
 * and a press sends a new value there. Local state holds no more than whether the explanation is
 * open. One field, "cqp", also changes another when it is declined.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { FieldName, FieldValue } from '@/state/myData/UserFormData';
import { DividerLine } from '@/store/components/common/Layout/DividerLine';
import { Button, Text } from '@/store/components/common/primitives';
import theme from '@/theme';
import { colours, texts, touchSize } from '@/theme/looks';

import { FieldFoot } from './FieldFoot';
import { useForm } from './FormProvider';
import { formStyles } from './formStyles';
import { Hint, HintBadge } from './Hint';

interface FormRadioProps {
  name: FieldName;
  /**
   * Serves as the visible question and as the name of the radio group and of its hint for a screen
   * reader.
   */
  label: string;
  /** Stands above the customer's e-mail address. */
  subLabel?: string;
  /**
   * The labels double as React keys, so two options of one question must not share a label.
   */
  options: { value: FieldValue; label: string }[];
  style?: StyleProp<ViewStyle>;
  /**
   * A row sets the answers side by side, 32 apart; a column stacks them.
   */
  layout?: 'column' | 'row';
  visible?: boolean;
  /**
   * Draws the star after the question and does nothing else here.
   */
  isRequired?: boolean;
  /**
   * Any truthy value turns on the check after a choice; the rule comes from the provider's schema.
   */
  validation?: unknown;
  /** Whether there is more to say about the question: the `descriptionQuestionInfo`. */
  questionInfo?: boolean;
  /**
   * The hint's text. It has no effect without questionInfo, as then there is no badge to open the
   * hint.
   */
  descriptionQuestionInfo?: string;
}

/** A question with few answers. */
export function FormRadio(props: FormRadioProps) {
  const { name, label, subLabel, options, style, layout = 'column', visible = true } = props;
  const { isRequired, validation, questionInfo, descriptionQuestionInfo } = props;
  const { formData, editableInputs, handleInputChange, validateField, sight } = useForm();
  const [isHintOpen, setHintOpen] = useState(false);
  // Must follow the hooks, whose number and order may not change when the question is hidden or
  // shown.
  if (!visible) return null;

  function choose(value: FieldValue) {
    // Who doesn't want to be a member agrees to nothing of the programme's either.
    if (name === 'cqp' && !value) handleInputChange('personalDataCheck', false);
    // For a "cqp" of false this is the second change in one press. Both survive because the
    // provider merges each into the latest state, not into the formData of this render.
    handleInputChange(name, value);
    // Runs last, as handleInputChange removes the field's error. With the calls swapped, a message
    // would vanish at once.
    if (validation) validateField(name, value);
  }

  return (
    <View style={style} onLayout={({ nativeEvent }) => sight.onPlace(name, nativeEvent.layout.y)}>
      <View style={styles.question}>
        <Text style={[formStyles.title, styles.label]} numberOfLines={2}>
          {label}
          {isRequired && <Text style={formStyles.star}> *</Text>}
        </Text>
        {questionInfo && (
          <HintBadge label={label} isOpen={isHintOpen} onPress={() => setHintOpen(!isHintOpen)} />
        )}
      </View>
      {isHintOpen && (
        <Hint
          arrow="up"
          style={styles.hint}
          arrowStyle={styles.belowBadge}
          text={descriptionQuestionInfo}
        />
      )}
      {!!subLabel && (
        <Text style={styles.subLabel}>
          {`${subLabel}\n`}
          <Text style={styles.email}>{formData.email}</Text>
        </Text>
      )}
      <View
        style={[styles.options, layout === 'row' && styles.row]}
        role="radiogroup"
        aria-label={label}
      >
        {options.map((option) => {
          // Strict equality: a stored "true" doesn't match an option whose value is true. While
          // the stored value equals none of the options, no circle is filled.
          const isChosen = formData[name] === option.value;
          return (
            <Button
              key={option.label}
              style={styles.option}
              accessibilityRole="radio"
              accessibilityLabel={option.label}
              aria-checked={isChosen}
              onPress={() => choose(option.value)}
            >
              <View style={[styles.circle, isChosen && styles.chosenCircle]}>
                {isChosen && <View style={styles.dot} />}
              </View>
              <Text style={[styles.optionText, editableInputs[name] && { color: colours.text }]}>
                {option.label}
              </Text>
            </Button>
          );
        })}
      </View>
      <FieldFoot name={name} />
      <DividerLine style="divider-user-data" />
    </View>
  );
}

/**
 * Both circles have a radius of half their width, which makes them round: 10 for 20, and 5 for 10.
 * The ring's border of 1.5 leaves 17 inside, so the dot has 3.5 free on every side.
 */
const styles = StyleSheet.create({
  question: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  label: { flexShrink: 1, textAlign: 'center' },
  hint: { alignSelf: 'center', width: 250 },
  belowBadge: { alignSelf: 'flex-end', marginRight: 8 },
  subLabel: { ...texts.body, textAlign: 'center' },
  email: { fontFamily: 'Montserrat-Bold' },
  options: { alignItems: 'center' },
  row: { flexDirection: 'row', justifyContent: 'center', columnGap: 32 },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minWidth: touchSize,
    minHeight: touchSize,
  },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 20,
    height: 20,
    borderWidth: 1.5,
    borderColor: colours.quiet,
    borderRadius: 10,
  },
  chosenCircle: { borderColor: colours.choice, backgroundColor: colours.choice },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: colours.ground },
  optionText: { ...texts.body, fontSize: theme.fontSize[4], color: '#6B6B6B' },
});
