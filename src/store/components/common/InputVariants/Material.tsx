import { View } from 'react-native';

import { Text } from '../primitives';

import type { InputVariantProps } from './InputVariantProps';
import { VariantInput } from './VariantInput';

/** A text with its label in the same box. */
export function Material(props: InputVariantProps) {
  const { placeholder, styles, isInvalid, value, onChangeText, onBlur, componentRef } = props;
  return (
    <View style={styles.inputContainer}>
      <Text style={styles.placeholder}>{placeholder}</Text>
      <VariantInput
        componentRef={componentRef}
        styles={styles.input}
        label={placeholder}
        isInvalid={isInvalid}
        value={value}
        onChangeText={onChangeText}
        onBlur={onBlur}
      />
    </View>
  );
}
