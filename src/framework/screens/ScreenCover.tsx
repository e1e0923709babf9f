import {
  createContext,
  Fragment,
  type ReactNode,
  use,
  useId,
  useLayoutEffect,
  useState,
} from 'react';

import { Covered } from '@/device/modal/Coverable';

type Covers = Record<string, ReactNode>;

const IsCoveredContext = createContext(false);

/** Whether something lies over the screen of a component, such as a pop-up. */
export const useIsScreenCovered = (): boolean => use(IsCoveredContext);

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
