import { clock } from '@/device/clock';
import { takeTurns } from '@/device/takeTurns';
import type { CompiledHooks } from '@/framework/documents';
import { askHookInTime } from '@/framework/requests/askHook';

import { useCartStore } from './useCartStore';

/** How long nobody has typed before the note is sent. */
const pause = 2000;
const untilNextTry = 30_000;

let hooks: CompiledHooks = {};
let timer: unknown;
const inTurn = takeTurns();

function sendIn(ms: number) {
  clock.clearTimeout(timer);
  timer = clock.setTimeout(settleNote, ms);
}

/**
 * Keeps what the customer says about their order, and sends it with the screen's hook once they have paused. Whoever
 * closes the app before that finds it in the next run.
 */
export function writeNote(note: string, screenHooks: CompiledHooks): void {
  hooks = screenHooks;
  useCartStore.setState({ note, isNoteWaiting: true });
  sendIn(pause);
}

/** Sends what an earlier run of the app couldn't. */
export function resumeNote(screenHooks: CompiledHooks): void {
  hooks = screenHooks;
  if (useCartStore.getState().isNoteWaiting) settleNote();
}

/**
 * Sends at once what the customer has written. True when the platform has it; what it hasn't is kept and tried
 * again by itself.
 */
export async function settleNote(): Promise<boolean> {
  clock.clearTimeout(timer);
  timer = undefined;
  const isSaved = await inTurn(send);
  // If the customer has gone on typing, the note is sent at their next pause.
  if (!isSaved && !timer) sendIn(untilNextTry);
  return isSaved;
}

async function send(): Promise<boolean> {
  const cart = useCartStore.getState();
  if (!cart.isNoteWaiting) return true;
  const orderFormId = await cart.ensureCart();
  const { note = '' } = useCartStore.getState();
  if (!orderFormId) return false;
  const { came } = await askHookInTime(hooks, 'useObservationOrder', {
    env: { orderFormId },
    value: note,
  });
  const now = useCartStore.getState();
  // The customer has left that cart: only the note of the present one matters.
  if (now.orderFormId !== orderFormId) return !now.isNoteWaiting;
  if (came !== 'answer') return false;
  if ((now.note ?? '') === note) useCartStore.setState({ isNoteWaiting: false });
  return !useCartStore.getState().isNoteWaiting;
}
