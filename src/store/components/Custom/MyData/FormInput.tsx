/*
 * Draws a text field of the personal data form, with its label, an optional hint and the foot
 * below. The text lives in the form context: typing sends it there and the new formData comes back
 * as the value. The field also hands its native input to the context, so that the keyboard's
 * button of one field can move the focus to another. Its position and focus are reported to the
 * context too, to keep it in sight above the keyboard.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { FieldName } from '@/state/myData/UserFormData';
import { Input, Text } from '@/store/components/common/primitives';
import type { InputProps } from '@/store/components/common/primitives/Input';
import { colours, frameless } from '@/theme/looks';

import { type FieldAction, FieldFoot } from './FieldFoot';
import { useForm } from './FormProvider';
import { formStyles } from './formStyles';
import { Hint, HintBadge } from './Hint';

interface FormInputProps extends Omit<InputProps, 'value' | 'styles'>, FieldAction {
  name: FieldName;
  label?: string;
  style?: StyleProp<ViewStyle>;
  /** Has the field say what is wrong while one types. */
  validation?: unknown;
  /**
   * Adds the star to the label; nothing is checked by it here.
   */
  isRequired?: boolean;
  visible?: boolean;
  /** The field to which the keyboard's button leads. */
  next?: FieldName;
}

/** A line to type. */
export function FormInput(props: FormInputProps) {
  const { name, label, style, validation, isRequired, visible = true, next, ...others } = props;
  // The action goes to the foot, not to the input. What remains in input is spread after the
  // keyboard defaults and before the value and handlers, so a caller can replace returnKeyType but
  // not value, editable or onChangeText.
  const { actionText, actionLink, ...input } = others;
  const { formData, errors, editableInputs, handleInputChange, validateField } = useForm();
  const { sight, keepInput, focus } = useForm();
  const [isHintOpen, setHintOpen] = useState(false);
  // Stands below the hooks because React needs the same hooks in every render, hidden or not.
  if (!visible) return null;

  const isLocked = editableInputs[name] === false;
  // Stricter than isLocked: a next field without an entry in editableInputs is not led to. If next
  // is locked or absent, the button reads "done" and submitting blurs the field.
  const goesOn = next && editableInputs[next];
  return (
    <View
      style={[actionText && styles.aboveNext, style]}
      onLayout={({ nativeEvent }) => sight.onPlace(name, nativeEvent.layout.y)}
    >
      <Text style={formStyles.label}>
        {label}
        {isRequired && <Text style={formStyles.star}> *</Text>}
      </Text>
      <View
        style={[
          formStyles.box,
          isLocked && formStyles.lockedBox,
          errors[name] && formStyles.wrongBox,
        ]}
      >
        <Input
          accessibilityLabel={label}
          placeholderTextColor={colours.quiet}
          autoCorrect={false}
          returnKeyType={goesOn ? 'next' : 'done'}
          submitBehavior={goesOn ? 'submit' : 'blurAndSubmit'}
          onSubmitEditing={() => goesOn && focus(next)}
          {...input}
          componentRef={(typed) => keepInput(name, typed)}
          styles={[formStyles.text, styles.input, isLocked && formStyles.lockedText]}
          value={String(formData[name] ?? '')}
          editable={!isLocked}
          onFocus={() => sight.onFocus(name)}
          onChangeText={(text) => {
            handleInputChange(name, text);
            // The order matters, since handleInputChange clears the error that this call may set.
            // It checks the fresh text, not the formData of this render.
            if (validation) validateField(name, text);
          }}
        />
        {name === 'address' && (
          <HintBadge
            label={label ?? ''}
            isOpen={isHintOpen}
            onPress={() => setHintOpen(!isHintOpen)}
          />
        )}
      </View>
      {isHintOpen && (
        <Hint
          arrow="up"
          arrowStyle={styles.belowBadge}
          text="Esta es la dirección registrada en Puntos Norvanta"
        />
      )}
      <FieldFoot name={name} actionText={actionText} actionLink={actionLink} />
    </View>
  );
}

const styles = StyleSheet.create({
  input: {
    flex: 1,
    alignSelf: 'stretch',
    paddingVertical: 8,
    paddingHorizontal: 12,
    ...frameless,
  },
  /** The action below a field reaches over the next one's label. */
  aboveNext: { zIndex: 1 },
  belowBadge: { alignSelf: 'flex-end', marginRight: 16 },
});
