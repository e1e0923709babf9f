import { randomUUID } from 'node:crypto';
import { setImmediate } from 'node:timers/promises';
import { createContext, Script } from 'node:vm';

import { buildSync } from 'esbuild';

import { VirtualClock } from '../cart/VirtualClock';
import { Activity } from './Activity';
import { Keyboard } from './Keyboard';
import type { openLayout } from './layout';
import { Network, type Call } from './Network';
import type { Box, Machine, System, View } from './system/types';
import { ViewReports } from './ViewReports';
import { isScreen, isWebPage, uncovered } from './views';
import { WebPages } from './WebPages';
import { Windows } from './Windows';

/** What a phone has before the app is on it. */
export interface Model extends Pick<Machine, 'name' | 'screen' | 'insets'> {
  nativeCode: string;
  manifest: string;
  layOut: Awaited<ReturnType<typeof openLayout>>;
}

/** The system is written for the app's script engine, and lives in there. */
function compileSystem(): Script {
  const { outputFiles } = buildSync({
    entryPoints: ['tests/phone/system/index.ts'],
    bundle: true,
    write: false,
    format: 'iife',
    globalName: 'built',
    target: 'es2022',
  });
  return new Script(`(machine) => { ${outputFiles[0]!.text} return built.system; }`, {
    filename: 'system.js',
  });
}
let compiled: Script | undefined;

/** What a phone keeps while the app is closed. */
export type Stored = Pick<System, 'storage' | 'secrets' | 'webCookies' | 'clientCookies'>;

/** How long an answer is usually on its way, in milliseconds: the same on any machine. */
export const travel = 30;
/** How an answer comes: after so many milliseconds, or not at all. The store has done what was asked all the same. */
export type Way = number | 'lost' | 'silent';
/** So many milliseconds after they were drawn, views report where they are. */
const layoutTime = 5;
/** What a view reports that a finger has scrolled, or the app on each system. */
const scrollEvents = {
  finger: ['ScrollBeginDrag', 'Scroll', 'ScrollEndDrag', 'MomentumScrollEnd'],
  android: ['Scroll'],
  ios: ['Scroll', 'MomentumScrollEnd'],
};

/**
 * A phone without a screen. It runs the code that phones load, and has a time of its own, which goes by only
 * when a test lets it: a task takes none of it, and a wait is over at once. So the same happens in the same
 * order on any machine, however busy it is.
 */
export class Phone {
  readonly clock = new VirtualClock();
  /** Errors that the app has thrown, until `pass` fails with them. */
  readonly faults: string[] = [];
  /** What the app has told the system. */
  readonly notes: string[] = [];
  /** The kinds of links that no app is there for. */
  readonly unknownLinks = new Set<string>();
  /** The day that the customer chooses in a calendar. */
  chosenDay = new Date();
  readonly scrolledBy = new Map<number, [x: number, y: number]>();
  /** What has been written into the fields, by their tags. */
  readonly written = new Map<number, string>();
  /** How many requests the app has sent. */
  requestCount = 0;
  /** Knows the path or page of the link that opens the app, if one does. */
  activity = new Activity();
  readonly system: System;
  readonly context = createContext();
  readonly network: Network;
  /** How the answer to a request comes. */
  wayOf = (_call: Call): Way => travel;
  /** Called when the app has drawn something. */
  onDraw = () => {};
  /** Is called with a name for what the screen shows, before the customer goes on. */
  onLook = async (_name: string) => {};
  readonly webPages = new WebPages(this);
  private readonly reports = new ViewReports(this);
  private readonly windows = new Windows(this);
  readonly keyboard = new Keyboard(this);
  private readonly lastBoxes = new Map<number, Box>();
  private isLaidOut = false;
  private isToReport = false;
  private isOn = true;

  constructor(
    readonly model: Model,
    store: string,
  ) {
    this.network = new Network(store);
    compiled ??= compileSystem();
    this.system = compiled.runInContext(this.context)(this.machine());
    process.on('unhandledRejection', this.hearRejection);
  }

  private readonly hearRejection = (reason: unknown) => {
    this.faults.push(`Nobody has caught ${(reason as Error | undefined)?.stack ?? reason}`);
  };

  private machine(): Machine {
    const { clock, network } = this;
    const { name, screen, insets, nativeCode, manifest } = this.model;
    return {
      name,
      screen,
      insets,
      nativeCode,
      manifest,
      now: () => clock.now,
      startedAt: Date.now(),
      launchLink: () => (this.activity.link ? this.linkTo(this.activity.link) : null),
      setTimeout: (work, ms) => this.later(work, ms),
      clearTimeout: (timer) => clock.clearTimeout(timer),
      randomId: () => randomUUID(),
      encode: btoa,
      decode: atob,
      fail: (fault) => void this.faults.push(fault),
      note: (event) => void this.notes.push(event),
      chosenDay: () => this.chosenDay.getTime(),
      hasAppFor: (link) => !this.unknownLinks.has(link.split(':')[0]!),
      request: (json, onAnswer, onFailure) => {
        this.requestCount++;
        const answer = network.send(json);
        answer.catch(() => {});
        // The answer is there by then, because the phone's time stands still while the store works.
        const arrive = () => void answer.then(onAnswer, ({ message }) => onFailure(message));
        this.deliver(JSON.parse(json), arrive, onFailure);
      },
      openSocket: (id, url, tell) =>
        this.deliver(
          { url, method: 'GET', headers: [] },
          () => network.openSocket(id, url, tell),
          (message) => tell('websocketFailed', JSON.stringify({ id, message })),
        ),
      sendOverSocket: (...call) => network.sendOverSocket(...call),
      closeSocket: (id) => network.closeSocket(id),
      onDraw: () => this.redraw(),
      boxOf: (view) => this.boxOf(view),
      command: (view, command, args) => this.obey(view, command, args),
      answerWebPage: (question, isAllowed) => this.webPages.answer(question, isAllowed),
    };
  }

  /** Lets an answer come, or get lost, as it is wished for this one. */
  private deliver(call: Call, arrive: () => void, lose: (why: string) => void): void {
    const way = this.wayOf(call);
    if (way === 'silent') return;
    if (way === 'lost') this.later(() => lose('The connection was lost'), travel);
    else this.later(arrive, way);
  }

  /** Gives the app what it has stored before it was closed. */
  restore(stored: Stored): void {
    for (const place of ['storage', 'secrets', 'webCookies', 'clientCookies'] as const) {
      for (const [key, text] of stored[place]) this.system[place].set(key, text);
    }
  }

  /** The address outside of the app that opens a path in it. Web pages keep their own addresses. */
  linkTo(path: string): string {
    return path.startsWith('/') ? `${JSON.parse(this.model.manifest).scheme}:/${path}` : path;
  }

  /** Hands over a link that stands somewhere outside of the app. */
  follow(path: string): void {
    if (this.model.name === 'android') this.activity.take(path);
    this.system.announce('url', JSON.stringify({ url: this.linkTo(path) }));
  }

  /** The phone takes down what the app has drawn, and has it drawn anew. The app itself runs on. */
  drawAnew(): void {
    this.system.stopApp();
    if (this.model.name === 'android') this.activity = this.activity.makeAnew();
    this.system.startApp();
  }

  start(code: Script): void {
    code.runInContext(this.context);
    this.system.startApp();
  }

  close(): void {
    this.isOn = false;
    process.off('unhandledRejection', this.hearRejection);
    this.network.close();
  }

  /** Runs the work after so many milliseconds, but at least one, unless the app is closed by then. */
  later(work: () => void, ms: number): unknown {
    return this.clock.setTimeout(() => this.isOn && work(), Math.max(ms, 1));
  }

  /** Lets everything happen that needs no time. */
  private async settle(): Promise<void> {
    await setImmediate();
    await this.network.answered();
  }

  /** Lets time go by, and fails if the app has thrown an error meanwhile. */
  async pass(ms: number): Promise<void> {
    const until = this.clock.now + ms;
    await this.settle();
    while (this.clock.runNext(until)) await this.settle();
    this.clock.now = until;
    const faults = new Set(this.faults.splice(0));
    if (faults.size === 0) return;
    // Also names the native modules that aren't linked, since they may be the reason.
    const absent = this.notes.filter((note) => note.startsWith('No native module'));
    throw new Error([...[...faults].slice(0, 5), ...absent].join('\n'));
  }

  private redraw(): void {
    this.isLaidOut = false;
    this.windows.update();
    this.keyboard.follow();
    this.onDraw();
    if (this.isToReport) return;
    this.isToReport = true;
    this.later(() => {
      this.isToReport = false;
      this.reports.send();
    }, layoutTime);
  }

  get roots(): View[] {
    return [...this.system.roots.values()].flat();
  }

  /** Where all views lie, by their tags. */
  get boxes(): Map<number, Box> {
    if (!this.isLaidOut) this.model.layOut(this.roots, this.scrolledBy, this.lastBoxes);
    this.isLaidOut = true;
    return this.lastBoxes;
  }

  boxOf({ tag }: View): Box {
    return this.boxes.get(tag) ?? [0, 0, 0, 0, 0, 0];
  }

  /** Tells the app a moment later what has happened to a view. */
  tellSoon(view: View, event: string, payload: object): void {
    this.later(() => this.system.tell(view, event, JSON.stringify(payload)), 1);
  }

  private obey(view: View, command: string, args: any[]): void {
    const { tag } = view;
    const { name } = this.model;
    if (isWebPage(view)) this.later(() => this.webPages.obey(view, command, args), 1);
    if (command === 'scrollTo') this.scroll(view, args[0] ?? 0, args[1] ?? 0, name);
    if (command === 'scrollToEnd') this.scroll(view, Infinity, Infinity, name);
    if (command === 'focus') {
      this.keyboard.openFor(view);
      this.tellSoon(view, 'topFocus', { target: tag });
    }
    if (command === 'blur') {
      this.keyboard.closeFor(view);
      this.tellSoon(view, 'topBlur', { target: tag });
    }
    if (command === 'setTextAndSelection') this.written.set(tag, args[1] ?? '');
  }

  /** Scrolls a view's content to a place, as far as it goes. */
  scroll(view: View, x: number, y: number, by: keyof typeof scrollEvents = 'finger'): void {
    // An iPhone closes the keyboard by itself, also where there is nothing to scroll. On Android the app does so.
    const isDrag = by === 'finger' && this.model.name === 'ios';
    if (isDrag && view.props.keyboardDismissMode === 'on-drag') this.keyboard.leave();
    const [, , width, height] = this.boxOf(view);
    // On an iPhone the sign of refreshing comes first among the children, and the content last.
    const content = view.children.at(-1) ?? view;
    const [, , contentWidth, contentHeight] = this.boxOf(content);
    const within = (place: number, most: number) => Math.max(0, Math.min(place, most));
    const right = within(x, contentWidth - width);
    const down = within(y, contentHeight - height);
    const [lastRight, lastDown] = this.scrolledBy.get(view.tag) ?? [0, 0];
    if (right === lastRight && down === lastDown) return;
    this.scrolledBy.set(view.tag, [right, down]);
    this.isLaidOut = false;
    const payload = {
      contentOffset: { x: right, y: down },
      contentSize: { width: contentWidth, height: contentHeight },
      layoutMeasurement: { width, height },
      contentInset: { top: 0, left: 0, bottom: 0, right: 0 },
      zoomScale: 1,
      velocity: { x: 0, y: 0 },
      // Android itself takes a finger that scrolls away from what it presses. An iPhone leaves that to the app.
      ...(this.model.name === 'android' && { responderIgnoreScroll: true }),
    };
    for (const event of scrollEvents[by]) this.tellSoon(view, `top${event}`, payload);
  }

  /** The screens that lie uppermost, outer ones first. Windows may cover them. */
  get screens(): View[] {
    return uncovered(this.roots).filter(isScreen);
  }

  /** The uppermost window that is open over the app, if there is one. */
  get window(): View | undefined {
    return this.windows.uppermost;
  }

  /** The views that a customer can see or scroll to, parents first: those of the uppermost window, if there is one. */
  get shown(): View[] {
    const { window } = this;
    return window ? uncovered(window.children, window) : uncovered(this.roots);
  }
}
