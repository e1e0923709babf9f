import { takeTurns } from '@/device/takeTurns';

/**
 * For whatever tells the platform where the customer shops: another address, another store, a session that forgot
 * both. Each reads what is so now and tells cart and session of it, so none may begin while another is at it.
 */
export const sessionInTurn = takeTurns();
