import { useRenewal } from '../navigation/useRenewal';
import type { Reply } from './Reply';
import { useReading } from './useReading';

/** Reads like `useReading`, and again for who comes back to the app after a long time: for what ends or changes. */
export function useRenewedReading<Answer>(read: () => Promise<Reply<Answer>>, isWanted?: boolean) {
  const { renew, ...reading } = useReading(read, isWanted);
  useRenewal(renew);
  return reading;
}
