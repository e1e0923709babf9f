import { type PropsWithChildren, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, type RefreshControlProps, StyleSheet, View } from 'react-native';

/** How far a finger goes until letting go loads again. */
const wholeWay = 96;

/**
 * A browser would load the whole page for a pull. A scroll view wraps itself into its control, and a list sets it on
 * top of its rows.
 */
export function RefreshControl(props: PropsWithChildren<RefreshControlProps>) {
  const { refreshing, onRefresh, title = 'Cargando', style, children } = props;
  const frame = useRef<HTMLElement>(null);
  const [way, setWay] = useState(0);

  const findArea = useEffectEvent(() =>
    children ? frame.current!.firstElementChild : frame.current!.parentElement,
  );
  const release = useEffectEvent((pulled: number) => {
    setWay(0);
    if (pulled >= wholeWay && !refreshing) onRefresh?.();
  });
  useEffect(() => watchPulls(findArea() as HTMLElement, setWay, (pulled) => release(pulled)), []);

  const shown = refreshing ? 1 : Math.min(way / wholeWay, 1);
  return (
    <View ref={frame as never} style={children ? style : styles.aboveRows}>
      {children}
      {shown > 0 && (
        <View
          pointerEvents="none"
          style={[styles.sign, { opacity: shown, transform: [{ translateY: 16 * shown }] }]}
        >
          <ActivityIndicator
            accessibilityLabel={title}
            animating={refreshing}
            hidesWhenStopped={false}
          />
        </View>
      )}
    </View>
  );
}

/** Tells how far a finger has pulled down what stands at its top, and how far when it lets go. */
function watchPulls(
  area: HTMLElement,
  onPull: (way: number) => void,
  onRelease: (way: number) => void,
): () => void {
  const ended = new AbortController();
  const { signal } = ended;
  let from: Touch | undefined;
  let way = 0;

  area.addEventListener(
    'touchstart',
    ({ touches }) => {
      from = touches.length === 1 && area.scrollTop <= 0 ? touches[0] : undefined;
      way = 0;
    },
    { signal, passive: true },
  );
  area.addEventListener(
    'touchmove',
    (event) => {
      if (from === undefined) return;
      const { clientX, clientY } = event.touches[0]!;
      way = clientY - from.clientY;
      const isSideways = Math.abs(clientX - from.clientX) > Math.abs(way);
      // Once a scroll has begun it can't be stopped, and isn't a pull.
      if (way < 0 || isSideways || !event.cancelable) from = undefined;
      else event.preventDefault();
      onPull(from === undefined ? 0 : way);
    },
    { signal, passive: false },
  );
  const end = () => {
    if (from !== undefined) onRelease(way);
    from = undefined;
  };
  area.addEventListener('touchend', end, { signal });
  area.addEventListener('touchcancel', () => (onPull(0), (from = undefined)), { signal });
  return () => ended.abort();
}

const styles = StyleSheet.create({
  aboveRows: { zIndex: 1 },
  sign: {
    position: 'absolute',
    zIndex: 1,
    top: 0,
    alignSelf: 'center',
    padding: 8,
    borderRadius: 20,
    backgroundColor: '#fff',
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)',
  },
});
