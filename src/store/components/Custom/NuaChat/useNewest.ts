import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { prefersLessMotion } from '@/device/motion';
import type { ChatMessage } from '@/state/chat/types';
import type { ListHandle } from '@/store/components/common/List/List';

/** So close to the end, in points, the customer hasn't scrolled up to read. */
const close = 64;

/**
 * Brings new messages into sight, a long one with its beginning. Who has scrolled up to read stays there and is told of
 * an answer; their own messages always show. `said` is the newest message, which a row for the awaited answer may
 * follow.
 */
export function useNewest(rows: ChatMessage[], said?: ChatMessage) {
  const list = useRef<ListHandle>(null);
  /** The scrolling that is under way. Another one ends it at once. */
  const moving = useRef<Promise<void>>(undefined);
  /** The key of the message that was the newest when the customer scrolled up. */
  const [leftAt, setLeftAt] = useState<string>();
  const isAnswer = said?.sender === 'bot';

  async function move(scroll: Promise<void> | undefined) {
    moving.current = scroll;
    await scroll;
    if (moving.current === scroll) moving.current = undefined;
  }
  function scrollToNewest() {
    // The newest message counts as read once the list scrolls to it, also where its end lies below.
    setLeftAt((known) => known && said?.key);
    const index = isAnswer ? rows.lastIndexOf(said) : rows.length - 1;
    const end = { index, viewPosition: 1, viewPositionFallback: 'start' } as const;
    move(list.current?.scrollToIndex({ ...end, animated: !prefersLessMotion() }));
  }

  const last = rows.at(-1)?.key;
  const hasBegun = useRef(false);
  const follow = useEffectEvent(() => {
    const isFirst = !hasBegun.current;
    hasBegun.current = last !== undefined;
    // The list is first drawn at its end.
    if (isFirst || (isAnswer && leftAt !== undefined && !moving.current)) return;
    scrollToNewest();
  });
  useEffect(() => follow(), [last, said?.key]);

  return {
    list,
    hasNews: isAnswer && leftAt !== undefined && said.key !== leftAt,
    showNewest() {
      setLeftAt(undefined);
      scrollToNewest();
    },
    scrollToBottom: () => move(list.current?.scrollToEnd({ animated: !prefersLessMotion() })),
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
      const isAtEnd = contentSize.height - layoutMeasurement.height - contentOffset.y < close;
      setLeftAt((known) => (isAtEnd ? undefined : (known ?? said?.key)));
    },
  };
}
