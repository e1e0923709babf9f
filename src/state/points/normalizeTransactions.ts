import { formatPrice } from '../catalog/prices';

/** A movement of points as the programme tells it. */
interface PointsTransaction {
  /** Day, month and year, such as "5/3/2024". */
  fecha?: string;
  transaccion: string;
  nombreNegocio?: string;
  tipoTransaccion: string;
  /** In pesos; only a purchase has one. */
  montoTransaccion?: Value;
  puntos?: Value;
}

type Value = number | string | null;

/** Every movement, and those of each kind. */
export type TransactionGroup = 'todos' | 'acumulacion' | 'redencion' | 'vencidos';

export type GroupRecord = Partial<Record<TransactionGroup, PointsTransaction[] | null>>;

/** A movement as members see it. */
export interface TransactionInfo {
  transactionDate?: string;
  transactionNumber: string;
  transactionPlace: string;
  transactionType: string;
  pointsAccumulated?: string;
  pointsRedeemed?: string;
  transactionAmount?: string;
}

/** The movements of a group, in the order in which the programme tells them. */
export const normalizeTransactions = (
  records: GroupRecord[],
  group: TransactionGroup,
): TransactionInfo[] =>
  (records.find((record) => Object.hasOwn(record, group))?.[group] ?? []).map((row) => ({
    transactionDate: row.fecha,
    transactionNumber: row.transaccion,
    transactionPlace: row.nombreNegocio ?? '',
    ...describe(row),
  }));

function describe({ tipoTransaccion, montoTransaccion, puntos }: PointsTransaction) {
  switch (tipoTransaccion) {
    case 'Acumulación':
      return {
        transactionType: 'Acumulación',
        pointsAccumulated: write(puntos, (points) => `+${points}`),
        transactionAmount: write(montoTransaccion, formatPrice),
      };
    case 'Redención':
      return { transactionType: 'Redención', pointsRedeemed: write(puntos, String) };
    case 'Vencimientos':
      return { transactionType: 'Vencimiento', pointsRedeemed: write(puntos, String) };
    default:
      return { transactionType: 'Otro tipo de transacción' };
  }
}

/** Nothing where the programme tells no value: it isn't 0. */
const write = (value: Value | undefined, format: (value: number | string) => string) =>
  value === undefined || value === null || value === '' ? undefined : format(value);
