import { withoutAccents } from '@/framework/utilities/withoutAccents';

import type { ProfileAddress } from './types';

/** The platform tells one address by its `id` here and by its `addressId` there. */
export function isSameAddress(one: ProfileAddress, other: ProfileAddress): boolean {
  const others = [other.id, other.addressId];
  return [one.id, one.addressId].some((id) => !!id && others.includes(id));
}

/**
 * Whether a courier would ring at the same door. An address keeps its ids when the customer changes it, and many
 * municipalities share their names.
 */
export function isSamePlace(one: ProfileAddress, other: ProfileAddress): boolean {
  const [here, there] = [one, other].map(({ department, state }) => plain(department || state));
  return doorOf(one) === doorOf(other) && (!here || !there || here === there);
}

/** Which of the addresses orders go to. One that only the profile has changed isn't it, and one place may be there twice. */
export function findInUse(
  addresses: ProfileAddress[],
  chosen: ProfileAddress,
): ProfileAddress | undefined {
  const there = addresses.filter((address) => isSamePlace(address, chosen));
  return there.find((address) => isSameAddress(address, chosen)) ?? there[0];
}

const doorOf = ({ city, street, complement }: ProfileAddress) =>
  [city, street, complement].map(plain).join('\n');

const plain = (line?: string): string => withoutAccents(line?.trim() ?? '');
