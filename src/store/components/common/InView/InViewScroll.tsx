import { use, useEffect, useState } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

import { type Box, measure } from './measure';
import { createSight, type Sight, SightContext } from './Sight';

type InViewScrollProps = Omit<
  ScrollViewProps,
  | 'onScroll'
  | 'onScrollEndDrag'
  | 'onMomentumScrollEnd'
  | 'onLayout'
  | 'onContentSizeChange'
  | 'scrollEventThrottle'
>;

/** A scroll view that lets each `InView` within it notice when it comes into view. */
export function InViewScroll(props: InViewScrollProps) {
  const around = use(SightContext);
  const [{ sight, attach }] = useState(() => throughScroll(around));
  useEffect(() => around.watch(sight.moved), [around, sight]);

  return (
    <SightContext value={sight}>
      <ScrollView
        {...props}
        ref={attach}
        scrollEventThrottle={100}
        onScroll={sight.moved}
        // Between two throttled events a scroll may come to its end.
        onScrollEndDrag={sight.moved}
        onMomentumScrollEnd={sight.moved}
        onLayout={sight.moved}
        onContentSizeChange={sight.moved}
      />
    </SightContext>
  );
}

function throughScroll(around: Sight) {
  let scroll: ScrollView | null = null;
  const sight = createSight(async () => {
    const [own, outer] = await Promise.all([
      measure(scroll?.getNativeScrollRef()),
      around.visiblePart(),
    ]);
    return own && outer && overlap(own, outer);
  });
  const attach = (view: ScrollView | null) => void (scroll = view);
  return { sight, attach };
}

function overlap(one: Box, other: Box): Box {
  const x = Math.max(one.x, other.x);
  const y = Math.max(one.y, other.y);
  return {
    x,
    y,
    width: Math.min(one.x + one.width, other.x + other.width) - x,
    height: Math.min(one.y + one.height, other.y + other.height) - y,
  };
}
