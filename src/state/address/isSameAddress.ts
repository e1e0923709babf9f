import { withoutAccents } from '@/framework/utilities/withoutAccents';

import type { ProfileAddress } from './types';
import { wholeStreet } from './wholeStreet';

/** Compares the ids: the platform gives the same one as `id` in some answers and as `addressId` in others. */
export function isSameAddress(one: ProfileAddress, other: ProfileAddress): boolean {
  const others = [other.id, other.addressId];
  return [one.id, one.addressId].some((id) => !!id && others.includes(id));
}

/**
 * Whether two addresses are the same door. Ids aren't compared, since an address keeps them when the customer changes
 * it. Departments are, since several municipalities can have the same name.
 */
export function isSamePlace(one: ProfileAddress, other: ProfileAddress): boolean {
  const [here, there] = [one, other].map(({ department, state }) => plain(department || state));
  return doorOf(one) === doorOf(other) && (!here || !there || here === there);
}

/** The one of these addresses that orders go to. If several are the same place, the one with the same id is taken. */
export function findInUse(
  addresses: ProfileAddress[],
  chosen: ProfileAddress,
): ProfileAddress | undefined {
  const there = addresses.filter((address) => isSamePlace(address, chosen));
  return there.find((address) => isSameAddress(address, chosen)) ?? there[0];
}

const doorOf = (address: ProfileAddress) =>
  [address.city, wholeStreet(address), address.complement].map(plain).join('\n');

const plain = (line?: string): string => withoutAccents(line?.trim() ?? '');
