/*
 * Tests when useNewest scrolls to a new message and when it only reports news. The list is a fake
 * whose scrolling lasts until the test lets it arrive, so messages can come in midway. Scroll
 * events with made-up measures tell the hook where the reader is.
 */
import { act, renderHook } from '@testing-library/react-native';

import type { ChatMessage } from '@/state/chat/types';
import type { ListHandle } from '@/store/components/common/List/List';

import { useNewest } from './useNewest';

const bot = (key: string): ChatMessage => ({ key, sender: 'bot', text: key });
const user = (key: string): ChatMessage => ({ key, sender: 'user', text: key });

/** A conversation whose first answer is longer than the screen, so that its end lies below. */
function openConversation() {
  const first = [bot('long')];
  const { result, rerender } = renderHook((rows: ChatMessage[]) => useNewest(rows, rows.at(-1)), {
    initialProps: first,
  });
  // Ends the scrolling under way; it does nothing until the first one has begun.
  let arrive = () => {};
  const scrollToIndex = jest.fn(() => {
    // A new scrolling ends the one before it.
    arrive();
    return new Promise<void>((resolve) => (arrive = resolve));
  });
  result.current.list.current = { scrollToIndex } as Partial<ListHandle> as ListHandle;
  const scrollTo = (y: number) =>
    act(() =>
      result.current.onScroll({
        nativeEvent: {
          contentOffset: { y },
          contentSize: { height: 2000 },
          layoutMeasurement: { height: 400 },
        },
      } as Parameters<typeof result.current.onScroll>[0]),
    );
  // Shows 900 to 1300 of a height of 2000, so the end lies 700 below the visible part.
  scrollTo(900);
  return {
    result,
    rerender,
    first,
    scrollTo,
    scrollToIndex,
    arrive: () => act(async () => arrive()),
  };
}

test('an answer that the list brings into sight is no news, even while it still moves', async () => {
  const { result, rerender, first, scrollTo, scrollToIndex, arrive } = openConversation();
  // The questions come one by one, so the second arrives while the scrolling for the first may
  // still run. The answer then has index 3, after 'long', 'question' and 'another'.
  const asked = [...first, user('question'), user('another')];
  rerender(asked.slice(0, 2));
  rerender(asked);
  await act(async () => {});
  rerender([...asked, bot('answer')]);
  expect(scrollToIndex).toHaveBeenLastCalledWith(expect.objectContaining({ index: 3 }));
  // Reports a place midway: 1200 + 400 is 1600, still 400 short of the end, and even so the answer
  // must not count as news.
  scrollTo(1200);
  await arrive();
  expect(result.current.hasNews).toBe(false);
});

test('who reads further up stays there, and is told of an answer', () => {
  const { result, rerender, first, scrollToIndex } = openConversation();
  // No question came before this answer and the reader is still at 900, so the list must not move.
  rerender([...first, bot('answer')]);
  expect(scrollToIndex).not.toHaveBeenCalled();
  expect(result.current.hasNews).toBe(true);
});
