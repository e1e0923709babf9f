import { clock } from '@/device/clock';
import { takeTurns } from '@/device/takeTurns';
import type { CompiledHooks } from '@/framework/documents';
import { askHook } from '@/framework/requests/askHook';

import { useCartStore } from './useCartStore';

/** How long nobody has typed before the note is sent. */
const pause = 2000;
const untilNextTry = 30_000;

/** What has been typed since the last pause, and for which cart. */
let typed: { note: string; orderFormId?: string } | undefined;
let hooks: CompiledHooks = {};
let timer: unknown;
const inTurn = takeTurns();

function saveIn(ms: number) {
  clock.clearTimeout(timer);
  timer = clock.setTimeout(settleNote, ms);
}

/** Keeps what the customer says about their order, and sends it with the screen's hook once they have paused. */
export function writeNote(note: string, screenHooks: CompiledHooks): void {
  hooks = screenHooks;
  typed = { note, orderFormId: useCartStore.getState().orderFormId };
  saveIn(pause);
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
  keepTyped();
  const isSaved = await inTurn(send);
  if (!isSaved && !typed) saveIn(untilNextTry);
  return isSaved;
}

function keepTyped() {
  const { orderFormId } = useCartStore.getState();
  // It was about another cart, unless that was the first and has only now been opened.
  if (typed && (typed.orderFormId ?? orderFormId) === orderFormId) {
    useCartStore.setState({ note: typed.note, isNoteWaiting: true });
  }
  typed = undefined;
}

async function send(): Promise<boolean> {
  const cart = useCartStore.getState();
  if (!cart.isNoteWaiting) return true;
  const orderFormId = await cart.ensureCart();
  const { note = '' } = useCartStore.getState();
  if (!orderFormId) return false;
  const { came } = await askHook(hooks, 'useObservationOrder', {
    env: { orderFormId },
    value: note,
  });
  const now = useCartStore.getState();
  // Nobody waits for the note of a cart that the customer has left.
  if (now.orderFormId !== orderFormId) return !now.isNoteWaiting;
  if (came !== 'answer') return false;
  if ((now.note ?? '') === note) useCartStore.setState({ isNoteWaiting: false });
  return !useCartStore.getState().isNoteWaiting;
}
