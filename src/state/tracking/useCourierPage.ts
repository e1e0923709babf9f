import { useState } from 'react';

import { usePolling } from '@/framework/navigation/usePolling';
import { useExtension } from '@/framework/screens/ExtensionProvider';

import { type PageHook, readPage } from './courier';

/** The address of a page on which the customer follows an order. It stays the same, so it is asked for until it is there. */
export function useCourierPage(name: PageHook, orderId: string): string | undefined {
  const { hooks } = useExtension();
  const [page, setPage] = useState<{ orderId: string; url: string }>();
  const url = page?.orderId === orderId ? page.url : undefined;

  usePolling({
    about: url ? undefined : orderId,
    every: 15_000,
    ask: () => readPage(hooks, name, orderId),
    take: (reply) => {
      if (reply.came === 'answer') setPage({ orderId, url: reply.answer });
    },
  });
  return url;
}
