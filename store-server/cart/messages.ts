import type { Message } from './types';

export const withoutStock = (name: string): Message => ({
  code: 'withoutStock',
  text: `No hay unidades disponibles de ${name}`,
  status: 'error',
});

export const quantityNotAvailable = (name: string, units: number): Message => ({
  code: 'itemQuantityNotAvailable',
  text: `Solo puedes llevar ${units} de ${name}`,
  status: 'warning',
});
