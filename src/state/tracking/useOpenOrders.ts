import { create } from 'zustand';
import { persist } from 'zustand/middleware';

import { usePolling } from '@/framework/navigation/usePolling';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { persistedValue } from '@/framework/storage/persistedValue';
import { isEqual } from '@/framework/utilities/isEqual';
import { isRecord } from '@/framework/utilities/isRecord';

import { wasCancelled } from '../orders/cancellations';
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
  /** Missing until it has been read; the card keeps its place meanwhile. */
  progress?: OrderProgress;
  /** Whether its cancellation was requested and isn't decided yet. */
  isCancelling: boolean;
}

interface Known {
  found: Partial<Record<Home, FoundOrder[]>> | null;
  progress: Record<string, OrderProgress>;
}

const nothingKnown: Known = { found: null, progress: {} };

/**
 * The open orders of both homes, so that their cards are there at once when the customer comes back. After a restart
 * only the cards' places are: their texts may be out of date, and a chat's address isn't stored because anybody who has
 * it can read the chat.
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

/** Reads stored places, and leaves out anything that isn't an order. */
const placesIn = (stored: unknown): FoundOrder[] | undefined =>
  Array.isArray(stored)
    ? stored
        .filter((one) => isRecord(one) && typeof one.id === 'string' && isRecord(one.chat))
        .map(({ id, chat }) => ({ id, chat: { ...chat, chatUrl: undefined } }))
    : undefined;

/** The names of picker and driver are stored only for orders with a chat, because their cards are higher. */
const placeOf = ({ id, chat }: FoundOrder): FoundOrder => ({
  id,
  chat: chat.chatUrl === '' ? noChat : { ...chat, chatUrl: '' },
});

/** Changes the store only for real news, because each change is drawn and stored. */
function note(news: Partial<Known>): void {
  const known = useKnown.getState();
  if (!isEqual({ ...known, ...news }, known)) useKnown.setState(news);
}

/**
 * Keeps places on the home for orders that were just placed. Without them, the first card to appear would push away
 * what the customer is about to press. If the home has other cards, new ones just join their row.
 */
export function keepPlaces(home: Home, ids: string[]): void {
  const { found, progress } = useKnown.getState();
  const hasOthers = found?.[home]?.some(({ id }) => !isOver(progress[id]?.label));
  if (!hasOthers) note({ found: { ...found, [home]: ids.map((id) => ({ id, chat: noChat })) } });
}

/** The customer's open orders in a store, read again and again while the screen is seen. */
export function useOpenOrders(home: Home): OpenOrder[] {
  const { hooks } = useExtension();
  const { found, progress } = useKnown();
  const hasSessionEnded = useHasSessionEnded();
  const cancelling = useCancellations();
  const orders = found?.[home] ?? [];
  const open = orders.filter(({ id }) => !isOver(progress[id]?.label) && !wasCancelled(id));

  const follow = async (id: string) => [id, await readProgress(hooks, id, progress[id])] as const;
  const readChat = async (id: string): Promise<FoundOrder> => {
    const known = orders.find((order) => order.id === id)?.chat;
    return { id, chat: await readOrderChat(hooks, id, known) };
  };

  usePolling({
    // With `cancelling` here, the home is read again at once when a cancellation is decided.
    about: hasSessionEnded ? undefined : [home, ...cancelling].join(),
    every: 20_000,
    ask: async () => {
      // A function, because after a restart the stored orders may not have been read yet.
      const reply = await findOpenOrders(
        hooks,
        home,
        () => useKnown.getState().found?.[home]?.map(({ id }) => id) ?? [],
      );
      if (reply.came !== 'answer') return undefined;
      const unheard = reply.answer.filter((id) => !progress[id]);
      // Read together, so that a new card appears complete.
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
