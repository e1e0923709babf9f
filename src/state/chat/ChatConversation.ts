import { patience } from '@/framework/requests/ask';
import { atMost } from '@/framework/requests/atMost';

import { postCalificationPersonalShopper } from './assistantServices';
import { forgetSuggestions } from './chatMemory';
import { joinHistory } from './joinHistory';
import { keepConnection } from './keepConnection';
import { readBotText, stillWorking } from './readBotText';
import { readFrame } from './readFrame';
import { readHistory } from './readHistory';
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

interface Line extends ChatMessage {
  /** The conversation opens with a word that the customer hasn't written. */
  isUnshown?: boolean;
}

type Timer = 'typing' | 'silence' | 'history' | 'nudge';

/** After so long without a word the connection has died unnoticed. The service gives up an answer after 30 s. */
const longestSilence = 35_000;
const mostReadings = 5;
const nudgeAfter = 15 * 60_000;
const nudge = '👋 ¡Hola, hola! ¿Sigues ahí? 💬 No dudes en preguntarme cualquier duda que tengas.';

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
  private lines: Line[] = [];
  /** Those that aren't from the history. */
  private said: Line[] = [];
  private spoken = 0;
  /** The first words of the customer that have no answer yet. */
  private awaited?: Line;
  private reading?: object;
  private readings = 0;
  private timers: Partial<Record<Timer, ReturnType<typeof setTimeout>>> = {};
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
    const { said } = this;
    const isConnected = await atMost(patience, this.resume(), false);
    if (said !== this.said) return false;
    if (!isConnected) {
      this.change({ trouble: 'unsent' });
      return false;
    }
    const data = { message: value, country, geoCoordinates, postalCode, userId, isLoggedIn };
    this.connection.send(JSON.stringify({ action: 'sendMessage', data }));
    const line = this.say({ text: value, sender: 'user', isUnshown: !isEchoed });
    this.awaited ??= line;
    this.stop('typing');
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
    this.stop('nudge');
    this.connection.end();
  }

  private forget(): void {
    this.lines = [];
    this.said = [];
    this.awaited = undefined;
    this.reading = undefined;
    this.readings = 0;
    this.stop('typing', 'silence', 'history');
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
      this.stop('silence');
    }
    const line = this.say({ ...words, sender: 'bot' });
    this.change({ trouble: undefined, ...(frame.endsNote && { statusMessage: '' }) });
    this.listeners.onNewMessage(line);
    this.awaitCustomer();
    this.after(1_000, 'typing', () => this.change({ botTyping: false }));
  }

  private say(words: Omit<Line, 'key'>): Line {
    const line = { key: `said-${this.spoken++}`, ...words };
    this.said.push(line);
    this.show([...this.lines, line]);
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
      this.after(1_000 * 2 ** this.readings, 'history', () => this.catchUp());
    }
  }

  private takeHistory(history: ChatMessage[]): void {
    this.show(joinHistory(history, this.said, this.awaited));
    if (!this.state.isHistoryLoaded) this.listeners.onHistory(history.length > 0);
    const { trouble } = this.state;
    const last = this.lines.at(-1);
    const isAnswered = last?.sender === 'bot' && last.text !== stillWorking;
    const isMended = trouble === 'noHistory' || (trouble === 'unanswered' && isAnswered);
    this.change({ isHistoryLoaded: true, trouble: isMended ? undefined : trouble });
  }

  private show(lines: Line[]): void {
    this.lines = lines;
    this.change({ messages: lines.filter(({ isUnshown }) => !isUnshown) });
  }

  /** Has the customer told when nothing comes for long. */
  private expectWord(): void {
    this.after(longestSilence, 'silence', () => this.giveUpAnswer());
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
    this.stop('silence');
    this.change({ botTyping: false, statusMessage: '', trouble: 'unanswered' });
  }

  /** Asks once after whoever has fallen silent. */
  private awaitCustomer(): void {
    this.after(nudgeAfter, 'nudge', () => {
      const line = this.say({ text: nudge, sender: 'bot', isInactivity: true });
      this.listeners.onNewMessage(line);
      this.reportNudge();
    });
  }

  private async reportNudge(): Promise<void> {
    const isLoggedIn = this.listeners.isLoggedIn();
    const answer = await postCalificationPersonalShopper(
      this.userId,
      isLoggedIn,
      'notification',
      nudge,
    );
    if (Array.isArray(answer)) console.log('Error al enviar mensaje  por inactividad:', answer);
  }

  private after(ms: number, timer: Timer, work: () => void): void {
    clearTimeout(this.timers[timer]);
    this.timers[timer] = setTimeout(work, ms);
  }

  private stop(...timers: Timer[]): void {
    for (const timer of timers) clearTimeout(this.timers[timer]);
  }

  private change(news: Partial<ChatState>): void {
    this.state = { ...this.state, ...news };
    this.listeners.onChange(this.state);
  }
}
