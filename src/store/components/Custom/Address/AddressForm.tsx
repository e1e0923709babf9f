/*
 * Draws the form of an address from a state that the caller holds, and wraps it in the sheet. A
 * press on a closed select sets `openMenu`, and the next render shows that list instead of the
 * fields; a choice goes to the form's change function and closing the list brings the fields back.
 * Closing the sheet passes through `form.goBack`, which gets the real close function. The save
 * button stays disabled as long as the form names something missing.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { takeFocus } from '@/device/keyboardFocus';
import { useStyles } from '@/framework/styles/useStyles';
import { Button, LiveText, Text } from '@/store/components/common/primitives';
import { useFieldInSight } from '@/store/components/common/StoreForm/useFieldInSight';
import { colours, frameless, texts } from '@/theme/looks';

import { ClosedSelect } from '../Places/ClosedSelect';
import { Dropdown } from '../Places/Dropdown';
import { useGetColombiaInfo } from '../Places/useGetColombiaInfo';
import { AddressActionSheet } from './AddressActionSheet';
import { AddressField } from './AddressField';
import type { SheetFormProps } from './types';
import type { AddressFormState } from './useAddressForm';

interface AddressFormProps {
  title: string;
  subtitle: string;
  complementPlaceholder: string;
  /**
   * Held by the caller, since the sheet's close button and the fields must work on the same state.
   * It also outlives the fields, which are unmounted while a list is open.
   */
  form: AddressFormState;
}

/** The form in its sheet, whose way back leads from a list of the form to the form first. */
export const AddressFormSheet = ({
  sheet,
  ...props
}: AddressFormProps & Pick<SheetFormProps, 'sheet'>) => (
  <AddressActionSheet
    {...sheet}
    closeActionSheet={() => props.form.goBack(sheet.closeActionSheet)}
    actionSheetContent={<AddressForm {...props} />}
  />
);

/** Asks for an address. The lists of departments and municipalities take the place of its fields. */
export function AddressForm({ title, subtitle, complementPlaceholder, form }: AddressFormProps) {
  const sheet = useStyles('default-register-address');
  const { values, isTaken, missing, isSubmitting, openMenu, setOpenMenu, setFocus } = form;
  const { department, city } = values;
  const { departments, cities } = useGetColombiaInfo({ department, city });
  // The first wrong field is the one handed over here. What comes back beside `scroll` is spread
  // into each AddressField, whose `onPlace` and `onFocus` it provides.
  const { scroll, ...sight } = useFieldInSight(form.wrong[0]);
  // Remembers which list was opened last, after `openMenu` is undefined again. By this the select
  // that led to the list learns that it was open, and the other one doesn't.
  const [lastMenu, setLastMenu] = useState(openMenu);
  // Set during the render, so the condition is needed: without the comparison each render would
  // ask for another one. Closing a list leaves the value as it is.
  if (openMenu && openMenu !== lastMenu) setLastMenu(openMenu);

  // This return has to stay below all hooks, as React needs the same hooks in each render whether
  // a list is open or not.
  if (openMenu) {
    const isDepartment = openMenu === 'department';
    // A pick is compared with this, so that choosing the same place again isn't a change: with
    // "Antioquia" set, a press on "Antioquia" doesn't call `changeDepartment`.
    const value = values[openMenu];
    const change = isDepartment ? form.changeDepartment : form.changeCity;
    // Both of the Dropdown's setters get this function. It ignores what it is called with and
    // always closes, whichever list is shown.
    const close = () => setOpenMenu(undefined);
    const name = isDepartment ? 'Departamento' : 'Ciudad';
    return (
      <View
        key={openMenu}
        ref={takeFocus}
        tabIndex={-1}
        style={[sheet.contentDepartmentMenu, styles.menu]}
      >
        <Text style={sheet.title} accessibilityRole="header">
          {name}
        </Text>
        <View style={sheet.containerDepartmentMenuTitle}>
          <Text style={sheet.deliveryAddressText}>Selecciona una opción</Text>
        </View>
        <Dropdown
          name={name}
          options={isDepartment ? departments : cities}
          value={value}
          onChange={(place) => place !== value && change(place)}
          style={sheet}
          openDepartmentMenu={isDepartment}
          setOpenDepartmentMenu={close}
          openCityMenu={!isDepartment}
          setOpenCityMenu={close}
        />
      </View>
    );
  }

  /** Leads from the name to the first field that still waits for an answer. */
  function goOn() {
    // The order matters, because the city can't be chosen before the department. With neither set
    // the departments open; with just the department set the cities open; with both the cursor
    // goes to the street.
    if (!department) setOpenMenu('department');
    else if (!city) setOpenMenu('city');
    else setFocus('street');
  }

  // `missing` is both the condition and the text: as long as it says something, that is shown
  // above the button and the button is disabled.
  const isReady = !missing;
  // Shared by the three typed fields and spread before their own props. None of them can be edited
  // while the form is being sent.
  const field = { control: form.control, sheet, ...sight, editable: !isSubmitting };
  return (
    <View style={styles.form}>
      <ScrollView
        ref={scroll}
        style={styles.form}
        contentContainerStyle={sheet.containerInfoVrumo}
        // Else the first tap on a list only closes the keyboard.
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
          wasOpen={lastMenu === 'department'}
          style={sheet}
          onPress={() => setOpenMenu('department')}
        />
        <Text style={sheet.addressFieldText}>Ciudad</Text>
        <ClosedSelect
          label="Ciudad"
          value={city}
          disabled={isSubmitting || !department}
          wasOpen={lastMenu === 'city'}
          style={sheet}
          onPress={() => setOpenMenu('city')}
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
          // React Native tells Android that this is a city.
          importantForAutofill="no"
          returnKeyType="done"
        />

        <Text style={sheet.textInfoVrumo}>
          <Text style={sheet.textInfoBoldVrumo}>Nota:</Text>
          {note}
        </Text>
      </ScrollView>

      <View style={styles.foot}>
        {!isReady && (
          // Else what a new form lacks would be said right after an address was saved.
          <LiveText startsSilent={!form.isDirty} style={styles.missing}>
            {missing}
          </LiveText>
        )}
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
      </View>
    </View>
  );
}

/**
 * Passed as `message`, so an error from the rules of the name field is shown instead of this when
 * there are both.
 */
const takenName = 'El nombre de la dirección se encuentra registrada, por favor ingresa una nueva';
/**
 * Begins with a space because it follows the bold "Nota:" within the same text.
 */
const note =
  ' Incluye información para tu entrega como piso, torre, apartamento o alguna instrucción para tu entrega, como dejar en portería.';

/**
 * `waiting` and `waitingText` stand after the sheet's styles in their arrays, and so override its
 * colours while the button is disabled.
 */
const styles = StyleSheet.create({
  form: { flex: 1 },
  menu: frameless,
  foot: {
    paddingTop: 8,
    paddingHorizontal: 16,
    paddingBottom: 12,
    borderTopWidth: 1,
    borderColor: colours.line,
  },
  missing: { ...texts.secondary, textAlign: 'center' },
  waiting: { backgroundColor: '#F0F0F0' },
  waitingText: { color: '#A7A7A7' },
});
