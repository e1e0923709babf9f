import { joinHistory } from './joinHistory';
import { stillWorking } from './readBotText';
import type { ChatMessage } from './types';

export interface Line extends ChatMessage {
  /** It isn't drawn: the greeting that the app sends in the customer's name. */
  isUnshown?: boolean;
}

/** What was said in one conversation, in its order. */
export class Transcript {
  private lines: Line[] = [];
  /** The lines that aren't from the history. */
  private said: Line[] = [];

  add(words: Omit<Line, 'key'>): Line {
    const line = { ...words, key: `said-${this.said.length}` };
    this.said.push(line);
    this.lines = [...this.lines, line];
    return line;
  }

  /** Puts the history above what was said since, and gives the words that it has an answer to. */
  join(history: ChatMessage[], awaited?: ChatMessage): Set<ChatMessage> {
    const { lines, answered } = joinHistory(history, this.said, awaited);
    this.lines = lines;
    return answered;
  }

  get shown(): ChatMessage[] {
    return this.lines.filter(({ isUnshown }) => !isUnshown);
  }

  /** Whether an answer is missing: the last words are the customer's, or the assistant has only asked for a moment. */
  get lacksAnswer(): boolean {
    const last = this.lines.findLast(({ isInactivity }) => !isInactivity);
    return last?.sender === 'user' || last?.text === stillWorking;
  }
}
