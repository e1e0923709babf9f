import { useState } from 'react';
import { View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { Button, LiveText, Text } from '@/store/components/common/primitives';

import { ClosedSelect } from '../Places/ClosedSelect';
import { documentTypes } from './ageForm';

interface DocumentTypeInputProps {
  documentType?: string;
  handleInputChange: (field: 'documentType', value: string) => void;
  errorMessage?: string;
  styles: Sheet;
}

/** Which document the customer proves their age with. The list opens below the field. */
export function DocumentTypeInput(props: DocumentTypeInputProps) {
  const { documentType = '', handleInputChange, errorMessage, styles } = props;
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Text style={styles.label}>*Tipo de documento</Text>
      <ClosedSelect
        label="Tipo de documento"
        value={documentType}
        isOpen={isOpen}
        style={styles}
        onPress={() => setIsOpen(!isOpen)}
      />
      {isOpen && (
        <View style={styles.options} role="radiogroup" aria-label="Tipo de documento">
          {documentTypes.map((type) => (
            <Button
              key={type}
              style={styles.option}
              accessibilityRole="radio"
              aria-checked={type === documentType}
              onPress={() => {
                setIsOpen(false);
                handleInputChange('documentType', type);
              }}
            >
              <Text style={type === documentType ? styles.chosenOptionText : styles.optionText}>
                {type}
              </Text>
            </Button>
          ))}
        </View>
      )}
      <LiveText style={styles.error}>{errorMessage}</LiveText>
    </>
  );
}
