import { patience } from '@/framework/requests/ask';
import { atMost } from '@/framework/requests/atMost';

import { forgetSuggestions } from './chatMemory';
import { keepConnection } from './keepConnection';
import { namedTimers } from './namedTimers';
import { nudge, nudgeAfter, reportNudge } from './nudge';
import { readBotText, stillWorking } from './readBotText';
import { readFrame } from './readFrame';
import { readHistory } from './readHistory';
import { Transcript } from './Transcript';
import type { ChatInput, ChatMessage, Conversation } from './types';

export type ChatState = Omit<Conversation, 'sendMessage' | 'resetChat'>;

export interface ChatListeners {
  onChange: (state: ChatState) => void;
  /** Hears what the assistant says now, not what was said earlier. */
  onNewMessage: (message: ChatMessage) => void;
  /** Whether there is an earlier conversation. */
  onHistory: (isFound: boolean) => void;
  isLoggedIn: () => boolean;
}

/** After so long without a word the connection has died unnoticed. The service gives up an answer after 30 s. */
const longestSilence = 35_000;
const mostReadings = 5;

export const nothingSaid: ChatState = {
  messages: [],
  isConnected: false,
  isHistoryLoaded: false,
  botTyping: false,
  statusMessage: '',
  trouble: undefined,
};

/** A conversation with the assistant. Once it is ended, nothing of it is heard any more. */
export class ChatConversation {
  private state = nothingSaid;
  private transcript = new Transcript();
  /** The first words of the customer that have no answer yet. */
  private awaited?: ChatMessage;
  private reading?: object;
  private readings = 0;
  private timers = namedTimers<'typing' | 'silence' | 'history' | 'nudge'>();
  private connection;

  constructor(
    url: string,
    private userId: string,
    private listeners: ChatListeners,
  ) {
    this.connection = keepConnection(url, {
      onOpen: () => {
        this.change({ isConnected: true });
        this.catchUp();
      },
      onText: (text) => this.hear(text),
      onLoss: () => {
        this.change({ isConnected: false });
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

  /** A phone that slept, or changed its network, may hold a connection that is none any more. */
  wake(): void {
    if (!this.awaited) this.connection.renew();
  }

  async sendMessage(input: ChatInput, isEchoed = true): Promise<boolean> {
    const { value, country, geoCoordinates, postalCode, userId, isLoggedIn } = input;
    if (!value.trim()) return false;
    const { transcript } = this;
    const isConnected = await atMost(patience, this.resume(), false);
    if (transcript !== this.transcript) return false;
    if (!isConnected) {
      this.change({ trouble: 'unsent' });
      return false;
    }
    const data = { message: value, country, geoCoordinates, postalCode, userId, isLoggedIn };
    this.connection.send(JSON.stringify({ action: 'sendMessage', data }));
    const line = this.say({ text: value, sender: 'user', isUnshown: !isEchoed });
    this.awaited ??= line;
    this.timers.stop('typing');
    this.change({ botTyping: true, trouble: undefined });
    this.expectWord();
    this.awaitCustomer();
    return true;
  }

  /** Begins another conversation. What still comes for this one belongs to nobody. */
  resetChat(): void {
    this.forget();
    this.change(nothingSaid);
    this.listeners.onHistory(false);
    this.catchUp();
    this.connection.renew();
  }

  end(): void {
    this.forget();
    this.timers.stop('nudge');
    this.connection.end();
  }

  private forget(): void {
    this.transcript = new Transcript();
    this.awaited = undefined;
    this.reading = undefined;
    this.readings = 0;
    this.timers.stop('typing', 'silence', 'history');
    forgetSuggestions();
  }

  private hear(written: string): void {
    if (!written) return;
    const frame = readFrame(written);
    if (!frame) {
      if (this.awaited) this.giveUpAnswer();
      return;
    }
    if (this.awaited) this.expectWord();
    if ('note' in frame) {
      this.change({ statusMessage: frame.note });
      return;
    }
    const words = readBotText(frame.text);
    if (words.text !== stillWorking) {
      this.awaited = undefined;
      this.timers.stop('silence');
    }
    const line = this.say({ ...words, sender: 'bot' });
    this.change({ trouble: undefined, ...(frame.endsNote && { statusMessage: '' }) });
    this.listeners.onNewMessage(line);
    this.awaitCustomer();
    this.timers.start('typing', 1_000, () => this.change({ botTyping: false }));
  }

  private say(words: Parameters<Transcript['add']>[0]): ChatMessage {
    const line = this.transcript.add(words);
    this.change({ messages: this.transcript.shown });
    return line;
  }

  /** Reads the history, and again for an answer that was lost on its way: the service may have kept it. */
  private async catchUp(): Promise<void> {
    const isWanted = !this.state.isHistoryLoaded || this.state.trouble === 'unanswered';
    if (!isWanted || this.reading) return;
    const reading = (this.reading = {});
    this.readings++;
    const history = await readHistory(this.userId);
    if (reading !== this.reading) return;
    this.reading = undefined;
    if (history) this.takeHistory(history);
    else if (!this.state.isHistoryLoaded) {
      this.change({ trouble: 'noHistory' });
      this.listeners.onHistory(false);
    }
    if (this.readings < mostReadings) {
      this.timers.start('history', 1_000 * 2 ** this.readings, () => this.catchUp());
    }
  }

  private takeHistory(history: ChatMessage[]): void {
    const { transcript } = this;
    const { trouble, isHistoryLoaded } = this.state;
    transcript.join(history, this.awaited);
    if (!isHistoryLoaded) this.listeners.onHistory(history.length > 0);
    const isMended = trouble === 'noHistory' || (trouble === 'unanswered' && transcript.isAnswered);
    this.change({
      messages: transcript.shown,
      isHistoryLoaded: true,
      trouble: isMended ? undefined : trouble,
    });
  }

  /** Has the customer told when nothing comes for long. */
  private expectWord(): void {
    this.timers.start('silence', longestSilence, () => this.giveUpAnswer());
  }

  /** One that still came over this connection would stand there twice if the history has it too. */
  private giveUpAnswer(): void {
    this.missAnswer();
    this.connection.renew();
  }

  private missAnswer(): void {
    if (!this.awaited) return;
    this.awaited = undefined;
    this.readings = 0;
    this.timers.stop('silence');
    this.change({ botTyping: false, statusMessage: '', trouble: 'unanswered' });
  }

  /** Asks once after whoever has fallen silent. */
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
