import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { settings } from '@/device/settings';
import { documentNames } from '@/state/customer/documentNames';
import { DividerLine } from '@/store/components/common/Layout/DividerLine';
import { Button, Link, Text } from '@/store/components/common/primitives';
import { colours, corners, texts, touchSize } from '@/theme/looks';

import { FormCheck } from './FormCheck';
import { FormDate } from './FormDate';
import { FormInput } from './FormInput';
import { FormPicker } from './FormPicker';
import { useForm } from './FormProvider';
import { FormRadio } from './FormRadio';
import { formStyles } from './formStyles';
import { MembershipBanner } from './MembershipBanner';
import { useSaveMyData } from './useSaveMyData';
import { whatIsMissing } from './whatIsMissing';

const genders: Record<string, string> = { M: 'Masculino', F: 'Femenino' };
const codeOf = (name: string) =>
  Object.keys(documentNames).find((code) => documentNames[code] === name) ?? '';

/** Who the customer is and how they are reached. What else belongs to the screen stands below the fields. */
export function Form({ children }: { children?: ReactNode }) {
  const form = useForm();
  const { bottom } = useSafeAreaInsets();
  const { formData, editableInputs, departments, cities, scroll, sight, userType } = form;
  const { handleInputChange, handleSubmit, setShowValidate } = form;
  const { isSaving, whatNow, save } = useSaveMyData();
  const missing = whatIsMissing(form);
  const isMember = userType === 'QP';
  const { cqp, documentType, gender, department } = formData;

  return (
    <View style={styles.form}>
      <ScrollView
        ref={scroll}
        style={styles.form}
        contentContainerStyle={styles.card}
        nestedScrollEnabled
        // Else the first tap on a field only closes the keyboard.
        keyboardShouldPersistTaps="handled"
      >
        <MembershipBanner />

        <SectionTitle>Datos personales</SectionTitle>
        <FormInput
          name="firstName"
          label="Nombres"
          placeholder="Escribe tu primer nombre"
          autoComplete="given-name"
          autoCapitalize="words"
          next="firstLastName"
          validation
          isRequired
        />
        <FormInput
          name="firstLastName"
          label="Primer apellido"
          placeholder="Escribe tu primer apellido"
          autoComplete="family-name"
          autoCapitalize="words"
          next="secondLastName"
          validation
          isRequired
        />
        <FormInput
          name="secondLastName"
          label="Segundo apellido"
          autoCapitalize="words"
          next="documentNumber"
        />
        <FormPicker
          name="documentType"
          label="Tipo de documento"
          options={Object.values(documentNames)}
          value={documentNames[documentType] ?? documentType}
          onChange={(name) => handleInputChange('documentType', codeOf(name))}
        />
        <FormInput
          name="documentNumber"
          label="Número Documento"
          placeholder="Cedula"
          keyboardType={documentType === 'CC' ? 'number-pad' : 'default'}
          validation
          // Who can type it needs no other way.
          actionText={
            editableInputs.documentNumber ? undefined : 'Pulsa aqui para modificar este campo'
          }
          actionLink={() => setShowValidate(true)}
        />
        <FormPicker
          name="gender"
          label="Género"
          options={Object.values(genders)}
          value={genders[gender] ?? ''}
        />
        <FormDate name="birthDate" label="Fecha de nacimiento" />
        <Text style={styles.note}>
          <Text style={styles.noteTitle}>Nota:</Text>
          {
            ' ¿Alguno de tus datos de identificación no coincide? solicita la modificación con tu copia del documento de identidad '
          }
          <Link href="/pqr" text="aquí" style={{ text: styles.noteLink }} />
        </Text>

        <SectionTitle>Datos de contacto</SectionTitle>
        <FormInput
          name="email"
          label="Correo electrónico"
          placeholder="Ej. nombre@correo.com"
          keyboardType="email-address"
          autoCapitalize="none"
          validation
        />
        <FormInput
          name="phone"
          label="Número de celular"
          placeholder="Ej. 123-456-7890"
          keyboardType="phone-pad"
          autoComplete="tel-national"
          validation
          isRequired
        />
        {cqp && (
          <>
            <FormPicker
              name="department"
              label="Departamento"
              options={departments}
              value={department}
              isRequired
            />
            <FormPicker
              name="city"
              label="Ciudad"
              options={cities}
              value={formData.city}
              disabled={!department}
              isRequired
            />
          </>
        )}
        <FormInput
          name="address"
          label="Dirección de contacto"
          placeholder="Ej. Calle 99 # 56-12"
          autoComplete="street-address"
          autoCapitalize="words"
          visible={cqp}
          validation
          isRequired
        />
        <FormRadio
          name="cqp"
          label="¿Deseas ser cliente Puntos Norvanta?"
          options={[
            { value: true, label: 'Si' },
            { value: false, label: 'No' },
          ]}
          layout="row"
          visible={!isMember}
          isRequired
          questionInfo
          descriptionQuestionInfo="Siendo Cliente Puntos Norvanta, podrás acceder a cupones exclusivos, descuentos, sorteos, acumular Puntos Norvanta por tus compras y usarlos como parte de pago en las compras que realices."
        />
        <FormCheck
          name="privacityCheck"
          text="Acepto la *Política de privacidad* de Norvanta S.A"
          href="/data_privacy"
          isRequired
        />
        <FormCheck
          name="personalDataCheck"
          text="He leído y acepto el Aviso de Privacidad y con este ser parte del programa Puntos Norvanta."
          visible={!isMember && cqp}
          isRequired
          hasTooltip
          descriptionTooltip="Te invitamos a conocer todos los beneficios que tiene ser Cliente Puntos Norvanta."
        />
        <FormCheck
          name="termsAndConditionsCheck"
          text={`Acepto los *Términos y condiciones* de ${settings.NORVANTA_STORE_NAME}`}
          href="/data_privacy"
          isRequired
        />
        {children}
      </ScrollView>

      <View style={[styles.foot, { paddingBottom: 12 + bottom }]}>
        {missing ? (
          <Button
            style={styles.missing}
            accessibilityHint="Lleva a ese campo"
            onPress={() => sight.show(missing.first)}
          >
            <Text style={styles.missingText}>{missing.text}</Text>
          </Button>
        ) : (
          <Text style={whatNow && styles.whatNow} accessibilityLiveRegion="polite">
            {whatNow}
          </Text>
        )}
        <Button
          style={[styles.save, missing && styles.waiting]}
          accessibilityLabel="Guardar cambios"
          disabled={!!missing}
          isLoading={isSaving}
          onPress={handleSubmit(save)}
        >
          <Text style={[styles.saveText, missing && styles.waitingText]}>Guardar cambios</Text>
        </Button>
      </View>
    </View>
  );
}

const SectionTitle = ({ children }: { children: string }) => (
  <>
    <Text style={formStyles.title} accessibilityRole="header">
      {children}
    </Text>
    <DividerLine style="divider-user-data" />
  </>
);

const styles = StyleSheet.create({
  form: { flex: 1 },
  card: {
    alignSelf: 'center',
    width: '90%',
    paddingVertical: 16,
    backgroundColor: colours.ground,
  },
  note: { ...texts.secondary, lineHeight: 18, marginBottom: 24 },
  noteTitle: { fontFamily: 'Montserrat-ExtraBold' },
  noteLink: { color: colours.choice, textDecorationLine: 'underline' },
  foot: {
    paddingTop: 8,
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
