/** The address machine, and the field of its context that names the view to show. */
export const GeoManagerMachineConfig = {
  machineName: 'geoManager',
  pointer: 'selectedView',
} as const;
