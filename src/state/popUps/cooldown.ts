import { since } from '@/device/clock';
import { storage } from '@/device/storage';

const minute = 60_000;
const keyOf = (name = 'GENERIC') => `LAST_CLOSED_DATE_${name}`;

/** How many minutes a promotion still stays away since it was closed. One whose closing can't be read may show. */
export async function minutesToWait(cooldownMinutes: number, name?: string): Promise<number> {
  if (cooldownMinutes <= 0) return 0;
  try {
    const closedAt = parseInt((await storage.getItem(keyOf(name))) ?? '', 10);
    return Math.max(0, cooldownMinutes - since(closedAt) / minute);
  } catch (error) {
    console.warn('Error leyendo storage modal', error);
    return 0;
  }
}

export const noteClosing = (name?: string): Promise<void> =>
  storage
    .setItem(keyOf(name), String(Date.now()))
    .catch((error) => console.warn('Error guardando storage modal', error));
