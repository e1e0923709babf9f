import { type LayoutChangeEvent, ScrollView, View } from 'react-native';

import { useStyles } from '@/framework/styles/useStyles';
import { icons } from '@/store/components/common/Icons/icons';
import { FootRoom } from '@/store/components/common/Layout/FootRoom';
import { Button, LiveText, Text } from '@/store/components/common/primitives';
import { SheetGround } from '@/store/components/common/Sheet/SheetGround';
import { SheetRoom } from '@/store/components/common/Sheet/SheetRoom';
import { useFieldInSight } from '@/store/components/common/StoreForm/useFieldInSight';
import { colours } from '@/theme/looks';

import { type AgeField, ageFields } from './ageForm';
import { BirthDateInput } from './BirthDateInput';
import { DocumentNumberInput } from './DocumentNumberInput';
import { DocumentTypeInput } from './DocumentTypeInput';
import { TermsInput } from './TermsInput';
import { useAgeForm } from './useAgeForm';

interface ModalValidationAgeProps {
  isVisible: boolean;
  /** The platform has taken down that the customer is an adult. */
  onSuccessValidationAge: () => void;
  onCancel: () => void;
}

const title = 'Hemos encontrado productos con restricción de edad en tu listado';
const reason =
  'Las bebidas alcohólicas y productos con nicotina\nestán prohibidos para menores de edad.';
const failure = 'No pudimos guardar tu confirmación. Toca "Confirmar" para intentarlo de nuevo.';

/** Has the customer say that they are an adult. */
export function ModalValidationAge(props: ModalValidationAgeProps) {
  const { isVisible, onSuccessValidationAge, onCancel } = props;
  const sheet = useStyles('modal-validation-age');
  const form = useAgeForm(onSuccessValidationAge);
  const { values, errors, handleInputChange } = form;
  const { scroll, onPlace, onFocus } = useFieldInSight(ageFields.find((field) => errors[field]));
  const place = (field: AgeField) => ({
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => onPlace(field, nativeEvent.layout.y),
  });

  return (
    <SheetGround isOpen={isVisible} title={title} animationType="slide" onClose={onCancel}>
      <SheetRoom>
        <FootRoom style={sheet.card}>
          <ScrollView
            ref={scroll}
            style={sheet.scroll}
            contentContainerStyle={sheet.content}
            // Else the first tap on a list only closes the keyboard.
            keyboardShouldPersistTaps="handled"
          >
            <Button style={sheet.close} accessibilityLabel="Cerrar" onPress={onCancel}>
              <icons.CloseModal stroke={colours.quiet} />
            </Button>
            <Text style={sheet.title} accessibilityRole="header">
              {title}
            </Text>
            <Text style={sheet.text}>{reason}</Text>
            <View style={sheet.divider} />
            <Text style={sheet.subtitle} accessibilityRole="header">
              Confirma tu edad
            </Text>
            <View {...place('documentType')}>
              <DocumentTypeInput
                documentType={values.documentType}
                handleInputChange={handleInputChange}
                errorMessage={errors.documentType}
                styles={sheet}
              />
            </View>
            <View {...place('documentNumber')}>
              <DocumentNumberInput
                documentNumber={values.documentNumber}
                documentType={values.documentType}
                handleInputChange={handleInputChange}
                errorMessage={errors.documentNumber}
                styles={sheet}
                onFocus={() => onFocus('documentNumber')}
              />
            </View>
            <View {...place('birthDate')}>
              <BirthDateInput
                birthDate={values.birthDate}
                setBirthDate={handleInputChange}
                errorMessage={errors.birthDate}
                styles={sheet}
              />
            </View>
            <View {...place('termsAccepted')}>
              <TermsInput
                termsAccepted={values.termsAccepted}
                handleInputChange={handleInputChange}
                errorMessage={errors.termsAccepted}
                styles={sheet}
              />
            </View>
          </ScrollView>

          <View style={sheet.foot}>
            <LiveText style={form.hasFailed && sheet.failure}>{form.hasFailed && failure}</LiveText>
            <View style={sheet.buttons}>
              <Button style={sheet.cancel} onPress={onCancel}>
                <Text style={sheet.cancelText} maxFontSizeMultiplier={1.3}>
                  Cancelar
                </Text>
              </Button>
              <Button
                style={sheet.confirm}
                accessibilityLabel="Confirmar"
                isLoading={form.isSending}
                onPress={form.handleConfirm}
              >
                <Text style={sheet.confirmText} maxFontSizeMultiplier={1.3}>
                  Confirmar
                </Text>
              </Button>
            </View>
          </View>
        </FootRoom>
      </SheetRoom>
    </SheetGround>
  );
}
