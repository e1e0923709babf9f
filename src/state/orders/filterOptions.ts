import { settings } from '@/device/settings';

import { cancelledId, type OrderStatusLabel, statusColours } from './statusLabels';

export interface FilterOption {
  option: string;
  /** The chain's number of a state, or its name of a place where orders come from. */
  value: number | string;
  /** The colour of a state. */
  color?: string;
}

const status = (option: OrderStatusLabel, value: number): FilterOption => ({
  option,
  value,
  color: statusColours[option],
});
const origin = (value: string): FilterOption => ({ option: `Comprado en ${value}`, value });

/** The states and origins by which customers filter their orders. */
export const filterOptions: FilterOption[] = [
  { option: 'Todos', value: 'todos' },
  status('Confirmado', 1),
  status('En alistamiento', 2),
  status('En camino', 3),
  status('Entregado', 4),
  status('Cancelado', cancelledId),
  origin('Tienda'),
  origin('App Norvanta'),
  origin('Vrumo Norvanta'),
  origin('Telefónico'),
  origin('Whatsapp'),
  origin('Kiosko'),
  origin(settings.NORVANTA_STORE_NAME),
];

/** The state that the chain's number stands for. */
export const statusOption = (statusId?: number): FilterOption | undefined =>
  filterOptions.find(({ value }) => value === statusId);
