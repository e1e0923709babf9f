import { isLoopback } from '../http/isLoopback';

/**
 * Where the bank lies: the same server under its other name, which browsers take for another site. An address
 * that isn't this machine's own has no such twin, so there is no bank.
 */
export function bankOrigin({ origin, hostname }: URL): string | undefined {
  if (!isLoopback(hostname)) return undefined;
  const bank = new URL(origin);
  bank.hostname = hostname === 'localhost' ? '127.0.0.1' : 'localhost';
  return bank.origin;
}
