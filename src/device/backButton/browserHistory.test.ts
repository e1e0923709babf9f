/**
 * A page in a browser as Firefox is: its button isn't told from a script, and passes over entries on which nothing was
 * pressed.
 */
function openPage() {
  const page = new EventTarget();
  const newEntry = (key: number) => ({ key: String(key), url: 'http://shop/', sameDocument: true });
  const entries = [newEntry(0)];
  const pressed = new Set<string>();
  const userActivation = { hasBeenActive: false };
  let index = 0;
  let isEntryLost = false;

  function arrive(next: number, info?: unknown) {
    const facts = { navigationType: 'traverse', userInitiated: false, info };
    navigation.dispatchEvent(Object.assign(new Event('navigate'), facts));
    index = next;
    page.dispatchEvent(new Event('popstate'));
  }
  const navigation = Object.assign(new EventTarget(), {
    entries: () => entries,
    traverseTo(key: string, { info }: { info?: unknown } = {}) {
      arrive(Number(key), info);
      return { committed: Promise.resolve(), finished: Promise.resolve() };
    },
  });
  Object.defineProperty(navigation, 'currentEntry', {
    get: () => (isEntryLost ? null : { index }),
  });
  const history = {
    go() {},
    pushState: () => entries.splice(++index, Infinity, newEntry(index)),
  };
  Object.assign(window, {
    history,
    navigation,
    location: { href: 'http://shop/' },
    addEventListener: page.addEventListener.bind(page),
  });
  Object.defineProperty(globalThis, 'navigator', { value: { userActivation }, configurable: true });

  return {
    entries,
    history: history as unknown as History,
    loseEntry() {
      isEntryLost = true;
    },
    press() {
      pressed.add(String(index));
      userActivation.hasBeenActive = true;
      page.dispatchEvent(new Event('click'));
    },
    pressBack() {
      const next = entries.findLastIndex(({ key }, each) => each < index && pressed.has(key));
      if (next < 0) throw new Error('The customer has left the shop.');
      arrive(next);
    },
  };
}

test('the button of any browser closes what is open, and no script does', () => {
  const { entries, history, press, pressBack } = openPage();
  const { onBackPress } = jest.requireActual<typeof import('./index.web')>('./index.web');
  const hear = jest.fn();
  window.addEventListener('popstate', hear);

  // What opens by itself, before anything was pressed.
  const stop = onBackPress(() => {});
  press();
  stop();
  const close = jest.fn();
  press();
  onBackPress(close);
  pressBack();
  expect([close, hear].map(({ mock }) => mock.calls.length)).toEqual([1, 0]);
  history.go(-1);
  expect([close, hear].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
  // Where nothing lies behind the shop, each of them costs a press to leave it.
  expect(entries).toHaveLength(2);
});

test('where the browser has lost its place, its button leaves the screen with what is open', () => {
  jest.resetModules();
  const { press, pressBack, loseEntry } = openPage();
  const { onBackPress } = jest.requireActual<typeof import('./index.web')>('./index.web');
  const hear = jest.fn();
  window.addEventListener('popstate', hear);
  press();
  onBackPress(() => {});
  press();
  loseEntry();
  const close = jest.fn();
  onBackPress(close);
  pressBack();
  expect([close, hear].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
});
