import type { TransactionInfo } from './normalizeTransactions';

/** The start of a day that is written as "5/3/2024" or "5/3/24", on this device's clock. */
export function parseDate(text: string): Date {
  const [day, month, year] = text.split('/').map(Number);
  return new Date(year! < 100 ? 2000 + year! : year!, month! - 1, day);
}

/** The movements from one day to another, with those of both. */
export const filterByDate = (
  transactions: TransactionInfo[],
  start: Date,
  end: Date,
): TransactionInfo[] =>
  transactions.filter(({ transactionDate }) => {
    const date = transactionDate && parseDate(transactionDate);
    return date && start <= date && date <= end;
  });
