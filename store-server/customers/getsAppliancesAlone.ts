/** Whether the stores send nothing but appliances to a postal code: beyond the Andes, where it begins with 9. */
export const getsAppliancesAlone = (postalCode: string): boolean => postalCode.startsWith('9');
