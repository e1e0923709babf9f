import { ScrollView, StyleSheet, View } from 'react-native';

import { settings } from '@/device/settings';
import { documentNames, documentOptions } from '@/state/customer/documentNames';
import { DividerLine } from '@/store/components/common/Layout/DividerLine';
import { Link, Text } from '@/store/components/common/primitives';
import { colours, texts } from '@/theme/looks';

import { genderNames } from './changesBy';
import { FormCheck } from './FormCheck';
import { FormDate } from './FormDate';
import { FormInput } from './FormInput';
import { FormPicker } from './FormPicker';
import { useForm } from './FormProvider';
import { FormRadio } from './FormRadio';
import { formStyles } from './formStyles';
import { MembershipBanner } from './MembershipBanner';
import { SaveBar } from './SaveBar';

const genderOptions = Object.values(genderNames);

/** Who the customer is and how they are reached. */
export function Form() {
  const { formData, editableInputs, departments, cities, scroll, ...form } = useForm();
  const { cqp, documentType, gender, department, city } = formData;
  const isMember = form.userType === 'QP';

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
          placeholder="Escribe tu segundo apellido"
          autoCapitalize="words"
          next="documentNumber"
        />
        <FormPicker
          name="documentType"
          label="Tipo de documento"
          options={documentOptions}
          value={documentNames[documentType] ?? documentType}
        />
        <FormInput
          name="documentNumber"
          label="Número Documento"
          placeholder="Cedula"
          keyboardType={documentType === 'CC' ? 'number-pad' : 'default'}
          validation
          // Only for who can't change the number in the field.
          actionText={
            editableInputs.documentNumber ? undefined : 'Pulsa aqui para modificar este campo'
          }
          actionLink={() => form.setShowValidate(true)}
        />
        <FormPicker
          name="gender"
          label="Género"
          options={genderOptions}
          value={genderNames[gender] ?? ''}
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
              value={city}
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
          href="/tyc_generales"
          isRequired
        />
      </ScrollView>

      <SaveBar />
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
});
