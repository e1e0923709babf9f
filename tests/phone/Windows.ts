import type { Phone } from './Phone';
import type { View } from './system/types';
import { everyView, isInFront, isModal, isScreen, outwards } from './views';

/** How long an iPhone takes a window down. */
const closingTime = 350;

/** The windows that the app asks for, as far as the system opens them. */
export class Windows {
  /** The tags of those that are open, the uppermost last. */
  private open: number[] = [];
  /** All that the app wants open, each as it was drawn last. */
  private readonly asked = new Map<number, { changes: number; isAttached: boolean }>();
  /** For each window of an iPhone, closing ones too: the window that it was opened from, or 0. */
  private readonly openedFrom = new Map<number, number>();

  constructor(private readonly phone: Phone) {}

  /** Looks at what the app has drawn. */
  update(): void {
    const windows = everyView(this.phone.roots).filter(isModal);
    const follow = this.phone.model.name === 'android' ? this.followOnAndroid : this.followOnIphone;
    for (const window of windows) {
      follow.call(this, window);
      window.isDown = !this.open.includes(window.tag);
    }
    for (const tag of [...this.asked.keys()]) {
      if (!windows.some((window) => window.tag === tag)) this.close(tag);
    }
  }

  get uppermost(): View | undefined {
    const tag = this.open.at(-1);
    return everyView(this.phone.roots).find((view) => view.tag === tag);
  }

  private isAttached(window: View): boolean {
    return [...outwards(window.parent)].every(
      (view) => (!isScreen(view) || isInFront(view)) && !(isModal(view) && view.isDown),
    );
  }

  /** Opens a window whenever one of its attributes changes, and takes it down for good when its screen goes. */
  private followOnAndroid(window: View): void {
    const { tag, changes } = window;
    const last = this.asked.get(tag);
    const isAttached = this.isAttached(window);
    this.asked.set(tag, { changes, isAttached });
    if (last?.changes !== changes && !this.open.includes(tag)) this.open.push(tag);
    if (last?.isAttached && !isAttached) this.open = this.open.filter((each) => each !== tag);
  }

  /** Opens one window from the app, and one from each window. Whatever else it is asked for it forgets. */
  private followOnIphone(window: View): void {
    const { tag, props } = window;
    if (props.visible === false) {
      if (this.asked.has(tag)) this.close(tag, window);
      return;
    }
    if (this.asked.has(tag) || !this.isAttached(window)) return;
    this.asked.set(tag, { changes: 0, isAttached: true });
    const from = [...outwards(window.parent)].find(isModal)?.tag ?? 0;
    if ([...this.openedFrom.values()].includes(from) || this.openedFrom.has(tag)) return;
    this.openedFrom.set(tag, from);
    this.open.push(tag);
  }

  /** Closes a window. If the app still draws it, `window` is given and told of the end. */
  private close(tag: number, window?: View): void {
    this.asked.delete(tag);
    this.open = this.open.filter((each) => each !== tag);
    if (this.phone.model.name === 'android') return;
    // An iPhone closes the inner window instead, and the one that is left takes all touches.
    if ([...this.openedFrom.values()].includes(tag)) {
      this.phone.faults.push('A window was closed together with one that was opened from it');
    }
    this.phone.later(() => {
      this.openedFrom.delete(tag);
      if (window) this.phone.system.tell(window, 'topDismiss');
    }, closingTime);
  }
}
