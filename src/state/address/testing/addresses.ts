/*
 * Gives tests two complete addresses that differ in name, id, street, city and state.
 */
import type { SelectedAddress } from '../types';

/** The addresses of a customer in tests. */
export const home: SelectedAddress = {
  addressName: 'Casa',
  addressId: 'Casa',
  addressType: 'residential',
  street: 'Calle 5 # 10-20',
  city: 'Bogotá, D.C.',
  state: 'Bogotá, D.C.',
  country: 'COL',
  isDisposable: false,
};
/**
 * Type, country and `isDisposable` come from `home`, so changing those there changes both.
 */
export const office: SelectedAddress = {
  ...home,
  addressName: 'Oficina',
  addressId: 'Oficina',
  street: 'Carrera 7 # 8-9',
  city: 'Soacha',
  state: 'Cundinamarca',
};
