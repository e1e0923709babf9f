import { protectedStorage } from '@/device/protectedStorage';
import { storage } from '@/device/storage';

import { SHOPIFY_CUSTOMER_TOKEN_COOKIE } from './constants';

export interface CookieOptions {
  /** The days that it lasts. */
  expires: number;
}

const day = 24 * 60 * 60_000;

/** The customer's token is a secret: it lies in the protected storage. */
const placeOf = (name: string) =>
  name === SHOPIFY_CUSTOMER_TOKEN_COOKIE ? protectedStorage : storage;

/** What the storefront remembers on the device: values under a name alone. They travel with no request. */
export const cookies = {
  async get(name: string): Promise<string | undefined> {
    const { value, until } = JSON.parse((await placeOf(name).getItem(name)) ?? '{}');
    return until > Date.now() ? value : undefined;
  },

  set: (name: string, value: string, { expires }: CookieOptions) =>
    placeOf(name).setItem(name, JSON.stringify({ value, until: Date.now() + expires * day })),

  remove: (name: string) => placeOf(name).removeItem(name),
};
