/*
 * Answers for the native half of React Native's own modules, in a table from which the app gets
 * those that the native code lists. Modules of Android and iOS stand side by side, and some share
 * one object. What reaches beyond the app, such as a link, an alert or an announcement, becomes a
 * note that a test can read. Answers that take time go through `later`, and news from sockets goes
 * through `announce` to the app's emitter.
 */
import { announce } from './globals';
import { constants, heard, nativeCode, quiet, type Answers } from './linked';
import { isAndroid, machine } from './machine';
import { frame, later, run } from './run';
import { roots, viewTools } from './views';
import type { View } from './types';

const { insets, screen } = machine;
const pixels = {
  ...screen,
  width: screen.width * screen.scale,
  height: screen.height * screen.scale,
};

/** Notes that something was opened outside of the app. */
const open = async (url: string) => {
  // As the function is async, the app gets a rejected promise here, and no note is made.
  if (!machine.hasAppFor(url)) throw new Error(`Could not open URL '${url}'`);
  machine.note(`opened ${url}`);
};

const links = {
  ...heard,
  getInitialURL: async () => machine.launchLink(),
  // Asks the schemes that the native code declares, not the apps on the phone as opening does:
  // "tel:123" is looked up as "tel".
  canOpenURL: async (url: string) => nativeCode.schemes.includes(url.split(':')[0]!),
  openURL: open,
  openSettings: () => open('settings'),
};

/** All of the system's settings for accessibility are off. */
const no = (tell: (is: boolean) => void) => tell(false);
const help = quiet({
  // The prefix is what the speech tests pick announcements by.
  announceForAccessibilityWithOptions: (words: string) => machine.note(`said ${words}`),
  isReduceMotionEnabled: no,
  isInvertColorsEnabled: no,
  isGrayscaleEnabled: no,
  isHighTextContrastEnabled: no,
  isTouchExplorationEnabled: no,
  isAccessibilityServiceEnabled: no,
  getCurrentBoldTextState: no,
  getCurrentGrayscaleState: no,
  getCurrentInvertColorsState: no,
  getCurrentReduceMotionState: no,
  getCurrentDarkerSystemColorsState: no,
  getCurrentPrefersCrossFadeTransitionsState: no,
  getCurrentReduceTransparencyState: no,
  getCurrentVoiceOverState: no,
});

/**
 * Compares tags and not objects, so another copy of a view counts as the same view. The views of
 * the list count themselves, not just what lies within them.
 */
const contains = (views: View[], other: View): boolean =>
  views.some(({ tag, children }) => tag === other.tag || contains(children, other));

/** Animations that native code runs. They take their time, and the app is told when they end. */
const movements = new Map<number, (isFinished: boolean) => void>();
const animations = quiet({
  getValue: (_node: number, tell: (value: number) => void) => tell(0),
  startAnimatingNode(id: number, _node: number, config: any, onEnd: (end: object) => void) {
    // An endless loop gets neither a timer nor an entry, so its end is never told and stopping it
    // does nothing.
    if (config.iterations === -1) return;
    const end = (finished: boolean) => {
      machine.clearTimeout(timer);
      // Deleting succeeds just once, so the app hears of one end, whether the timer or a stop
      // comes first.
      if (movements.delete(id)) run(() => onEnd({ finished, value: config.toValue, offset: 0 }));
    };
    // An animation with 30 frames lasts 30 times `frame`. One that brings no list of frames counts
    // as 20.
    const timer = later(() => end(true), (config.frames?.length ?? 20) * frame);
    movements.set(id, end);
  },
  stopAnimation: (id: number) => movements.get(id)?.(false),
});

const about = isAndroid
  ? {
      Version: 34,
      Release: '14',
      Model: 'Moto G24',
      Brand: 'motorola',
      Manufacturer: 'motorola',
      uiMode: 'normal',
    }
  : { osVersion: '17.5', systemName: 'iOS', interfaceIdiom: 'phone', forceTouchAvailable: false };

/**
 * React Native itself divides Android's physical pixels by the scale, whereas it takes the sizes
 * of iOS as they are. A width of 360 at scale 2 is thus given as 720 on Android.
 */
const sizes = isAndroid
  ? { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels }
  : { window: screen, screen };

/** A notice of the system, whose first button is pressed at once. */
const alert = (title: string, message: string, press: () => void) => {
  machine.note(`alert ${title}: ${message}`);
  // Put off, so that the app's call to show the alert returns before its button is handled.
  later(press);
};

/** React Native's own modules. */
export const reactNative: Record<string, Answers> = {
  AccessibilityInfo: help,
  AccessibilityManager: help,
  AlertManager: {
    alertWithArgs: ({ title, message }: any, onPress: (button: number, text: string) => void) =>
      alert(title, message, () => onPress(0, '')),
  },
  AppState: {
    ...heard,
    ...constants({ initialAppState: 'active' }),
    getCurrentAppState: (tell: (state: object) => void) =>
      later(() => tell({ app_state: 'active' })),
  },
  Appearance: { ...heard, getColorScheme: () => 'light', setColorScheme() {} },
  BlobModule: quiet(constants({ BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: null })),
  DeviceEventManager: { invokeDefaultBackPressHandler: () => machine.note('left the app') },
  DeviceInfo: constants({ Dimensions: sizes, isIPhoneX_deprecated: false }),
  DialogManagerAndroid: {
    ...constants({ buttonClicked: 'buttonClicked', dismissed: 'dismissed', buttonPositive: -1 }),
    // The -1 has to match `buttonPositive` in the constants above, by which the app tells its
    // buttons apart.
    showAlert: ({ title, message }: any, _onError: unknown, onPress: (...press: any[]) => void) =>
      alert(title, message, () => onPress('buttonClicked', -1)),
  },
  I18nManager: quiet(
    constants({ isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: 'es_CO' }),
  ),
  ImageLoader: { prefetchImage: async () => true, getSize: async () => [600, 400] },
  IntentAndroid: links,
  KeyboardObserver: heard,
  LinkingManager: links,
  ModalManager: heard,
  NativeAnimatedModule: animations,
  NativeAnimatedTurboModule: animations,
  NativeDOMCxx: {
    ...viewTools,
    // Searches the views of all roots together, so it doesn't matter which of them holds the view.
    isConnected: (view: View) => contains([...roots.values()].flat(), view),
    // As in a browser, 20 says that the other one is in this view, and 4 that it comes after it.
    compareDocumentPosition: ({ children }: View, other: View) =>
      contains(children, other) ? 20 : 4,
    linkRootNode: (tag: number, instance: object): View => ({
      tag,
      viewName: 'RootView',
      props: {},
      children: [],
      changes: 0,
      instance,
    }),
  },
  NativeIdleCallbacksCxx: {
    // Returns what `later` gives, which is the handle that cancelling passes to the machine's
    // `clearTimeout`.
    requestIdleCallback: (work: (deadline: object) => void) =>
      later(() => work({ didTimeout: false, timeRemaining: () => 10 })),
    cancelIdleCallback: machine.clearTimeout,
  },
  NativeMicrotasksCxx: {
    // Waits as a promise's reaction does, until the code that is now running has finished.
    queueMicrotask: (work: () => void) => void Promise.resolve().then(() => run(work)),
  },
  NativePerformanceCxx: quiet({ now: machine.now }),
  // All feature flags have their defaults.
  NativeReactNativeFeatureFlagsCxx: quiet(),
  Networking: quiet(),
  PlatformConstants: constants({ ...about, isTesting: false }),
  SoundManager: quiet(),
  SourceCode: constants({ scriptURL: null }),
  StatusBarManager: quiet({
    ...constants({ HEIGHT: insets.top, DEFAULT_BACKGROUND_COLOR: 0 }),
    getHeight: (tell: (size: object) => void) => tell({ height: insets.top }),
  }),
  ToastAndroid: quiet(constants({ SHORT: 0, LONG: 1, TOP: 0, BOTTOM: 1, CENTER: 2 })),
  UIManager: { ...constants({}), getConstantsForViewManager: () => null },
  Vibration: quiet(),
  WebSocketModule: quiet({
    // The app picks the id, and sending and closing find the socket by it. Events come back as
    // JSON text and are parsed before the app's emitter gets them.
    connect: (url: string, _protocols: unknown, _options: unknown, id: number) =>
      machine.openSocket(id, url, (event, json) => announce(event, JSON.parse(json))),
    send: (text: string, id: number) => machine.sendOverSocket(id, text),
    close: (_code: number, _reason: string, id: number) => machine.closeSocket(id),
  }),
};
