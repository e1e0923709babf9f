import { View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { VariantInput } from '@/store/components/common/InputVariants/VariantInput';
import { LiveText, Text } from '@/store/components/common/primitives';

import { passport } from './ageForm';

interface DocumentNumberInputProps {
  documentNumber?: string;
  /** Until it is chosen there is nothing to type. */
  documentType?: string;
  handleInputChange: (field: 'documentNumber', value: string) => void;
  errorMessage?: string;
  styles: Sheet;
  onFocus: () => void;
}

export function DocumentNumberInput(props: DocumentNumberInputProps) {
  const { documentNumber, documentType, handleInputChange, errorMessage, styles, onFocus } = props;
  return (
    <>
      <Text style={styles.label}>*Número de identificación</Text>
      <View style={[styles.box, !documentType && styles.waitingBox]}>
        <VariantInput
          field={{
            placeholder: 'Número de identificación',
            styles,
            isInvalid: !!errorMessage,
            value: documentNumber,
            onChangeText: (text) => handleInputChange('documentNumber', text),
          }}
          styles={styles.input}
          placeholder="Escribe el número del documento"
          placeholderTextColor={styles.placeholder?.color}
          editable={!!documentType}
          keyboardType={documentType === passport ? 'default' : 'number-pad'}
          autoCapitalize="characters"
          autoCorrect={false}
          returnKeyType="done"
          onFocus={onFocus}
        />
      </View>
      <LiveText style={styles.error}>{errorMessage}</LiveText>
    </>
  );
}
