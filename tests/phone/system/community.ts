import { constants, heard, quiet, type Answers } from './linked';
import { isAndroid, machine } from './machine';
import { later } from './run';

export const storage = new Map<string, string>();

/** In milliseconds, as all times. */
interface CalendarLimits {
  value: number;
  minimumDate?: number;
  maximumDate?: number;
}
type Tell = (error: null, found?: unknown) => void;

/** Answers a moment later, as a disk does. */
const onDisk =
  <Input>(work: (input: Input) => unknown) =>
  (input: Input, tell: Tell) =>
    later(() => tell(null, work(input)), 1);

const { screen, insets } = machine;
const frame = { x: 0, y: 0, width: screen.width, height: screen.height };
const connection = {
  type: 'wifi',
  isConnected: true,
  isInternetReachable: true,
  details: { isConnectionExpensive: false },
};

/** The cookies of the web pages within the app, by their names. */
export const webCookies = new Map<string, string>();
/** Those of the system's HTTP client, which an iPhone keeps apart. */
export const clientCookies = isAndroid ? webCookies : new Map<string, string>();
const cookiesOf = (webKit?: boolean) => (webKit ? webCookies : clientCookies);

/**
 * The day that the customer chooses, or the nearest one in Android's calendar. That begins in 1970 where the app names no
 * first day.
 */
async function openCalendar({ value, minimumDate = 0, maximumDate = Infinity }: CalendarLimits) {
  const day = new Date(Math.min(Math.max(machine.chosenDay(), minimumDate), maximumDate));
  const start = new Date(value);
  const timestamp = day.setHours(start.getHours(), start.getMinutes(), 0, 0);
  return { action: 'dateSetAction', timestamp };
}

/** The modules of packages that are linked into the app. */
export const community: Record<string, Answers> = {
  CookieManager: {
    getCookieHeader: async (_url: string, webKit?: boolean) =>
      [...cookiesOf(webKit)].map((cookie) => cookie.join('=')).join('; '),
    setCookie: async (_url: string, { name, value }: Record<string, string>, webKit?: boolean) =>
      !!cookiesOf(webKit).set(name!, value!),
    clearByName: async (_url: string, name: string, webKit?: boolean) =>
      cookiesOf(webKit).delete(name),
    clearAllStores: async () => (webCookies.clear(), clientCookies.clear(), true),
    flush: async () => {},
  },
  RNCAsyncStorage: {
    multiGet: onDisk((keys: string[]) => keys.map((key) => [key, storage.get(key) ?? null])),
    multiSet: onDisk((pairs: [string, string][]) => {
      for (const [key, text] of pairs) storage.set(key, text);
    }),
    multiRemove: onDisk((keys: string[]) => keys.forEach((key) => storage.delete(key))),
    getAllKeys: (tell: Tell) => onDisk(() => [...storage.keys()])(undefined, tell),
  },
  RNCDatePicker: { open: openCalendar },
  RNCNetInfo: { ...heard, configure() {}, getCurrentState: async () => connection },
  RNCSafeAreaContext: constants({ initialWindowMetrics: { insets, frame } }),
  RNCWebViewModule: quiet({
    isFileUploadSupported: async () => true,
    shouldStartLoadWithLockIdentifier: (isAllowed: boolean, question: number) =>
      machine.answerWebPage(question, isAllowed),
  }),
  RNSModule: quiet(),
};
