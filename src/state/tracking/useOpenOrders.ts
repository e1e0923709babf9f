import { create } from 'zustand';
import { persist } from 'zustand/middleware';

import { usePolling } from '@/framework/navigation/usePolling';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { persistedValue } from '@/framework/storage/persistedValue';
import { isEqual } from '@/framework/utilities/isEqual';
import { isRecord } from '@/framework/utilities/isRecord';

import { isOver } from '../orders/statusLabels';
import { useCancellations } from '../orders/useCancellations';
import { onSignOut } from '../session/onSignOut';
import { useHasSessionEnded } from '../token/sessionNotice';
import { findOpenOrders, type Home } from './findOpenOrders';
import { noChat, type OrderChat, readOrderChat } from './readOrderChat';
import { type OrderProgress, readProgress } from './readProgress';

interface FoundOrder {
  id: string;
  chat: OrderChat;
}

/** An order that isn't over, as a home shows it. */
export interface OpenOrder extends FoundOrder {
  /** Missing until the courier has been asked about it: the card keeps its place. */
  progress?: OrderProgress;
  /** Whether its customer waits to hear if it comes at all. */
  isCancelling: boolean;
}

interface Known {
  found: Partial<Record<Home, FoundOrder[]>> | null;
  progress: Record<string, OrderProgress>;
}

const nothingKnown: Known = { found: null, progress: {} };

/**
 * A home is drawn anew whenever the customer comes back to it, and its cards are to stand there at once. After a
 * restart their places do: what they said may no longer be true, and the address of a chat isn't to be stored, since
 * whoever has it can read along.
 */
const useKnown = create<Known>()(
  persist(() => nothingKnown, {
    ...persistedValue('open-orders-storage', 'found', ({ main, express }) => ({
      main: placesIn(main),
      express: placesIn(express),
    })),
    partialize: ({ found }) => ({
      found: found && { main: found.main?.map(placeOf), express: found.express?.map(placeOf) },
      progress: {},
    }),
  }),
);
onSignOut(() => useKnown.setState(nothingKnown));

/** What is no order is left out. */
const placesIn = (stored: unknown): FoundOrder[] | undefined =>
  Array.isArray(stored)
    ? stored
        .filter((one) => isRecord(one) && typeof one.id === 'string' && isRecord(one.chat))
        .map(({ id, chat }) => ({ id, chat: { ...chat, chatUrl: undefined } }))
    : undefined;

/** Who works on an order is stored only where there is a chat with them: the card is higher then. */
const placeOf = ({ id, chat }: FoundOrder): FoundOrder => ({
  id,
  chat: chat.chatUrl === '' ? noChat : { ...chat, chatUrl: '' },
});

/** Most answers tell nothing new, and each change is drawn and stored. */
function note(news: Partial<Known>): void {
  const known = useKnown.getState();
  if (!isEqual({ ...known, ...news }, known)) useKnown.setState(news);
}

/**
 * Keeps places on the home for orders placed just now. Once they are found, a home that had none would push away what
 * the customer is about to press; beside others, cards just join the row.
 */
export function keepPlaces(home: Home, ids: string[]): void {
  const { found, progress } = useKnown.getState();
  const hasOthers = found?.[home]?.some(({ id }) => !isOver(progress[id]?.label));
  if (!hasOthers) note({ found: { ...found, [home]: ids.map((id) => ({ id, chat: noChat })) } });
}

/** The customer's open orders in a store, which it follows for as long as somebody looks. */
export function useOpenOrders(home: Home): OpenOrder[] {
  const { hooks } = useExtension();
  const { found, progress } = useKnown();
  const hasSessionEnded = useHasSessionEnded();
  const cancelling = useCancellations();
  const orders = found?.[home] ?? [];
  const open = orders.filter(({ id }) => !isOver(progress[id]?.label));

  const follow = async (id: string) => [id, await readProgress(hooks, id, progress[id])] as const;
  const readChat = async (id: string): Promise<FoundOrder> => {
    const known = orders.find((order) => order.id === id)?.chat;
    return { id, chat: await readOrderChat(hooks, id, known) };
  };

  usePolling({
    // What was just decided leaves at once.
    about: hasSessionEnded ? undefined : [home, ...cancelling].join(),
    every: 20_000,
    ask: async () => {
      // After a restart the phone may still be reading which ones stood there.
      const reply = await findOpenOrders(
        hooks,
        home,
        () => useKnown.getState().found?.[home]?.map(({ id }) => id) ?? [],
      );
      if (reply.came !== 'answer') return undefined;
      const unheard = reply.answer.filter((id) => !progress[id]);
      // So a new card comes whole.
      const [withChats, news] = await Promise.all([
        Promise.all(reply.answer.map(readChat)),
        Promise.all(unheard.map(follow)),
      ]);
      return { withChats, news };
    },
    take: (read) =>
      read &&
      note({
        found: { ...found, [home]: read.withChats },
        progress: { ...Object.fromEntries(read.news), ...progress },
      }),
  });

  usePolling({
    about: hasSessionEnded ? undefined : open.map(({ id }) => id).join() || undefined,
    every: 3500,
    ask: () => Promise.all(open.map(({ id }) => follow(id))),
    take: (told) => note({ progress: { ...progress, ...Object.fromEntries(told) } }),
  });

  return open.map((order) => ({
    ...order,
    progress: progress[order.id],
    isCancelling: cancelling.includes(order.id),
  }));
}
