import { createContext, use, useId, useLayoutEffect, useMemo, useState } from 'react';
import { create } from 'zustand';

import { movingTime } from './movingTime';
import { useIsOnTop } from './useIsOnTop';

/** An iPhone opens one window from the app, and one from within each window. It drops a second for good. */
const opensOne = movingTime > 0;

interface Place {
  id: string;
  /** The window that it stands in. */
  within?: string;
  makesWay: boolean;
}

/** In the order in which they came. */
interface Windows {
  /** Windows that have something to show, on a screen that is in front. */
  wanted: Place[];
  open: Place[];
  /** Windows that an iPhone is still opening. */
  coming: Place[];
  going: Place[];
}

const useWindows = create<Windows>(() => ({ wanted: [], open: [], coming: [], going: [] }));

/** Adds a window to some of them, until the function that it gives back is called. */
function join(some: keyof Windows, window: Place): () => void {
  const place = { ...window };
  useWindows.setState((all) => ({ [some]: [...all[some], place] }));
  return () =>
    useWindows.setState((all) => ({ [some]: all[some].filter((each) => each !== place) }));
}

function isFree({ id, within, makesWay }: Place, { wanted, open, coming, going }: Windows) {
  const isOuter = (each: Place) => each.id === within;
  if (within && (!open.some(isOuter) || coming.some(isOuter))) return false;

  const isBeside = (each: Place) => each.within === within;
  const isInTheWay = (each: Place) => each.id !== id && (opensOne || each.makesWay);
  if (going.some(isBeside) || open.filter(isBeside).some(isInTheWay)) return false;

  const waiting = wanted.filter(isBeside);
  const next = waiting.find((each) => !each.makesWay) ?? waiting[0];
  return next?.id === id || !(opensOne || makesWay);
}

/** The window around a component, and whether it stays: it can only close once those within it have. */
export const OuterWindow = createContext<{ id: string; stays: boolean } | undefined>(undefined);

/**
 * Whether a modal that is wanted can open: not while its screen is covered, nor while an iPhone has another one open.
 * One that makes way does so only while nothing else is wanted, or it would lie over what the customer is busy with. Of
 * several that make way the first one stays, and comes back.
 */
export function useTurnToOpen(isWanted: boolean, makesWay = false) {
  const id = useId();
  const outer = use(OuterWindow);
  const within = outer?.id;
  const isOnTop = useIsOnTop();
  const window = useMemo(() => ({ id, within, makesWay }), [id, within, makesWay]);
  const canOpen = useWindows((all) => isFree(window, all));
  const hasInner = useWindows(
    ({ open, going }) => opensOne && [...open, ...going].some((each) => each.within === id),
  );

  const isDue = isWanted && isOnTop && outer?.stays !== false;
  const stays = isDue && canOpen;
  const isOpen = stays || hasInner;
  useLayoutEffect(() => (isDue ? join('wanted', window) : undefined), [isDue, window]);
  useLayoutEffect(() => (isOpen ? open(window) : undefined), [isOpen, window]);

  const [wasOpen, setWasOpen] = useState(false);
  const isBegun = isWanted && (wasOpen || isOpen);
  if (isBegun !== wasOpen) setWasOpen(isBegun);

  return {
    isOpen,
    /** Whether only the system is to close the window, so that it comes back as it was. */
    isAway: isBegun && !isOpen && !(makesWay && isOnTop),
    asOuter: useMemo(() => ({ id, stays }), [id, stays]),
  };
}

function open(window: Place): () => void {
  const close = join('open', window);
  if (!opensOne) return close;
  const arrive = join('coming', window);
  const arrival = setTimeout(arrive, movingTime);
  return () => {
    clearTimeout(arrival);
    arrive();
    setTimeout(join('going', window), movingTime);
    close();
  };
}
