import type { ProfileAddress } from './types';

/** The platform tells one address by its `id` here and by its `addressId` there. */
export function isSameAddress(one: ProfileAddress, other: ProfileAddress): boolean {
  const others = [other.id, other.addressId];
  return [one.id, one.addressId].some((id) => !!id && others.includes(id));
}
