import { createContext, runInContext } from 'node:vm';

import type { Phone } from './Phone';
import type { View } from './system/types';
import { usual } from './ViewReports';

/** So long Android waits for the app's word on a link, in milliseconds. Then it opens pages alone. */
const patience = 250;
const isPage = (url: string) => /^https?:/.test(url);

/** The pages within the app: where they lead, and what the system tells the app of it. */
export class WebPages {
  /** What each view shows, by its tag. */
  private readonly addresses = new Map<number, string>();
  /** Addresses that open another app on an iPhone. */
  readonly appLinks = new Set<string>();
  /** Addresses that their servers refuse. */
  readonly refused = new Set<string>();
  private readonly questions = new Map<number, (isAllowed: boolean) => void>();
  private lastQuestion = 0;
  /** So many milliseconds later the app hears of anything, as on a busy phone. */
  delay = 0;

  constructor(private readonly phone: Phone) {}

  private get isAndroid(): boolean {
    return this.phone.model.name === 'android';
  }

  private tell(view: View, event: string, payload: object): void {
    const tell = () => this.phone.system.tell(view, event, JSON.stringify(payload), usual);
    this.phone.later(tell, this.delay);
  }

  /** The address of the page that is there. */
  address({ tag }: View): string | undefined {
    return this.addresses.get(tag);
  }

  /** Loads the address that the app has given to a view. */
  open(view: View): void {
    const { uri } = view.props.newSource ?? {};
    if (uri && uri !== this.address(view)) this.load(view, uri);
  }

  /** The page, or a frame in it, leads to another one, or to another app. */
  follow(view: View, url: string, isTopFrame = true): void {
    const question = { url, loading: false, isTopFrame, lockIdentifier: ++this.lastQuestion };
    const decide = (isAllowed: boolean) => {
      if (this.questions.delete(question.lockIdentifier) && isAllowed) this.load(view, url);
    };
    this.questions.set(question.lockIdentifier, decide);
    this.ask(view, question);
    if (this.isAndroid) this.phone.later(() => decide(isPage(url)), patience);
  }

  private ask(view: View, question: object): void {
    if (!this.isAndroid) return this.tell(view, 'topShouldStartLoadWithRequest', question);
    const { messagingModuleName } = view.props;
    const event = { nativeEvent: question, messagingModuleName };
    const call = ['RNCWebViewMessagingModule', 'onShouldStartLoadWithRequest'] as const;
    this.phone.later(() => this.phone.system.call(...call, JSON.stringify(event)), this.delay);
  }

  /** The app's word on a link. */
  answer(question: number, isAllowed: boolean): void {
    this.questions.get(question)?.(isAllowed);
  }

  private load(view: View, url: string): void {
    const page = { url, title: '', loading: false };
    const [address, place] = url.split('#');
    if (place !== undefined && address === this.address(view)?.split('#')[0]) {
      // The page only turns to another place in itself, and never says that it has ended.
      this.addresses.set(view.tag, url);
      return this.tell(view, 'topLoadingStart', page);
    }
    const start = () =>
      this.tell(view, 'topLoadingStart', { ...page, loading: true, navigationType: 'other' });
    // An iPhone tells of an address before it is asked for, Android once it has come.
    if (!this.isAndroid) start();
    // Only now an iPhone finds out that the link is one of an app's, and the page stays.
    if (!this.isAndroid && this.appLinks.has(url)) return;
    const error = { ...page, statusCode: 500, description: '' };
    if (this.refused.has(url)) this.tell(view, 'topHttpError', error);
    if (this.isAndroid) start();
    this.addresses.set(view.tag, url);
    this.tell(view, 'topLoadingProgress', { ...page, progress: 1 });
    this.tell(view, 'topLoadingFinish', page);
  }

  /** A script gives another address to the page that is there. */
  rename(view: View, url: string): void {
    this.addresses.set(view.tag, url);
    const event = this.isAndroid ? 'topLoadingStart' : 'topLoadingFinish';
    this.tell(view, event, { url, title: '', loading: false });
  }

  /** The phone ends the page, as it does to make room for another app. */
  end(view: View): void {
    const event = this.isAndroid ? 'topRenderProcessGone' : 'topContentProcessDidTerminate';
    this.tell(view, event, { didCrash: false });
  }

  /** Something that the app tells a page to do. */
  obey(view: View, command: string, args: any[]): void {
    if (command !== 'injectJavaScript') return;
    const location = { assign: (url: string) => this.follow(view, url) };
    runInContext(args[0], createContext({ location }));
  }
}
