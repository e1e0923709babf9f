import { useRef } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useStyles } from '@/framework/styles/useStyles';
import { Button, Text } from '@/store/components/common/primitives';

import { ClosedSelect } from '../Places/ClosedSelect';
import { Dropdown } from '../Places/Dropdown';
import { useGetColombiaInfo } from '../Places/useGetColombiaInfo';
import { AddressField } from './AddressField';
import { addressResolver, type AddressValues } from './addressRules';
import type { PlacePickers } from './types';
import { useFieldInSight } from './useFieldInSight';

interface AddressFormProps extends PlacePickers {
  title: string;
  subtitle: string;
  complementPlaceholder: string;
  defaultValues: AddressValues;
  /** A street that is being changed lies in its old municipality, and goes with it. */
  isEditing?: boolean;
  /** The names of all addresses of the book, in lower case. */
  addressNames: string[];
  /** Tells the customer what came of it. True when the address is saved. */
  save: (values: AddressValues) => Promise<boolean>;
}

/** Asks for an address. The lists of departments and municipalities take the place of its fields. */
export function AddressForm({ addressNames, isEditing, save, ...props }: AddressFormProps) {
  const { title, subtitle, complementPlaceholder, defaultValues, ...pickers } = props;
  const sheet = useStyles('default-register-address');
  const { control, formState, handleSubmit, reset, resetField, setFocus, setValue } =
    useForm<AddressValues>({
      defaultValues,
      resolver: addressResolver,
    });
  const { errors, isDirty, isSubmitting, defaultValues: saved } = formState;
  const { addressName, department, city, street } = {
    ...defaultValues,
    ...useWatch({ control }),
  };
  const { departments, cities } = useGetColombiaInfo({ department, city });
  const { scroll, onFocusAt } = useFieldInSight();
  const isBusy = useRef(false);

  const name = addressName.toLowerCase();
  const isTaken = addressNames.includes(name) && name !== saved?.addressName?.toLowerCase();
  const isReady =
    isDirty && department && city && street && !isTaken && Object.keys(errors).length === 0;

  function chooseDepartment(place: string) {
    if (place === department) return;
    setValue('department', place, { shouldDirty: true });
    chooseCity('');
  }

  function chooseCity(place: string) {
    if (place === city) return;
    setValue('city', place, { shouldDirty: true });
    if (!isEditing) return;
    resetField('street', { defaultValue: '' });
    resetField('complement', { defaultValue: '' });
  }

  /** To the first field after the name that still waits for an answer. */
  function goOn() {
    if (!department) pickers.setOpenDepartmentMenu(true);
    else if (!city) pickers.setOpenCityMenu(true);
    else setFocus('street');
  }

  async function submit() {
    // A second tap can come before the button is drawn as busy.
    if (isBusy.current) return;
    isBusy.current = true;
    await handleSubmit(async (values) => {
      if (await save(values)) reset(values);
    })();
    isBusy.current = false;
  }

  const isPicking = pickers.openDepartmentMenu || pickers.openCityMenu;
  if (isPicking) {
    const menu = pickers.openDepartmentMenu
      ? {
          name: 'Departamento',
          options: departments,
          value: department,
          onChange: chooseDepartment,
        }
      : { name: 'Ciudad', options: cities, value: city, onChange: chooseCity };
    return (
      <View style={sheet.contentDepartmentMenu}>
        <Text style={sheet.title} accessibilityRole="header">
          {menu.name}
        </Text>
        <View style={sheet.containerDepartmentMenuTitle}>
          <Text style={sheet.deliveryAddressText}>Selecciona una opción</Text>
        </View>
        <Dropdown {...menu} {...pickers} style={sheet} />
      </View>
    );
  }

  const field = { control, sheet, onFocusAt, editable: !isSubmitting };
  return (
    <ScrollView
      ref={scroll}
      style={styles.form}
      contentContainerStyle={sheet.containerInfoVrumo}
      // Else the first tap on the button only closes the keyboard.
      keyboardShouldPersistTaps="handled"
      nestedScrollEnabled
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
        message={
          isTaken
            ? 'El nombre de la dirección se encuentra registrada, por favor ingresa una nueva'
            : undefined
        }
        autoComplete="off"
        returnKeyType="next"
        onSubmitEditing={goOn}
      />
      <Text style={sheet.addressFieldText}>Departamento</Text>
      <ClosedSelect
        label="Departamento"
        value={department}
        disabled={isSubmitting}
        style={sheet}
        onPress={() => pickers.setOpenDepartmentMenu(true)}
      />
      <Text style={sheet.addressFieldText}>Ciudad</Text>
      <ClosedSelect
        label="Ciudad"
        value={city}
        disabled={isSubmitting || !department}
        style={sheet}
        onPress={() => pickers.setOpenCityMenu(true)}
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
        {
          ' Incluye información para tu entrega como piso, torre, apartamento o alguna instrucción para tu entrega, como dejar en portería.'
        }
      </Text>
      <Button
        style={[sheet.buttonRegister, !isReady && styles.waiting]}
        accessibilityLabel="Guardar cambios"
        disabled={!isReady}
        isLoading={isSubmitting}
        onPress={submit}
      >
        <Text style={[sheet.buttonRegisterText, !isReady && styles.waitingText]}>
          Guardar cambios
        </Text>
      </Button>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  form: { flex: 1 },
  waiting: { backgroundColor: '#F0F0F0' },
  waitingText: { color: '#A7A7A7' },
});
