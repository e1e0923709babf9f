import { createContext, type ReactNode, use, useMemo } from 'react';

import type { JsonRecord } from '@/framework/documents';

import type { SchemaEntry } from './createSchema';

/** What a form offers its children beside the form state, which they read with `useFormContext`. */
export interface StoreFormConfig {
  /** Takes values that passed the schema. Settles when the work on them is done. */
  onSubmit(values: JsonRecord): Promise<void> | void;
  submitIsLoading: boolean;
  /** Empty in a store form: its real defaults lie in the form state. */
  defaultValues: JsonRecord;
  schemaValidation?: SchemaEntry[];
}

interface StoreFormProviderProps {
  config: Omit<StoreFormConfig, 'defaultValues'> & Partial<Pick<StoreFormConfig, 'defaultValues'>>;
  children?: ReactNode;
}

const StoreFormContext = createContext<Partial<StoreFormConfig>>({});

export function StoreFormProvider({ config, children }: StoreFormProviderProps) {
  const value = useMemo(() => ({ ...config, defaultValues: config.defaultValues ?? {} }), [config]);
  return <StoreFormContext value={value}>{children}</StoreFormContext>;
}

/** What the nearest form offers; outside any an empty record. */
export function useStoreForm() {
  return use(StoreFormContext);
}
