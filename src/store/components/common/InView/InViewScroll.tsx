import { type Ref, use, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewProps,
  type View,
} from 'react-native';

import { prefersLessMotion } from '@/device/motion';

import { measure } from './measure';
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
> & { ref?: Ref<InViewScrollHandle> };

export interface InViewScrollHandle {
  /** Scrolls until something that is in it stands at the top. */
  show(part: View | null): Promise<void>;
}

/** A scroll view that lets each `InView` within it notice when it comes into view. */
export function InViewScroll({ ref, ...props }: InViewScrollProps) {
  const around = use(SightContext);
  const [{ sight, attach }] = useState(() => seeThrough(around));
  useEffect(() => around.watch(sight.moved), [around, sight]);
  const [touch] = useState(createTouch);

  const scroll = useRef<ScrollView>(null);
  const offset = useRef(0);
  function moved({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { y } = nativeEvent.contentOffset;
    // Scrolling counts as a touch too: a mouse's wheel gives no other sign.
    if (y !== offset.current) touch.began();
    offset.current = y;
    sight.moved();
  }
  useImperativeHandle(ref, () => ({
    async show(part) {
      const views = [scroll.current?.getNativeScrollRef(), part];
      const [room, place] = await Promise.all(views.map(measure));
      if (!room || !place) return;
      const y = offset.current + place.y - room.y;
      scroll.current?.scrollTo({ y, animated: !prefersLessMotion() });
    },
  }));

  return (
    <SightContext value={sight}>
      <TouchContext value={touch}>
        <ScrollView
          {...props}
          ref={(view) => {
            scroll.current = view;
            attach(view?.getNativeScrollRef());
          }}
          onTouchStart={touch.began}
          scrollEventThrottle={100}
          onScroll={moved}
          // `onScroll` is throttled, and may miss where a scroll ends.
          onScrollEndDrag={moved}
          onMomentumScrollEnd={moved}
          onLayout={sight.moved}
          onContentSizeChange={sight.moved}
        />
      </TouchContext>
    </SightContext>
  );
}
