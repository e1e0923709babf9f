import type { Phone } from './Phone';
import type { Box, View } from './system/types';
import { everyView, isInFront, isModal, isPicture, isSafeArea, isScroll, isWebPage } from './views';

/** React's priority for events that don't come from a finger. */
export const usual = 32;

/** What native views tell the app by themselves once something has been drawn. */
export class ViewReports {
  /** Where each view was last, by its tag. */
  private readonly places = new Map<number, string>();
  private inFront: View[] = [];

  constructor(private readonly phone: Phone) {}

  send(): void {
    const views = everyView(this.phone.roots);
    for (const view of views) this.tellPlace(view);
    this.tellScreens(views);
  }

  private tell(view: View, event: string, payload: object = {}) {
    this.phone.system.tell(view, event, JSON.stringify(payload), usual);
  }

  private tellPlace(view: View) {
    const { tag, props } = view;
    const box = this.phone.boxes.get(tag);
    const last = this.places.get(tag);
    if (!box || String(box.slice(0, 4)) === last) return;
    this.places.set(tag, String(box.slice(0, 4)));
    const [x, y, width, height] = box;
    if (props.onLayout)
      this.tell(view, 'topLayout', { layout: { x, y, width, height }, target: tag });
    if (isSafeArea(view)) this.tell(view, 'topInsetsChange', this.insetsAt(box));
    if (last !== undefined) return;

    const { x: left, y: top } = props.contentOffset ?? {};
    if (isScroll(view) && props.contentOffset) this.phone.scrolledBy.set(tag, [left, top]);
    if (isModal(view)) this.tell(view, 'topShow');
    if (isWebPage(view)) this.phone.webPages.open(view);
    if (isPicture(view)) {
      const source = { width: 300, height: 200, url: '', uri: '' };
      this.tell(view, 'topLoadStart');
      this.tell(view, 'topLoad', { source, cacheType: 'none' });
      this.tell(view, 'topLoadEnd');
    }
  }

  /** How far the system's bars reach into a view. */
  private insetsAt([, , width, height, x, y]: Box) {
    const { screen, insets } = this.phone.model;
    const reach = (inset: number, distance: number) => Math.max(0, inset - distance);
    return {
      frame: { x, y, width, height },
      insets: {
        top: reach(insets.top, y),
        left: reach(insets.left, x),
        bottom: reach(insets.bottom, screen.height - y - height),
        right: reach(insets.right, screen.width - x - width),
      },
    };
  }

  /** Tells screens when they appear and when they disappear. */
  private tellScreens(views: View[]) {
    const before = this.inFront;
    this.inFront = views.filter(isInFront);
    const without = (some: View[], others: View[]) =>
      some.filter(({ tag }) => !others.some((other) => other.tag === tag));
    for (const screen of without(before, this.inFront)) {
      if (!views.some(({ tag }) => tag === screen.tag)) continue;
      this.tell(screen, 'topWillDisappear');
      this.tell(screen, 'topDisappear');
    }
    for (const screen of without(this.inFront, before)) {
      this.tell(screen, 'topWillAppear');
      this.tell(screen, 'topAppear');
    }
  }
}
