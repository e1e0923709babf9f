import { use, useEffect, useState } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

import { seeThrough } from './seeThrough';
import { SightContext } from './Sight';
import { createTouch, TouchContext } from './Touch';

type InViewScrollProps = Omit<
  ScrollViewProps,
  | 'onTouchStart'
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
  const [{ sight, attach }] = useState(() => seeThrough(around));
  useEffect(() => around.watch(sight.moved), [around, sight]);
  const [touch] = useState(createTouch);

  return (
    <SightContext value={sight}>
      <TouchContext value={touch}>
        <ScrollView
          {...props}
          onTouchStart={touch.began}
          ref={(scroll) => attach(scroll?.getNativeScrollRef())}
          scrollEventThrottle={100}
          onScroll={sight.moved}
          // Between two throttled events a scroll may come to its end.
          onScrollEndDrag={sight.moved}
          onMomentumScrollEnd={sight.moved}
          onLayout={sight.moved}
          onContentSizeChange={sight.moved}
        />
      </TouchContext>
    </SightContext>
  );
}
