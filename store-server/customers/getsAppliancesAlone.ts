/** Beyond the Andes, where postal codes begin with 9, the stores send nothing else. */
export const getsAppliancesAlone = (postalCode: string): boolean => postalCode.startsWith('9');
