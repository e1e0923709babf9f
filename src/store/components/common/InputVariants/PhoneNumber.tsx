/*
 * Lays out a label above a box with the flag, the dialling code and the input, and colours the box
 * by the state of the field. The flag, code and arrow are plain decoration: nothing here adds +57
 * to the value that the form receives.
 */
import { View } from 'react-native';

import { useStyleguide } from '@/framework/styles/StyleguideProvider';

import { Icons, Text } from '../primitives';

import type { InputVariantProps } from './InputVariantProps';
import { VariantInput } from './VariantInput';

/** A Colombian phone number. The country's code is only shown: the value is what is typed. */
export function PhoneNumber(props: InputVariantProps) {
  const { placeholder, styles, isInvalid, value } = props;
  const { palette } = useStyleguide().theme;
  // An error goes before a filled field; with neither, undefined leaves the sheet's own border.
  const borderColor = isInvalid ? palette.error.main : value ? palette.success.main : undefined;
  return (
    <View>
      <Text style={styles.placeholder}>{placeholder}</Text>
      <View style={[styles.inputContainer, borderColor && { borderColor }]}>
        <Text style={styles.flag}>🇨🇴</Text>
        <Text style={styles.code}>+57</Text>
        <Icons.ArrowDown />
        <VariantInput
          field={props}
          styles={styles.input}
          keyboardType="phone-pad"
          autoComplete="tel-national"
        />
      </View>
    </View>
  );
}
