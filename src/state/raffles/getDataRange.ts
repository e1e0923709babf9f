import { capitalizeWords } from '@/framework/utilities/capitalizeWords';
import { months } from '@/framework/utilities/months';

import type { RaffleStatus } from './RaffleRecord';

/** Reads "2024-03-01". */
function parts(date: unknown) {
  const [, year, number, day] = /^(\d+)-(\d\d)-(\d+)/.exec(String(date)) ?? [];
  const month = months[Number(number) - 1];
  return month && { year, month: capitalizeWords(month), day };
}

/** Says when a raffle runs or has ended; nothing of days that it can't read. */
export function getDataRange(
  initialDate: string,
  finalDate: string,
  status: RaffleStatus,
): string | undefined {
  const start = parts(initialDate);
  const end = parts(finalDate);
  if (!end) return undefined;
  if (status !== 'active') return `Finalizó el ${end.day} de ${end.month}, ${end.year}`;
  if (!start) return undefined;
  if (start.month === end.month && start.year === end.year) {
    return `Válido del ${start.day} al ${end.day} de ${end.month}, ${end.year}`;
  }
  return `Del ${start.day} al ${start.month} de ${start.year} al ${end.day} de ${end.month} del ${end.year}`;
}
