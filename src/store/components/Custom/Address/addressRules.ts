/*
 * Builds the resolver with which react-hook-form checks the typed fields of an address. The rules
 * are folded into one schema, field by field from an empty object, and `createResolver` wraps the
 * result. Department and city have no rule here.
 */
import type { Resolver } from 'react-hook-form';

import { createResolver } from '@/store/components/common/StoreForm/createResolver';
import { createSchema, type SchemaEntry } from '@/store/components/common/StoreForm/createSchema';

/** An address as the customer enters it. */
export type AddressValues = Record<
  'addressName' | 'department' | 'city' | 'street' | 'complement',
  string
>;

const required = { type: 'required', params: ['Campo obligatorio'] };
const atLeast = (length: number) => ({
  type: 'min',
  params: [length, `Mínimo ${length} caracteres`],
});
const atMost50 = { type: 'max', params: [50, 'Máximo 50 caracteres'] };
/**
 * The pattern is a string that includes its slashes. "Finca 2" passes, "Peñón" doesn't.
 */
const plainLetters = {
  type: 'matches',
  params: [
    '/^[a-zA-Z0-9 ]+$/',
    'Solo se permiten letras, números y espacios (sin tildes ni símbolos)',
  ],
};

/**
 * The complement may stay empty: it has a maximum but isn't required.
 */
const rules: SchemaEntry[] = [
  {
    id: 'addressName',
    validationType: 'string',
    validations: [required, atLeast(3), atMost50, plainLetters],
  },
  { id: 'street', validationType: 'string', validations: [required, atMost50, atLeast(5)] },
  { id: 'complement', validationType: 'string', validations: [atMost50] },
];

/** What the typed fields of an address must hold. */
export const addressResolver = createResolver(
  rules.reduce(createSchema, {}),
) as Resolver<any> as Resolver<AddressValues>;
