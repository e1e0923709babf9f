import { patience } from '@/framework/requests/ask';
import { atMost } from '@/framework/requests/atMost';

import { forgetSuggestions } from './chatMemory';
import { keepConnection } from './keepConnection';
import { namedTimers } from './namedTimers';
import { nudge, nudgeAfter, reportNudge } from './nudge';
import { readBotText, stillWorking } from './readBotText';
import { isFromGateway, readFrame } from './readFrame';
import { readHistory } from './readHistory';
import { type Line, Transcript } from './Transcript';
import type { ChatClientFrame, ChatInput, ChatMessage, Conversation } from './types';

export type ChatState = Omit<Conversation, 'sendMessage' | 'resetChat'>;

interface ChatListeners {
  onChange: (state: ChatState) => void;
  /** Hears what the assistant says now, not what was said earlier. */
  onNewMessage: (message: ChatMessage) => void;
  /** Whether there is an earlier conversation. */
  onHistory: (isFound: boolean) => void;
  isLoggedIn: () => boolean;
  /** Whether the customer sees the conversation. */
  isOpen: () => boolean;
}

/** After so long without an answer the connection counts as lost. The service gives up after 30 s. */
const longestSilence = 35_000;
/** After so many failed readings the conversation begins without the history. It is put above once it comes. */
const mostFailures = 2;
const longestPause = 32_000;

export const nothingSaid: ChatState = {
  messages: [],
  isConnected: false,
  isHistoryLoaded: false,
  botTyping: false,
  statusMessage: '',
  trouble: undefined,
};

/** What a customer asked on a screen that they left before the answer. Until that comes the history may lack it. */
let leftOpen: { userId: string; words: Line[]; dueUntil: number } | undefined;

/** A conversation with the assistant. After `end` its listeners hear nothing more. */
export class ChatConversation {
  private state = nothingSaid;
  private transcript = new Transcript();
  /** The words of the customer that are still to be answered. */
  private awaited: Line[] = [];
  /** The words of the customer whose answer got lost. It is looked for in the history. */
  private sought: Line[];
  private isHistoryRead = false;
  private failures = 0;
  private reading?: object;
  private readings = 0;
  private timers = namedTimers<'typing' | 'silence' | 'due' | 'history' | 'nudge'>();
  private connection;
  /** The customer's last words, if their answer got lost. They go along to the next screen. */
  private unanswered: Line[];
  /** Until then the answer to what was asked on an earlier screen may still come. */
  private dueUntil = 0;

  constructor(
    url: string,
    private userId: string,
    private listeners: ChatListeners,
  ) {
    const { words, dueUntil } = leftOpen?.userId === userId ? leftOpen : { words: [], dueUntil: 0 };
    this.unanswered = words.map((line) => this.transcript.add(line));
    this.sought = this.unanswered;
    if (dueUntil > Date.now()) {
      this.dueUntil = dueUntil;
      this.timers.start('due', dueUntil - Date.now(), () => this.giveUpEarlierAnswer());
    }
    this.connection = keepConnection(url, {
      onOpen: () => {
        this.change({ isConnected: true });
        this.catchUp();
      },
      onText: (text) => this.hear(text),
      onLoss: () => {
        this.change({ isConnected: false, statusMessage: '' });
        this.missAnswer();
      },
    });
  }

  /** Tries anew whatever has failed. Resolves to whether there is a connection. */
  resume(): Promise<boolean> {
    this.readings = 0;
    this.catchUp();
    return this.connection.connect();
  }

  /** After a phone has slept or changed its network, its connection may be dead without saying so. */
  wake(): void {
    if (!this.awaited.length) this.connection.renew();
  }

  async sendMessage(input: ChatInput, isEchoed = true): Promise<boolean> {
    const { value, country, geoCoordinates, postalCode, userId, isLoggedIn } = input;
    if (!value.trim()) return false;
    const { transcript } = this;
    const isConnected = await atMost(patience, this.resume(), false);
    if (transcript !== this.transcript) return false;
    if (!isConnected) {
      this.change({ trouble: isEchoed ? 'unsent' : 'unreached' });
      return false;
    }
    const frame: ChatClientFrame = {
      action: 'sendMessage',
      data: { message: value, country, geoCoordinates, postalCode, userId, isLoggedIn },
    };
    this.connection.send(JSON.stringify(frame));
    this.awaited.push(this.say({ text: value, sender: 'user', isUnshown: !isEchoed }));
    this.timers.stop('typing');
    this.change({ botTyping: true, trouble: undefined });
    this.expectWord();
    this.awaitCustomer();
    return true;
  }

  /** Begins another conversation. Answers to the old one are ignored from now on. */
  resetChat(): void {
    this.forget();
    this.change(nothingSaid);
    this.listeners.onHistory(false);
    this.catchUp();
    this.connection.renew();
  }

  end(): void {
    // A lost greeting doesn't go along: the next screen greets anew.
    const lost = this.unanswered.filter(({ isUnshown }) => !isUnshown);
    const dueUntil = this.awaited.length ? Date.now() + longestSilence : this.dueUntil;
    leftOpen = { userId: this.userId, words: [...lost, ...this.awaited], dueUntil };
    this.forget();
    this.timers.stop('nudge');
    this.connection.end();
  }

  private forget(): void {
    this.transcript = new Transcript();
    this.awaited = [];
    this.unanswered = [];
    this.sought = [];
    this.isHistoryRead = false;
    this.failures = 0;
    this.reading = undefined;
    this.readings = 0;
    this.dueUntil = 0;
    this.timers.stop('typing', 'silence', 'due', 'history');
    forgetSuggestions();
  }

  private hear(written: string): void {
    if (isFromGateway(written)) {
      if (this.awaited.length) this.giveUpAnswer();
      return;
    }
    const frame = readFrame(written);
    if (!frame) return;
    if ('note' in frame) {
      this.change({ statusMessage: frame.note });
      this.expectWord(true);
      return;
    }
    const words = readBotText(frame.text);
    const isAnswer = words.text !== stillWorking;
    if (isAnswer) {
      this.awaited.shift();
      this.unanswered = [];
    }
    this.expectWord();
    const line = this.say({ ...words, sender: 'bot' });
    this.change({ trouble: undefined, ...(frame.endsNote && { statusMessage: '' }) });
    this.listeners.onNewMessage(line);
    this.awaitCustomer();
    if (isAnswer && this.awaited.length) return;
    this.timers.start('typing', 1_000, () => this.change({ botTyping: false }));
  }

  private say(words: Omit<Line, 'key'>): Line {
    const line = this.transcript.add(words);
    this.change({ messages: this.transcript.shown });
    return line;
  }

  /** Reads the history, and where somebody sees it again after a failure or while it lacks an answer. */
  private async catchUp(): Promise<void> {
    if (this.reading || !this.isBehind) return;
    if (this.readings > 0 && !this.listeners.isOpen()) return;
    const reading = (this.reading = {});
    this.readings++;
    const begun = Date.now();
    const history = await readHistory(this.userId);
    if (reading !== this.reading) return;
    this.reading = undefined;
    if (history) {
      this.takeHistory(history);
      this.isHistoryRead = true;
    } else if (!this.state.isHistoryLoaded && this.listeners.isOpen()) {
      const wasSilent = Date.now() - begun > patience / 2;
      if (++this.failures === mostFailures || wasSilent) this.takeHistory([]);
    }
    if (this.isBehind) this.catchUpLater();
  }

  private get isBehind(): boolean {
    const isLastOpen = !this.awaited.length && this.transcript.lacksAnswer;
    return !this.isHistoryRead || this.sought.length > 0 || isLastOpen;
  }

  private catchUpLater(): void {
    const pause = 1_000 * 2 ** this.readings;
    // Once the history has been read, only a lost answer is looked for, less and less often.
    const longest = this.isHistoryRead ? Infinity : longestPause;
    this.timers.start('history', Math.min(pause, longest), () => this.catchUp());
  }

  private takeHistory(history: ChatMessage[]): void {
    const { transcript, awaited } = this;
    const answered = transcript.join(history, awaited[0]);
    const isOpen = (words: Line) => !answered.has(words);
    this.sought = this.sought.filter(isOpen);
    this.unanswered = this.unanswered.filter(isOpen);
    if (!this.isHistoryRead) {
      this.listeners.onHistory(history.length + this.unanswered.length > 0);
    }
    // The history itself may end with a question, from before the app was closed.
    const isUnanswered = !awaited.length && (this.unanswered.length > 0 || transcript.lacksAnswer);
    const isDue = isUnanswered && this.dueUntil > 0;
    const lost = isUnanswered && !isDue ? 'unanswered' : undefined;
    const { trouble } = this.state;
    this.change({
      messages: transcript.shown,
      isHistoryLoaded: true,
      trouble: trouble === 'unsent' ? trouble : lost,
      ...(!awaited.length && { botTyping: isDue }),
    });
  }

  /** Says that an answer got lost when none comes for long. `isAnnounced`: a note has told of one. */
  private expectWord(isAnnounced = false): void {
    if (this.awaited.length || isAnnounced) {
      this.timers.start('silence', longestSilence, () => this.giveUpAnswer());
    } else this.timers.stop('silence');
  }

  /** Connects anew, too: an answer that came late would stand there twice if the history has it. */
  private giveUpAnswer(): void {
    this.change({ statusMessage: '' });
    this.missAnswer();
    this.connection.renew();
  }

  /** Says that what was asked on an earlier screen got no answer. The history is still searched for it. */
  private giveUpEarlierAnswer(): void {
    this.dueUntil = 0;
    if (this.awaited.length || !this.unanswered.length) return;
    this.change({ botTyping: false, trouble: 'unanswered' });
  }

  private missAnswer(): void {
    if (!this.awaited.length) return;
    this.dueUntil = 0;
    this.unanswered = [...this.unanswered, ...this.awaited];
    this.sought = [...this.sought, ...this.awaited];
    this.awaited = [];
    this.readings = 0;
    this.catchUpLater();
    this.timers.stop('silence');
    this.change({ botTyping: false, trouble: 'unanswered' });
  }

  /** Asks the customer once whether they are still there, after a long silence. */
  private awaitCustomer(): void {
    this.timers.start('nudge', nudgeAfter, () => {
      const line = this.say({ text: nudge, sender: 'bot', isInactivity: true });
      this.listeners.onNewMessage(line);
      reportNudge(this.userId, this.listeners.isLoggedIn());
    });
  }

  private change(news: Partial<ChatState>): void {
    this.state = { ...this.state, ...news };
    this.listeners.onChange(this.state);
  }
}
