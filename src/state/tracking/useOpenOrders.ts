import { create } from 'zustand';

import type { CompiledHooks } from '@/framework/documents';
import { usePolling } from '@/framework/navigation/usePolling';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { isEqual } from '@/framework/utilities/isEqual';

import { onSignOut } from '../session/onSignOut';
import { findOpenOrders, type Home } from './findOpenOrders';
import { type OrderChat, readOrderChat } from './readOrderChat';
import { isOver, type OrderProgress, readProgress } from './readProgress';

/** An order that isn't over, as a home shows it. */
export interface OpenOrder {
  id: string;
  progress: OrderProgress;
  chat: OrderChat;
}

const none: Record<Home, OpenOrder[]> = { main: [], express: [] };

/** They stand there at once when the customer comes back to a home, which is drawn anew then. */
const useKnownOrders = create(() => none);
onSignOut(() => useKnownOrders.setState(none));

/** The customer's open orders in a store, which it follows for as long as somebody looks. */
export function useOpenOrders(home: Home): OpenOrder[] {
  const { hooks } = useExtension();
  const orders = useKnownOrders((known) => known[home]);
  const keep = (now: OpenOrder[]) =>
    isEqual(now, orders) || useKnownOrders.setState({ [home]: now });

  usePolling({
    about: home,
    // Most customers have no open order: they are asked about when they open their home.
    every: orders.length ? 20_000 : undefined,
    ask: async () => {
      const found = await findOpenOrders(hooks, home);
      if (found.came !== 'answer') return undefined;
      return Promise.all(found.answer.map((id) => readOrder(hooks, id, orders)));
    },
    take: (found) =>
      found &&
      keep(
        found.map((order) => {
          // The courier may have told more of it since.
          const { progress } = findIn(orders, order.id) ?? order;
          return { ...order, progress };
        }),
      ),
  });

  const onTheirWay = orders.filter(({ progress }) => !isOver(progress));
  usePolling({
    about: onTheirWay.map(({ id }) => id).join() || undefined,
    every: 3500,
    ask: () => Promise.all(onTheirWay.map(({ id, progress }) => readProgress(hooks, id, progress))),
    take: (read) =>
      keep(
        orders.map((order) => {
          const place = onTheirWay.indexOf(order);
          return place < 0 ? order : { ...order, progress: read[place]! };
        }),
      ),
  });

  return onTheirWay;
}

const findIn = (orders: OpenOrder[], wanted: string) => orders.find(({ id }) => id === wanted);

async function readOrder(hooks: CompiledHooks, id: string, known: OpenOrder[]): Promise<OpenOrder> {
  const before = findIn(known, id);
  const [progress, chat] = await Promise.all([
    before?.progress ?? readProgress(hooks, id),
    readOrderChat(hooks, id, before?.chat),
  ]);
  return { id, progress, chat };
}
