import { useRef, useState } from 'react';

import { inShops, online, type Promotion } from './Promotion';

export const channelFilterOptions = [
  { label: 'Todos', value: 'all' },
  { label: inShops, value: inShops },
  { label: online, value: online },
];

const pageSize = 6;

/** The promotions of the channel that the customer has chosen, a few more each time that they ask for them. */
export function useShownPromotions(promotions: Promotion[]) {
  const [selectedChannel, setSelectedChannel] = useState('all');
  const [count, setCount] = useState(pageSize);
  const [isLoadingMore, setIsLoadingMore] = useState(false);
  const waiting = useRef<ReturnType<typeof setTimeout>>(undefined);

  const filtered = promotions.filter(
    ({ canales }) => selectedChannel === 'all' || canales.includes(selectedChannel),
  );
  const show = (promotionCount: number) => {
    clearTimeout(waiting.current);
    setIsLoadingMore(false);
    setCount(promotionCount);
  };
  return {
    shown: filtered.slice(0, count),
    hasMore: count < filtered.length,
    isLoadingMore,
    loadMore() {
      clearTimeout(waiting.current);
      setIsLoadingMore(true);
      waiting.current = setTimeout(() => show(count + pageSize), 800);
    },
    selectedChannel,
    handleChannelSelect(channel: string) {
      if (channel === selectedChannel) return;
      setSelectedChannel(channel);
      show(pageSize);
    },
  };
}
