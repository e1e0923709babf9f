import { act, renderHook } from '@testing-library/react-native';

import { inShops, online, type Promotion } from './Promotion';
import { useShownPromotions } from './useShownPromotions';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Opens that many promotions, of which every other one is for shops. */
function open(count: number) {
  const promotions = Array.from({ length: count }, (_, id) => ({
    id,
    canales: [id % 2 ? inShops : online],
  })) as Promotion[];
  const { result } = renderHook(() => useShownPromotions(promotions));
  return {
    loadMore: () => act(() => result.current.loadMore()),
    choose: (channel: string) => act(() => result.current.handleChannelSelect(channel)),
    pass: (ms: number) => act(() => jest.advanceTimersByTime(ms)),
    seen: () => [result.current.shown.length, result.current.hasMore, result.current.isLoadingMore],
  };
}

test('six more come each time, after a moment, until there are no others', () => {
  const { loadMore, pass, seen } = open(14);
  expect(seen()).toEqual([6, true, false]);
  loadMore();
  pass(799);
  expect(seen()).toEqual([6, true, true]);
  pass(1);
  expect(seen()).toEqual([12, true, false]);
  loadMore();
  pass(800);
  expect(seen()).toEqual([14, false, false]);
  expect(open(6).seen()).toEqual([6, false, false]);
});

test('another channel begins anew, whatever was still to come of the one before', () => {
  const { loadMore, choose, pass, seen } = open(30);
  loadMore();
  loadMore();
  pass(400);
  choose(inShops);
  pass(800);
  expect(seen()).toEqual([6, true, false]);
  loadMore();
  pass(800);
  choose(inShops);
  expect(seen()).toEqual([12, true, false]);
});
