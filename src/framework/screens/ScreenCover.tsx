import {
  createContext,
  Fragment,
  type ReactNode,
  use,
  useEffect,
  useId,
  useLayoutEffect,
  useState,
} from 'react';

import { Covered } from '@/device/modal/Coverable';

type Covers = Record<string, ReactNode>;

const IsCoveredContext = createContext(false);

/** After an update that was closed a promotion may follow. */
const pause = 500;

/** Whether nothing lies over the screen of a component, nor did just before. What opens by itself waits for that. */
export function useIsScreenClear(): boolean {
  const isCovered = use(IsCoveredContext);
  const [isClear, setClear] = useState(!isCovered);
  if (isCovered && isClear) setClear(false);
  useEffect(() => {
    if (isCovered || isClear) return undefined;
    const timer = setTimeout(() => setClear(true), pause);
    return () => clearTimeout(timer);
  }, [isCovered, isClear]);
  return isClear && !isCovered;
}

const CoversContext = createContext<(change: (covers: Covers) => Covers) => void>(() => {});

/**
 * Draws its children over all of their screen, wherever they stand there. The tabs below the screen stay in reach,
 * which a modal would cover too.
 */
export function ScreenCover({ children }: { children: ReactNode }) {
  const change = use(CoversContext);
  const id = useId();
  useLayoutEffect(
    () => change((covers) => ({ ...covers, [id]: children })),
    [change, id, children],
  );
  useLayoutEffect(() => () => change(({ [id]: _gone, ...others }) => others), [change, id]);
  return null;
}

/** A screen's content, and what lies over it. */
export function CoverableScreen({ children }: { children?: ReactNode }) {
  const [covers, change] = useState<Covers>({});
  const open = Object.entries(covers);
  return (
    <CoversContext value={change}>
      <Covered
        by={open.length ? open.map(([id, cover]) => <Fragment key={id}>{cover}</Fragment>) : null}
      >
        <IsCoveredContext value={open.length > 0}>{children}</IsCoveredContext>
      </Covered>
    </CoversContext>
  );
}
