import { joinHistory } from './joinHistory';
import { stillWorking } from './readBotText';
import type { ChatMessage } from './types';

export interface Line extends ChatMessage {
  /** The conversation opens with a word that the customer hasn't written. */
  isUnshown?: boolean;
}

/** What was said in one conversation, in its order. */
export class Transcript {
  private lines: Line[] = [];
  /** Those that aren't from the history. */
  private said: Line[] = [];

  add(words: Omit<Line, 'key'>): Line {
    const line = { ...words, key: `said-${this.said.length}` };
    this.said.push(line);
    this.lines = [...this.lines, line];
    return line;
  }

  /** The answer to `awaited` may still come. Gives the words that the history has an answer to. */
  join(history: ChatMessage[], awaited?: ChatMessage): Set<ChatMessage> {
    const { lines, answered } = joinHistory(history, this.said, awaited);
    this.lines = lines;
    return answered;
  }

  get shown(): ChatMessage[] {
    return this.lines.filter(({ isUnshown }) => !isUnshown);
  }

  /** Whether the customer had the last word, or the assistant has only asked them for a moment. */
  get lacksAnswer(): boolean {
    const last = this.lines.findLast(({ isInactivity }) => !isInactivity);
    return last?.sender === 'user' || last?.text === stillWorking;
  }
}
