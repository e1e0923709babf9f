import type { ProfileAddress } from './types';

const optional = ['addressType', 'receiverName', 'geoCoordinates'] as const;

/** An address as a form has it, in the platform's shape. */
export function NormalizeAddress(form: ProfileAddress): ProfileAddress {
  return {
    userId: form.userId,
    addressName: form.addressName,
    city: capitalize(form.city),
    complement: form.complement,
    country: form.country,
    neighborhood: capitalize(form.neighborhood),
    number: form.number,
    postalCode: form.postalCode,
    reference: form.reference,
    state: form.department,
    street: form.street,
    ...Object.fromEntries(
      optional.filter((field) => Object.hasOwn(form, field)).map((field) => [field, form[field]]),
    ),
  };
}

/** "EL BOSQUE" becomes "El bosque". */
export function capitalize<Text extends string | undefined>(text: Text): Text {
  if (!text) return text;
  const lower = text.toLowerCase();
  return (lower.charAt(0).toUpperCase() + lower.slice(1)) as Text;
}

/** The pickup points alone, without what else the platform tells of them. */
export const normalizePickupPoints = (list?: { pickupPoint?: unknown }[]) =>
  list?.map(({ pickupPoint }) => pickupPoint);
