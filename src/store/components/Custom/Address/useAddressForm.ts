import { useRef } from 'react';
import { useForm, useWatch } from 'react-hook-form';

import { addressResolver, type AddressValues } from './addressRules';
import type { SheetFormProps } from './types';

export interface AddressFormOptions extends Pick<SheetFormProps, 'addressNames' | 'setIsSaving'> {
  defaultValues: AddressValues;
  /** A street that is being changed lies in its old municipality, and goes with it. */
  isEditing?: boolean;
  /** Tells the customer what came of it. True when the address is saved. */
  save: (values: AddressValues) => Promise<boolean>;
}

/** What the customer has entered of an address, and whether it can be saved. */
export function useAddressForm(options: AddressFormOptions) {
  const { defaultValues, isEditing, addressNames, setIsSaving, save } = options;
  const form = useForm<AddressValues>({ defaultValues, resolver: addressResolver });
  const { control, formState, handleSubmit, reset, resetField, setFocus, setValue } = form;
  const { errors, isDirty, isSubmitting } = formState;
  const values = { ...defaultValues, ...useWatch({ control }) };
  const isBusy = useRef(false);

  const name = values.addressName.toLowerCase();
  const ownName = formState.defaultValues?.addressName?.toLowerCase();
  const isTaken = name !== ownName && addressNames.includes(name);
  const isComplete = !!values.department && !!values.city && !!values.street;
  const isRight = !isTaken && Object.keys(errors).length === 0;

  function changeDepartment(department: string) {
    setValue('department', department, { shouldDirty: true });
    changeCity('');
  }

  function changeCity(city: string) {
    setValue('city', city, { shouldDirty: true });
    if (!isEditing) return;
    resetField('street', { defaultValue: '' });
    resetField('complement', { defaultValue: '' });
  }

  function submit() {
    // A second tap can come before the button is drawn as busy.
    if (isBusy.current) return;
    isBusy.current = true;
    setIsSaving(true);
    const send = handleSubmit(async (entered) => {
      // What is saved is no change any more, and its name is its own.
      if (await save(entered)) reset(entered);
    });
    send().finally(() => {
      isBusy.current = false;
      setIsSaving(false);
    });
  }

  return {
    control,
    values,
    isTaken,
    isReady: isDirty && isComplete && isRight,
    isSubmitting,
    changeDepartment,
    changeCity,
    setFocus,
    submit,
  };
}
