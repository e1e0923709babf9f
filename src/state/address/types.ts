import type { Address } from '../machines/geoManager/definition';
import type { inputFields } from './requests/profileSelection';

/** An address that the platform keeps in a customer's profile or in a cart. */
export interface ProfileAddress extends Address {
  userId?: string;
}

/** What the platform takes of an address for a profile. */
export type AddressInput = Pick<Address, (typeof inputFields)[number]> & { name?: string };

/** Where an address lies. */
export interface GeocodedAddress {
  /** Longitude first. */
  geoCoordinates: [longitude: number, latitude: number];
  neighborhood?: string;
  /** The DIVIPOLA code of its municipality. */
  codeDane?: string;
  /** The address in its usual spelling. */
  dirtrad?: string;
}

/** An address as a cart takes it. */
export interface SelectedAddress extends ProfileAddress {
  name?: string;
  isDisposable: boolean;
}

export interface ShippingDataAttachment {
  clearAddressIfPostalCodeNotFound: false;
  selectedAddresses: SelectedAddress[];
}

/** A part of a store's delivery area, with the sellers that serve it. */
export interface Region {
  sellers?: unknown[];
}

/** What came instead of an answer. */
export type Failure = { error: unknown } | { errors: unknown };
