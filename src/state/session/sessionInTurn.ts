import { takeTurns } from '@/device/takeTurns';
import { watchValue } from '@/device/watchValue';

const inTurn = takeTurns();
let asked = 0;
let ended = 0;

/**
 * Runs one change at a time of where the customer shops, as the platform knows it: another address, another store, a
 * session that forgot both. Each reads the present state and tells it to cart and session, so none may begin while
 * another one runs. Who has a turn mustn't wait for a second one: it would never come. So a new cart is opened without
 * a turn, though it tells the session too: some of these changes wait for it.
 */
export const sessionInTurn: typeof inTurn = (change) => {
  asked++;
  return inTurn(change).finally(() => ended++);
};

/** Gives a function that tells later whether such a change may have been under way since this call. */
export const watchForMoves = (): (() => boolean) => watchValue(() => asked, ended);
