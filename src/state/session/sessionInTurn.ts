import { takeTurns } from '@/device/takeTurns';

/**
 * Runs one change at a time of where the customer shops, as the platform knows it: another address, another store, a
 * session that forgot both. Each reads what is so now and tells cart and session of it, so none may begin while another
 * is at it.
 */
export const sessionInTurn = takeTurns();
