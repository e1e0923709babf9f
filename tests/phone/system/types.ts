export type SystemName = 'android' | 'ios';

/** What the app has asked the system to draw. */
export interface View {
  tag: number;
  viewName: string;
  props: Record<string, any>;
  children: View[];
  /** What an Android phone's screen reader calls it in place of its texts. */
  description?: string;
  /** How often its attributes have been set anew. */
  changes: number;
  /** The app's own object for the view, to which events are sent. */
  instance: object;
  /** Known once the tree has been walked. */
  parent?: View;
  /** A window that the system hasn't opened, or has taken down. */
  isDown?: boolean;
}

/** Where a view lies within its parent, how large it is, and where it lies on the screen. */
export type Box = [x: number, y: number, width: number, height: number, left: number, top: number];

/** What of the app's native code a phone would have, by the names under which the app asks for it. */
export interface NativeCode {
  /** The members of each module. */
  modules: Record<string, string[]>;
  /** Every name in the native code that could be a view's, and others. */
  views: string[];
  /** The members of the toolkit's modules, which the app reaches in another way. */
  toolkitModules: Record<string, string[]>;
  toolkitViews: Record<string, { props: string[]; events: string[] }>;
  /** The kinds of links for which the phone tells the app whether there is another one. */
  schemes: string[];
}

/**
 * What the system needs of the machine that it runs on. Only texts, numbers, functions and views pass between
 * the two: whatever the app gets must be made by its own script engine, or it wouldn't take an array for one.
 */
export interface Machine {
  name: SystemName;
  screen: { width: number; height: number; scale: number; fontScale: number };
  insets: { top: number; right: number; bottom: number; left: number };
  /** Both as JSON. */
  nativeCode: string;
  manifest: string;
  /** Milliseconds since the phone was switched on. */
  now: () => number;
  /** The time at which the phone was switched on. */
  startedAt: number;
  /** The link whose tap has opened the app. */
  launchLink: () => string | null;
  setTimeout: (work: () => void, ms: number) => unknown;
  clearTimeout: (timer: unknown) => void;
  randomId: () => string;
  encode: (text: string) => string;
  decode: (text: string) => string;
  /** Reports something that must not happen. */
  fail: (fault: string) => void;
  note: (event: string) => void;
  /** The day that the customer chooses in a calendar. */
  chosenDay: () => number;
  /** Whether an app is there for a link. */
  hasAppFor: (link: string) => boolean;
  /** Gives the answer as JSON. */
  request: (
    json: string,
    onAnswer: (json: string) => void,
    onFailure: (why: string) => void,
  ) => void;
  openSocket: (id: number, url: string, tell: (event: string, json: string) => void) => void;
  sendOverSocket: (id: number, text: string) => void;
  closeSocket: (id: number) => void;
  /** Is called when the app has drawn. */
  onDraw: () => void;
  boxOf: (view: View) => Box;
  /** Something that the app tells a view to do. */
  command: (view: View, name: string, args: any[]) => void;
  /** Whether a web page may follow a link that the app was asked about. */
  answerWebPage: (question: number, isAllowed: boolean) => void;
}

/** What the phone does with the system. */
export interface System {
  roots: Map<number, View[]>;
  storage: Map<string, string>;
  secrets: Map<string, string>;
  webCookies: Map<string, string>;
  clientCookies: Map<string, string>;
  startApp: () => void;
  /** Takes down what the app has drawn. Its code runs on. */
  stopApp: () => void;
  /** Tells the app what has happened to one of its views. */
  tell: (view: View, event: string, json?: string, priority?: number) => void;
  touch: (view: View, event: 'topTouchStart' | 'topTouchEnd', json: string) => void;
  /** Tells the app what has happened to the phone. */
  announce: (event: string, json?: string) => void;
  /** Calls something of the app's by name. */
  call: (name: string, method: string, json: string) => void;
  /** How many of the app's functions wait to be told something about the phone. */
  countListeners: () => number;
}
