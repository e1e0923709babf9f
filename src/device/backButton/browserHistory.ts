/**
 * A browser's back button leads through its history, whose entries belong to the navigation between screens.
 * So what opens and closes on a screen writes nothing there. When the button leaves an entry on which
 * something is open, the page returns to the entry before anything closes, and the navigation hears of neither.
 *
 * Browsers from before 2026 may lack the interface that tells where in its history the page is, and Firefox loses the
 * present entry at times. There the button leaves the screen together with what is open.
 */

interface HistoryEntry {
  key: string;
  url: string | null;
  sameDocument: boolean;
}

interface BrowserNavigation extends EventTarget {
  currentEntry: { index: number } | null;
  entries(): HistoryEntry[];
  traverseTo(
    key: string,
    options: { info: unknown },
  ): Record<'committed' | 'finished', Promise<unknown>>;
}

interface NavigateEvent extends Event {
  navigationType: 'push' | 'replace' | 'reload' | 'traverse';
  /** What a script has given it along. */
  info: unknown;
}

const { history } = window;
const { navigation } = window as { navigation?: BrowserNavigation };

interface Whereabouts {
  index: number;
  entries: HistoryEntry[];
}

/** Where in its history the page is; nothing where the browser doesn't tell. */
function whereabouts(): Whereabouts | undefined {
  const index = navigation?.currentEntry?.index;
  return index === undefined ? undefined : { index, entries: navigation!.entries() };
}

/**
 * The page can't return once the button has left it altogether. So its first entry gets a double, with the same
 * address and state, to stand on. Nobody notices the two: the button passes from one on to what lies behind the other.
 *
 * Browsers' buttons pass over what a page has written before anything was pressed there, so it waits for that.
 */
export function keepPageBelow(): void {
  const here = whereabouts();
  if (!here || here.entries[here.index - 1]?.sameDocument) return;
  if (navigator.userActivation.hasBeenActive) history.pushState(history.state, '');
  else window.addEventListener('click', keepPageBelow, { capture: true, once: true });
}

const go = history.go.bind(history);

/** Marks the app's own ways through the history. All others are the customer's, which not every browser tells. */
const byApp = 'by the app';

/**
 * Lets scripts that go through the history, such as the navigation between screens, pass over the entries that pages in
 * frames have written.
 */
export function passFrames(): void {
  history.go = (steps = 0) => {
    const here = whereabouts();
    const entry = steps && here?.entries[here.index + steps];
    if (!entry) return go(steps);
    // Another way through the history may take the place of this one.
    const { committed, finished } = navigation!.traverseTo(entry.key, { info: byApp });
    for (const end of [committed, finished]) end.catch(() => {});
  };
}

/**
 * Has the back button call `goBack` while `isNeeded` says so. Else the button passes over entries whose screens are
 * gone, and over those with the address that the customer leaves: beneath a screen that has asked them to sign in lies
 * the one that they saw before.
 */
export function takeBrowserBack(
  isNeeded: () => boolean,
  goBack: () => void,
  isGone: (url: string) => boolean,
): void {
  /** Where a press on one of the browser's buttons found the page. */
  let left: { index: number; address: string } | undefined;
  /** Follows once the page is there again. */
  let onReturn: (() => void) | undefined;

  navigation?.addEventListener('navigate', (event) => {
    const { navigationType, info } = event as NavigateEvent;
    const here = whereabouts();
    left =
      here && navigationType === 'traverse' && info !== byApp
        ? { index: here.index, address: location.href }
        : undefined;
  });

  /** Whether an entry was reached that the navigation between screens has to know of. */
  function isArrival(): boolean {
    if (onReturn) {
      const finish = onReturn;
      onReturn = undefined;
      finish();
      return false;
    }
    const here = whereabouts();
    if (!left || !here) return true;
    const stepsBack = left.index - here.index;
    if (isNeeded()) {
      onReturn = () => stepsBack > 0 && goBack();
      history.go(stepsBack);
      return false;
    }
    const steps = countPassed(here, left.address, stepsBack > 0 ? -1 : 1);
    if (steps !== 0) history.go(steps);
    return steps === 0;
  }

  /** How many steps lead from here to an entry that shows the customer something else than they leave. */
  function countPassed({ index, entries }: Whereabouts, address: string, step: 1 | -1): number {
    const isPassed = (url?: string | null) => !!url && (url === address || isGone(url));
    let steps = 0;
    while (isPassed(entries[index + steps]?.url)) steps += step;
    return steps;
  }

  // The start of the app sees to it that this is the first to listen.
  window.addEventListener('popstate', (event) => {
    if (!isArrival()) event.stopImmediatePropagation();
  });
}

/**
 * How many entries pages in frames have written, but for a number that stays the same: the navigation sees its own alone.
 * Not a number where the browser doesn't tell.
 */
export const countFrameEntries = (): number =>
  history.length - (whereabouts()?.entries.length ?? NaN);

/**
 * Takes back what a frame that goes has written: so many entries. When another screen takes the place of the frame's,
 * each of them would cost a press on the way back.
 */
export function leaveFrame(entries: number): void {
  if (!(entries > 0)) return;
  const leave = (event: Event) => {
    if ((event as NavigateEvent).navigationType === 'replace') go(-entries);
  };
  // The screens change in the same moment, or not at all.
  const signal = AbortSignal.timeout(200);
  navigation?.addEventListener('currententrychange', leave, { once: true, signal });
}
