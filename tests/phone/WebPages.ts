import { createContext, runInContext } from 'node:vm';

import type { Phone } from './Phone';
import type { View } from './system/types';
import { usual } from './ViewReports';

/** So long Android waits for the app's word on a link, in milliseconds. */
const patience = 250;

/** The pages within the app: where they lead, and what the system tells the app of it. */
export class WebPages {
  /** What each view has shown, by its tag, the present page last. */
  private readonly histories = new Map<number, string[]>();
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
    return this.histories.get(tag)?.at(-1);
  }

  /** Loads the address that the app has given to a view. */
  open(view: View): void {
    const { uri } = view.props.newSource ?? {};
    if (uri && uri !== this.address(view)) this.load(view, uri);
  }

  /** The page leads to another one, or to another app. What it leads to before it has loaded takes its place. */
  follow(view: View, url: string, { hasLoaded = true } = {}): void {
    const history = this.histories.get(view.tag)!.slice(0, hasLoaded ? undefined : -1);
    const question = { url, loading: false, lockIdentifier: ++this.lastQuestion };
    const decide = (isAllowed: boolean) => {
      if (this.questions.delete(question.lockIdentifier) && isAllowed)
        this.load(view, url, history);
    };
    this.questions.set(question.lockIdentifier, decide);
    this.ask(view, question);
    if (this.isAndroid) this.phone.later(() => decide(true), patience);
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

  private load(view: View, url: string, history = this.histories.get(view.tag) ?? []): void {
    const page = { url, title: '', loading: false, canGoBack: history.length > 0 };
    const show = () => this.histories.set(view.tag, [...history, url]);
    if (/^https?:/.test(url)) {
      show();
      this.tell(view, 'topLoadingStart', { ...page, loading: true, navigationType: 'other' });
      return this.tell(view, 'topLoadingFinish', page);
    }
    // Android shows a page of its own that says so, which then is the last one.
    this.tell(view, 'topLoadingFinish', page);
    this.tell(view, 'topLoadingError', { ...page, code: -10, description: '', domain: '' });
    show();
    this.tell(view, 'topLoadingStart', page);
  }

  /** A script gives another address to the page that is there. */
  rename(view: View, url: string): void {
    this.histories.get(view.tag)!.push(url);
    const event = this.isAndroid ? 'topLoadingStart' : 'topLoadingFinish';
    this.tell(view, event, { url, title: '', loading: false });
  }

  /** The page leads to one that its server refuses. Android tells of that before the address, an iPhone after it. */
  refuse(view: View, url: string): void {
    const error = { url, title: '', loading: true, statusCode: 500, description: '' };
    const news = [() => this.tell(view, 'topHttpError', error), () => this.load(view, url)];
    if (!this.isAndroid) news.reverse();
    news.forEach((tell, place) => this.phone.later(tell, 10 * place));
  }

  /** The phone ends the page, as it does to make room for another app. */
  end(view: View): void {
    const event = this.isAndroid ? 'topRenderProcessGone' : 'topContentProcessDidTerminate';
    this.tell(view, event, { didCrash: false });
  }

  /** Something that the app tells a page to do. */
  obey(view: View, command: string, args: any[]): void {
    const history = this.histories.get(view.tag) ?? [];
    if (command === 'goBack' && history.length > 1) {
      this.load(view, history.at(-2)!, history.slice(0, -2));
    }
    if (command !== 'injectJavaScript') return;
    const location = { assign: (url: string) => this.follow(view, url) };
    runInContext(args[0], createContext({ location }));
  }
}
