const cancelled = '#ED1D24';
const colours: Partial<Record<string, string>> = {
  Cancelado: cancelled,
  'Cancelación solicitada': cancelled,
  'En alistamiento': '#FFB01C',
  'En camino': '#2C91E5',
  Entregado: '#6EB717',
};

/** The colour of a state on the express store's home, by its label. */
export const changeColorStatus = (label: string): string => colours[label] ?? '#005CA9';
