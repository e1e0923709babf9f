import { constants, heard, quiet, type Answers } from './linked';
import { machine } from './machine';
import { later } from './run';

export const storage = new Map<string, string>();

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

/** The modules of packages that are linked into the app. */
export const community: Record<string, Answers> = {
  CookieManager: {
    setCookie: async (_url: string, { name, value }: Record<string, string>) =>
      !!webCookies.set(name!, value!),
    clearByName: async (_url: string, name: string) => webCookies.delete(name),
    clearAll: async () => (webCookies.clear(), true),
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
  RNCNetInfo: { ...heard, configure() {}, getCurrentState: async () => connection },
  RNCSafeAreaContext: constants({ initialWindowMetrics: { insets, frame } }),
  RNCWebViewModule: quiet({
    isFileUploadSupported: async () => true,
    shouldStartLoadWithLockIdentifier: (isAllowed: boolean, question: number) =>
      machine.answerWebPage(question, isAllowed),
  }),
  RNSModule: quiet(),
};
