import { useEffect, useState } from 'react';
import { type Resolver, useForm, useWatch } from 'react-hook-form';

import type { Delivery } from '@/state/address/makeDeliveryAddress';
import { createResolver } from '@/store/components/common/StoreForm/createResolver';
import { createSchema, type SchemaEntry } from '@/store/components/common/StoreForm/createSchema';
import { useBusy } from '@/store/components/common/useBusy';

import { notFoundIn } from './useDeliverTo';

/** An address as the customer enters it. */
export type AddressValues = Record<
  'addressName' | 'department' | 'city' | 'street' | 'complement',
  string
>;

const typedFields = ['addressName', 'street', 'complement'] as const;
export type FieldName = (typeof typedFields)[number];

interface AddressFormOptions {
  defaultValues: AddressValues;
  /** The names of all other addresses, in lower case. */
  addressNames: string[];
  /** Whether an existing address is changed. Its street belongs to its municipality: another one clears it. */
  isEditing?: boolean;
  /** Tells the customer what came of it. */
  save: (values: AddressValues) => Promise<Delivery['outcome']>;
}

export type AddressFormState = ReturnType<typeof useAddressForm>;

/** What the customer has entered of an address, and what is missing until it can be saved. */
export function useAddressForm(options: AddressFormOptions) {
  const { defaultValues, isEditing, addressNames, save } = options;
  const form = useForm<AddressValues>({
    defaultValues,
    resolver: resolverFor(isEditing ? defaultValues.addressName : undefined),
  });
  const { control, formState, clearErrors, handleSubmit, reset, resetField } = form;
  const { setError, setFocus, setValue } = form;
  const { errors, isDirty, isSubmitting } = formState;
  const values = { ...defaultValues, ...useWatch({ control }) };
  const [openMenu, setOpenMenu] = useState<'department' | 'city'>();
  const [, run] = useBusy();

  // An address whose saving failed may be in the book all the same: its name isn't taken by another one.
  const [sentNames, setSentNames] = useState<string[]>([]);
  const name = values.addressName.toLowerCase();
  const ownNames = [formState.defaultValues?.addressName?.toLowerCase(), ...sentNames];
  const isTaken = !ownNames.includes(name) && addressNames.includes(name);

  const wrong = typedFields.filter((field) => errors[field]);
  // An unknown street can be sent again as it is: the service may find it later.
  const toCorrect = wrong.filter((field) => errors[field]?.type !== 'unknown');
  const isUnknown = errors.street?.type === 'unknown' && !isSubmitting;
  useEffect(() => {
    if (isUnknown) setFocus('street');
  }, [isUnknown, setFocus]);

  function changeDepartment(department: string) {
    setValue('department', department, { shouldDirty: true });
    changeCity('');
  }

  function changeCity(city: string) {
    setValue('city', city, { shouldDirty: true });
    if (errors.street?.type === 'unknown') clearErrors('street');
    if (!isEditing) return;
    resetField('street', { defaultValue: '' });
    resetField('complement', { defaultValue: '' });
  }

  async function send(entered: AddressValues) {
    setSentNames([...sentNames, entered.addressName.toLowerCase()]);
    const outcome = await save(entered);
    if (outcome === 'unknown') {
      setError('street', { type: 'unknown', message: notFoundIn(entered.city) });
    }
    if (outcome !== 'changed') return;
    setSentNames([]);
    // A changed address is the form's new start. After a new address the form is empty again.
    reset(isEditing ? entered : defaultValues);
  }

  return {
    control,
    values,
    isTaken,
    isDirty,
    isSubmitting,
    /** The fields that break a rule, from the top. */
    wrong,
    missing: whatIsMissing(values, isTaken ? ['addressName'] : toCorrect, isDirty),
    openMenu,
    setOpenMenu,
    /** From one of the form's lists the way back leads to the form. */
    goBack(leave: (isShown: false) => void) {
      if (openMenu) setOpenMenu(undefined);
      else leave(false);
    },
    changeDepartment,
    changeCity,
    setFocus,
    submit: () => run(handleSubmit(send)),
  };
}

const fieldNames: AddressValues = {
  addressName: 'identificador',
  department: 'departamento',
  city: 'ciudad',
  street: 'dirección',
  complement: 'información adicional',
};

/** Why an address can't be saved yet; nothing when it can. */
function whatIsMissing(values: AddressValues, wrong: FieldName[], isDirty: boolean) {
  const list = (fields: (keyof AddressValues)[]) =>
    fields.map((field) => fieldNames[field]).join(', ');
  if (!values.department || !values.city || !values.street) {
    const needed = ['addressName', 'department', 'city', 'street'] as const;
    return `Falta: ${list(needed.filter((field) => !values[field]))}`;
  }
  if (wrong.length > 0) return `Revisa: ${list(wrong)}`;
  return isDirty ? undefined : 'Aún no has cambiado nada';
}

const required = { type: 'required', params: ['Campo obligatorio'] };
const atLeast = (length: number) => ({
  type: 'min',
  params: [length, `Mínimo ${length} caracteres`],
});
const atMost50 = { type: 'max', params: [50, 'Máximo 50 caracteres'] };
const plainLetters = {
  type: 'matches',
  params: [
    '/^[a-zA-Z0-9 ]+$/',
    'Solo se permiten letras, números y espacios (sin tildes ni símbolos)',
  ],
};

const nameRules: SchemaEntry = {
  id: 'addressName',
  validationType: 'string',
  validations: [required, atLeast(3), atMost50, plainLetters],
};
const otherRules: SchemaEntry[] = [
  { id: 'street', validationType: 'string', validations: [required, atMost50, atLeast(5)] },
  { id: 'complement', validationType: 'string', validations: [atMost50] },
];
const otherFields = otherRules.reduce(createSchema, {});
const allFields = createSchema(otherFields, nameRules);

/** What the typed fields must hold. The web store takes other names too, such as "Mamá": unchanged ones may stay. */
const resolverFor =
  (ownName?: string): Resolver<AddressValues> =>
  (values, ...more) => {
    const fields = values.addressName === ownName ? otherFields : allFields;
    return (createResolver(fields) as Resolver<any>)(values, ...more);
  };
