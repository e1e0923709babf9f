/*
 * Answers for the toolkit's native modules with fixed values and small in-memory classes. Reading
 * a name from `toolkit.modules` goes through the proxy to `openModule`, which is built from the
 * table of answers. A fetch runs from `NativeRequest.start` through `machine.request` as JSON, and
 * its answer lands in the `NativeResponse` that the request was constructed with, whose getters
 * read it from there. Modules, requests, responses and pictures share one event emitter, but only
 * modules enter the set from which the listeners are counted.
 */
import { linked, nativeCode, orElse, type Answers } from './linked';
import { isAndroid, machine } from './machine';

type Listener = (...args: unknown[]) => void;

class EventEmitter {
  protected readonly listeners = new Map<string, Set<Listener>>();

  addListener(event: string, listener: Listener) {
    // The set comes into being with an event's first listener. The same function added twice is
    // held once, so a single `remove` takes it off for good.
    const all = this.listeners.get(event) ?? new Set();
    this.listeners.set(event, all.add(listener));
    return { remove: () => this.removeListener(event, listener) };
  }
  removeListener(event: string, listener: Listener) {
    this.listeners.get(event)?.delete(listener);
  }
  removeAllListeners(event: string) {
    this.listeners.delete(event);
  }
  emit(event: string, ...args: unknown[]) {
    // Goes through a copy, so a listener that adds or removes others while it runs changes nothing
    // for this event: one removed halfway is still called, one added waits for the next.
    for (const listener of [...(this.listeners.get(event) ?? [])]) listener(...args);
  }
  listenerCount(event: string) {
    return this.listeners.get(event)?.size ?? 0;
  }
}
class NativeModule extends EventEmitter {
  constructor() {
    super();
    // `modules` is declared below the class. That works because the first module is constructed
    // only after that declaration has run.
    modules.add(this);
  }
  get listenersToAll() {
    // Sums over the events: two listeners for one and one for another make 3.
    return [...this.listeners.values()].reduce((sum, { size }) => sum + size, 0);
  }
}
const modules = new Set<NativeModule>();
class SharedObject extends EventEmitter {
  release() {}
}
class SharedRef extends SharedObject {}

class NativeResponse extends SharedObject {
  /**
   * Holds until an answer comes. `start` replaces the whole object instead of merging, so the JSON
   * must bring each of these fields, or its getter gives undefined.
   */
  answer = { status: -1, statusText: '', url: '', headers: [] as [string, string][], body: '' };

  get status() {
    return this.answer.status;
  }
  get statusText() {
    return this.answer.statusText;
  }
  get url() {
    return this.answer.url;
  }
  get _rawHeaders() {
    return this.answer.headers;
  }
  get redirected() {
    return false;
  }
  get bodyUsed() {
    return false;
  }
  async startStreaming() {
    return null;
  }
  async cancelStreaming() {}
  async text() {
    return this.answer.body;
  }
}

class NativeRequest extends SharedObject {
  constructor(private readonly response: NativeResponse) {
    super();
  }
  start(url: string, init: object, bytes: Uint8Array | null): Promise<void> {
    // Reads the bytes as UTF-8: each becomes one character, then a percent code, and
    // `decodeURIComponent` joins them. The bytes C3 B1 become `%C3%B1` and then `ñ`. Bytes that
    // aren't UTF-8 make it throw before there is a promise to reject.
    const body = bytes ? decodeURIComponent(escape(String.fromCharCode(...bytes))) : undefined;
    return new Promise((resolve, reject) => {
      const take = (json: string) => {
        // Set before the promise resolves, so whoever awaits `start` finds status, headers and
        // body in the response.
        this.response.answer = JSON.parse(json);
        resolve();
      };
      const refuse = (why: string) => reject(new Error(why));
      // A request without bytes has an undefined `body`, which `JSON.stringify` leaves out.
      machine.request(JSON.stringify({ url, ...init, body }), take, refuse);
    });
  }
  cancel() {}
}

export const secrets = new Map<string, string>();
const allowed = { granted: true, status: 'granted', expires: 'never', canAskAgain: true };
const unasked = { ...allowed, granted: false, status: 'undetermined' };
const nothing = async () => {};

/** The toolkit's modules. */
const answers: Record<string, Answers> = {
  ExpoAsset: { downloadAsync: async (url: string) => url },
  ExpoCamera: orElse(nothing, {
    isModernBarcodeScannerAvailable: true,
    Picture: SharedRef,
    requestCameraPermissionsAsync: async () => allowed,
  }),
  ExpoClipboard: { setStringAsync: async () => true, getStringAsync: async () => '' },
  ExpoCrypto: { randomUUID: machine.randomId, getRandomValues: fillWithRandom },
  ExpoDevice: orElse(null, {
    isDevice: true,
    brand: isAndroid ? 'motorola' : 'Apple',
    manufacturer: isAndroid ? 'motorola' : 'Apple',
    modelName: isAndroid ? 'Moto G24' : 'iPhone 13',
    osName: isAndroid ? 'Android' : 'iOS',
    osVersion: isAndroid ? '14' : '17.5',
    deviceType: 1,
    hasPlatformFeatureAsync: async () => true,
  }),
  ExpoFetchModule: { NativeRequest, NativeResponse },
  ExpoFontLoader: { getLoadedFonts: () => [], loadAsync: nothing },
  ExpoImage: { Image: SharedRef, prefetch: async () => true },
  ExpoNotificationPermissionsModule: {
    // Nothing is remembered here: this still says undetermined after a request has been granted.
    getPermissionsAsync: async () => unasked,
    requestPermissionsAsync: async () => allowed,
  },
  ExpoSecureStore: orElse(0, {
    getValueWithKeyAsync: async (key: string) => secrets.get(key) ?? null,
    // The text comes before the key, the other way round than in `Map.set`.
    setValueWithKeyAsync: async (text: string, key: string) => void secrets.set(key, text),
    deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
  }),
  ExpoStoreReview: { isAvailableAsync: async () => true, requestReview: nothing },
  ExpoTrackingTransparency: {
    getPermissionsAsync: async () => allowed,
    requestPermissionsAsync: async () => allowed,
  },
  ExponentConstants: orElse(null, {
    manifest: JSON.parse(machine.manifest),
    appOwnership: null,
    executionEnvironment: 'bare',
    statusBarHeight: machine.insets.top,
  }),
};

function fillWithRandom(bytes: Uint8Array) {
  // A typed array keeps the low bits of what is written to it: 0x12345678 leaves 0x78 in a byte.
  // So the same line also fills arrays with wider elements, up to 32 bits.
  bytes.forEach((_, at) => (bytes[at] = Math.floor(Math.random() * 2 ** 32)));
  return bytes;
}

/**
 * Looks a view up as `module_view`, or by the module alone if no view is named, and gives null for
 * one that isn't listed. An event `onLoad` is entered as `topLoad`, with `onLoad` as its
 * registration name.
 */
function getViewConfig(module: string, view?: string) {
  const found = nativeCode.toolkitViews[view ? `${module}_${view}` : module];
  if (!found) return null;
  return {
    validAttributes: Object.fromEntries(found.props.map((name) => [name, true])),
    directEventTypes: Object.fromEntries(
      found.events.map((name) => [name.replace(/^on/, 'top'), { registrationName: name }]),
    ),
  };
}

const openModule = linked(nativeCode.toolkitModules, answers, () => new NativeModule());

/**
 * Listeners on shared objects, requests and responses don't count. A module stays in the set once
 * constructed, so its listeners count until they are removed.
 */
export const countToolkitListeners = (): number =>
  [...modules].reduce((sum, { listenersToAll }) => sum + listenersToAll, 0);

/** The toolkit's own way to native code. */
export const toolkit = {
  EventEmitter,
  NativeModule,
  SharedObject,
  SharedRef,
  modules: new Proxy({}, { get: (_, name) => openModule(String(name)) ?? undefined }),
  getViewConfig,
  uuidv4: machine.randomId,
};
