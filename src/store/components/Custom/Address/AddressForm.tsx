import { ScrollView, StyleSheet, View } from 'react-native';

import { useStyles } from '@/framework/styles/useStyles';
import { Button, Text } from '@/store/components/common/primitives';

import { ClosedSelect } from '../Places/ClosedSelect';
import { useGetColombiaInfo } from '../Places/useGetColombiaInfo';
import { AddressField } from './AddressField';
import { PlaceMenu } from './PlaceMenu';
import type { PlacePickers } from './types';
import { type AddressFormOptions, useAddressForm } from './useAddressForm';
import { useFieldInSight } from './useFieldInSight';

interface AddressFormProps extends AddressFormOptions, PlacePickers {
  title: string;
  subtitle: string;
  complementPlaceholder: string;
}

/** Asks for an address. The lists of departments and municipalities take the place of its fields. */
export function AddressForm({
  title,
  subtitle,
  complementPlaceholder,
  ...props
}: AddressFormProps) {
  const { openDepartmentMenu, setOpenDepartmentMenu, openCityMenu, setOpenCityMenu } = props;
  const sheet = useStyles('default-register-address');
  const form = useAddressForm(props);
  const { values, isTaken, isReady, isSubmitting, setFocus } = form;
  const { department, city } = values;
  const { departments, cities } = useGetColombiaInfo({ department, city });
  const { scroll, onFocusAt } = useFieldInSight();

  const pickers = { openDepartmentMenu, setOpenDepartmentMenu, openCityMenu, setOpenCityMenu };
  const menu = { pickers, sheet };
  if (openDepartmentMenu) {
    return (
      <PlaceMenu
        {...menu}
        name="Departamento"
        options={departments}
        value={department}
        change={form.changeDepartment}
      />
    );
  }
  if (openCityMenu) {
    return (
      <PlaceMenu {...menu} name="Ciudad" options={cities} value={city} change={form.changeCity} />
    );
  }

  /** From the name to the first field that still waits for an answer. */
  function goOn() {
    if (!department) setOpenDepartmentMenu(true);
    else if (!city) setOpenCityMenu(true);
    else setFocus('street');
  }

  const field = { control: form.control, sheet, onFocusAt, editable: !isSubmitting };
  return (
    <ScrollView
      ref={scroll}
      style={styles.form}
      contentContainerStyle={sheet.containerInfoVrumo}
      // Else the first tap on the button only closes the keyboard.
      keyboardShouldPersistTaps="handled"
    >
      <View style={sheet.containerTitle}>
        <Text style={sheet.title} accessibilityRole="header">
          {title}
        </Text>
      </View>
      <View style={sheet.containerDeliveryAddress}>
        <Text style={sheet.deliveryAddressText}>{subtitle}</Text>
      </View>

      <AddressField
        {...field}
        name="addressName"
        label="Identificador"
        placeholder="Ejemplo: Casa, Oficina, Trabajo..."
        message={isTaken ? takenName : undefined}
        autoComplete="off"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={goOn}
      />
      <Text style={sheet.addressFieldText}>Departamento</Text>
      <ClosedSelect
        label="Departamento"
        value={department}
        disabled={isSubmitting}
        style={sheet}
        onPress={() => setOpenDepartmentMenu(true)}
      />
      <Text style={sheet.addressFieldText}>Ciudad</Text>
      <ClosedSelect
        label="Ciudad"
        value={city}
        disabled={isSubmitting || !department}
        style={sheet}
        onPress={() => setOpenCityMenu(true)}
      />
      <AddressField
        {...field}
        name="street"
        label="Dirección"
        placeholder="Escribe tu dirección"
        autoComplete="street-address"
        autoCapitalize="words"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => setFocus('complement')}
      />
      <AddressField
        {...field}
        name="complement"
        label="Información adicional"
        placeholder={complementPlaceholder}
        autoComplete="address-line2"
        returnKeyType="done"
      />

      <Text style={sheet.textInfoVrumo}>
        <Text style={sheet.textInfoBoldVrumo}>Nota:</Text>
        {note}
      </Text>
      <Button
        style={[sheet.buttonRegister, !isReady && styles.waiting]}
        accessibilityLabel="Guardar cambios"
        disabled={!isReady}
        isLoading={isSubmitting}
        onPress={form.submit}
      >
        <Text style={[sheet.buttonRegisterText, !isReady && styles.waitingText]}>
          Guardar cambios
        </Text>
      </Button>
    </ScrollView>
  );
}

const takenName = 'El nombre de la dirección se encuentra registrada, por favor ingresa una nueva';
const note =
  ' Incluye información para tu entrega como piso, torre, apartamento o alguna instrucción para tu entrega, como dejar en portería.';

const styles = StyleSheet.create({
  form: { flex: 1 },
  waiting: { backgroundColor: '#F0F0F0' },
  waitingText: { color: '#A7A7A7' },
});
