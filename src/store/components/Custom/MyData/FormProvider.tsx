import { createContext, type ReactNode, use, useRef, useState } from 'react';
import type { TextInput } from 'react-native';

import type { FieldName, FieldValue, UserFormData, UserType } from '@/state/myData/UserFormData';
import type { EditableSchema, RequiredSchema, ValidationSchema } from '@/state/myData/rules';
import { useFieldInSight } from '@/store/components/common/StoreForm/useFieldInSight';

import { useGetColombiaInfo } from '../Places/useGetColombiaInfo';
import { changesBy } from './changesBy';

interface FormProviderProps {
  children: ReactNode;
  /** Another record takes the place of all that stands in the form. */
  initialUserData: UserFormData;
  validationSchema: ValidationSchema;
  editableInputsSchema: EditableSchema;
  requiredInputSchema: RequiredSchema;
  userType: UserType;
  /** Opens the verification of the customer's identity. */
  setShowValidate: (isShown: boolean) => void;
  /** Has the customer's data loaded again, after a save. */
  setRefreshData: (isWanted: boolean) => void;
  /** Hears of all that the customer changes. */
  onEnter?: (changes: Partial<UserFormData>) => void;
  /** All that they have changed and not saved yet. */
  readEntered?: () => Partial<UserFormData>;
}

function useFormState({ initialUserData, onEnter, ...props }: Omit<FormProviderProps, 'children'>) {
  const { validationSchema, editableInputsSchema, userType } = props;
  const [shown, setShown] = useState(initialUserData);
  const [formData, setFormData] = useState(initialUserData);
  if (shown !== initialUserData) {
    setShown(initialUserData);
    setFormData(initialUserData);
  }
  const [errors, setErrors] = useState(() => mistakesIn(props.readEntered?.(), validationSchema));
  const inputs = useRef<Partial<Record<FieldName, TextInput | null>>>({});

  const { scroll, ...sight } = useFieldInSight<FieldName>(undefined);
  const { departments, cities } = useGetColombiaInfo(formData);
  const editableInputs: Partial<Record<FieldName, boolean>> = Object.fromEntries(
    Object.entries(editableInputsSchema).map(([name, isEditable]) => [
      name,
      isEditable(userType, initialUserData),
    ]),
  );

  return {
    ...props,
    formData,
    /** What is wrong with a field. */
    errors,
    editableInputs,
    departments,
    cities,
    handleInputChange(name: FieldName, value: FieldValue) {
      const changes = changesBy(name, value, formData);
      setFormData((now) => ({ ...now, ...changes }));
      setErrors((now) => ({ ...now, [name]: undefined }));
      onEnter?.(changes);
    },
    /** Whether the value, as the form takes it, passes the field's rule. If not, the field says why. */
    validateField(name: FieldName, value: FieldValue): boolean {
      const message = validationSchema[name]?.(changesBy(name, value, formData)[name] ?? value);
      if (message) setErrors((now) => ({ ...now, [name]: message }));
      return !message;
    },
    handleSubmit: (action: (data: UserFormData, entered: Partial<UserFormData>) => void) => () =>
      action(formData, props.readEntered?.() ?? formData),
    scroll,
    /** Keeps the field with the focus above the keyboard. */
    sight,
    /** Has the keyboard's button of another field lead on to this one. */
    keepInput: (name: FieldName, input: TextInput | null) => void (inputs.current[name] = input),
    focus: (name: FieldName) => inputs.current[name]?.focus(),
  };
}

/** What is wrong with entries that were kept while the customer's data were loaded again. */
function mistakesIn(entered: Partial<UserFormData> = {}, rules: ValidationSchema) {
  const mistakes: Partial<Record<FieldName, string>> = {};
  for (const [name, value] of Object.entries(entered) as [FieldName, FieldValue][]) {
    if (value) mistakes[name] = rules[name]?.(value);
  }
  return mistakes;
}

export type FormContextValue = ReturnType<typeof useFormState>;

const FormContext = createContext<FormContextValue | undefined>(undefined);

/** Holds what a customer enters of themselves, and by which rules. The fields in it find theirs by name. */
export function FormProvider({ children, ...props }: FormProviderProps) {
  return <FormContext value={useFormState(props)}>{children}</FormContext>;
}

export function useForm(): FormContextValue {
  const form = use(FormContext);
  if (!form) throw new Error('useForm debe ser usado dentro de un FormProvider');
  return form;
}
