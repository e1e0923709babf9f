import { machine } from './machine';
import { describe, frame, later, run } from './run';

type Work = (...args: any[]) => void;

const timers = new Map<number, unknown>();
let lastTimer = 0;

function setTimer(work: () => void, ms: number, repeats: boolean): number {
  const id = ++lastTimer;
  const set = () => timers.set(id, later(act, ms));
  const act = () => {
    timers.delete(id);
    if (repeats) set();
    work();
  };
  set();
  return id;
}

function clearTimer(id: number): void {
  machine.clearTimeout(timers.get(id));
  timers.delete(id);
}

/** Runs a task in a turn of its own. A task that isn't finished gives a function for the rest. */
function scheduleTask(_priority: number, work: (isLate: boolean) => unknown) {
  const task = { isCancelled: false };
  const act = (part: typeof work) =>
    later(() => {
      if (task.isCancelled) return;
      const rest = part(false);
      if (typeof rest === 'function') act(rest as typeof work);
    });
  act(work);
  return task;
}

const scheduler = {
  unstable_ImmediatePriority: 1,
  unstable_UserBlockingPriority: 2,
  unstable_NormalPriority: 3,
  unstable_LowPriority: 4,
  unstable_IdlePriority: 5,
  unstable_scheduleCallback: scheduleTask,
  unstable_cancelCallback: (task: ReturnType<typeof scheduleTask>) => (task.isCancelled = true),
  unstable_shouldYield: () => false,
  unstable_requestPaint() {},
  unstable_now: machine.now,
  unstable_getCurrentPriorityLevel: () => 3,
};

const warning = 2;

class TextEncoder {
  encode(text = ''): Uint8Array {
    const bytes = unescape(encodeURIComponent(text));
    return Uint8Array.from(bytes, (letter) => letter.charCodeAt(0));
  }
}

/** What the app can have called by name, such as its own start. */
const callable: Record<string, () => Record<string, Work>> = {};

/** What is there before the app's first line runs, beside the script engine's own. */
export const globals = {
  RN$Bridgeless: true,
  RN$useAlwaysAvailableJSErrorHandling: true,
  RN$registerCallableModule: (name: string, open: () => any) => void (callable[name] = open),
  RN$isRuntimeReady: () => true,
  RN$hasHandledFatalException: () => false,
  RN$notifyOfFatalException() {},
  RN$inExceptionHandler: () => false,
  RN$registerExceptionListener() {},
  RN$handleException(error: unknown) {
    machine.fail(describe(error));
    return true;
  },
  HermesInternal: {
    hasPromise: () => true,
    // Does nothing, because the phone itself notices rejections that nobody has caught.
    enablePromiseRejectionTracker() {},
    getRuntimeProperties: () => ({}),
  },
  nativeRuntimeScheduler: scheduler,
  nativeLoggingHook(text: string, level: number) {
    machine.note(text);
    // The app may catch an error of the script engine and only log it: that is a fault, too.
    if (level >= warning && /\b(Type|Reference|Range)Error\b/.test(text)) machine.fail(text);
  },
  nativePerformanceNow: machine.now,
  performance: { now: machine.now },
  setTimeout: (work: Work, ms?: unknown, ...args: unknown[]) =>
    setTimer(() => work(...args), Number(ms) || 0, false),
  setInterval: (work: Work, ms?: unknown, ...args: unknown[]) =>
    setTimer(() => work(...args), Number(ms) || 0, true),
  clearTimeout: clearTimer,
  clearInterval: clearTimer,
  requestAnimationFrame: (work: Work) => setTimer(() => work(machine.now()), frame, false),
  cancelAnimationFrame: clearTimer,
  atob: machine.decode,
  btoa: machine.encode,
  TextEncoder,
};

/** The app's own emitter, by which it hears what happens to the phone. */
const emitter = () => (globalThis as any).__rctDeviceEventEmitter;

/** Tells the app what has happened to the phone. */
export const announce = (event: string, payload: object): void =>
  run(() => emitter().emit(event, payload));

const heardEvents = new Set<string>();

/** Notes from now on what the app listens to. */
export function watchListeners(): void {
  const app = emitter();
  const listen = app.addListener;
  app.addListener = (event: string, ...rest: unknown[]) => {
    heardEvents.add(event);
    return listen.call(app, event, ...rest);
  };
}

export const countListeners = (): number =>
  [...heardEvents].reduce((sum, event) => sum + emitter().listenerCount(event), 0);

/** Asks the app for one of the things that can be called by name. */
export const call = (name: string, method: string, ...args: unknown[]): void =>
  run(() => callable[name]!()[method]!(...args));
