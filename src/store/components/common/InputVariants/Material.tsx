/*
 * Draws the placeholder as a visible label inside the bordered box, and hands all its props on to
 * the shared input, which reads value and handlers from them.
 */
import { View } from 'react-native';

import { Text } from '../primitives';

import type { InputVariantProps } from './InputVariantProps';
import { VariantInput } from './VariantInput';

/** A text with its label in the same box. */
export function Material(props: InputVariantProps) {
  const { placeholder, styles } = props;
  return (
    <View style={styles.inputContainer}>
      <Text style={styles.placeholder}>{placeholder}</Text>
      <VariantInput field={props} styles={styles.input} />
    </View>
  );
}
