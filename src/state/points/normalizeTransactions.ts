import { formatPrice } from '../catalog/prices';

/** A movement of points as the programme tells it. */
interface PointsTransaction {
  /** Day, month and year, such as "5/3/2024". */
  fecha?: string;
  transaccion: string;
  nombreNegocio?: string;
  tipoTransaccion: string;
  /** In pesos; only a purchase has one. */
  montoTransaccion?: number | string;
  puntos: number | string;
}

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
        pointsAccumulated: `+${puntos}`,
        transactionAmount:
          montoTransaccion === undefined ? undefined : formatPrice(montoTransaccion),
      };
    case 'Redención':
      return { transactionType: 'Redención', pointsRedeemed: String(puntos) };
    case 'Vencimientos':
      return { transactionType: 'Vencimiento', pointsRedeemed: String(puntos) };
    default:
      return { transactionType: 'Otro tipo de transacción' };
  }
}
