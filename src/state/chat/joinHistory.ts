import { stillWorking } from './readBotText';
import type { ChatMessage } from './types';

/** What the customer said, and the answers to it. */
interface Turn {
  words: ChatMessage;
  answers: ChatMessage[];
}

/** What comes before the customer's first words belongs to no turn. */
function turnsOf(lines: ChatMessage[]): { opening: ChatMessage[]; turns: Turn[] } {
  const opening: ChatMessage[] = [];
  const turns: Turn[] = [];
  for (const line of lines) {
    if (line.sender === 'user') turns.push({ words: line, answers: [] });
    else (turns.at(-1)?.answers ?? opening).push(line);
  }
  return { opening, turns };
}

const linesOf = (turns: Turn[]) => turns.flatMap(({ words, answers }) => [words, ...answers]);

const isSame = (one: ChatMessage, other?: ChatMessage) =>
  one.sender === other?.sender &&
  one.text.trim() === other.text.trim() &&
  String(one.productIds ?? '') === String(other.productIds ?? '');

/** Finds which of the turns said here the service has kept. It may lack some between them. */
function findKept(kept: Turn[], said: Turn[]): Turn[] | undefined {
  const found: Turn[] = [];
  let end = said.length;
  for (const { words } of [...kept].reverse()) {
    end = said.slice(0, end).findLastIndex((turn) => isSame(words, turn.words));
    if (end < 0) return undefined;
    found.unshift(said[end]!);
  }
  return found;
}

/**
 * Puts what the service has kept above what was said here meanwhile. It may have kept some of that too: no line stands
 * there twice, and an answer that was lost on its way takes its place. Those to `awaited`, and to what follows it, may
 * still arrive. `answered` are the words said here that the service has kept an answer to.
 */
export function joinHistory(
  kept: ChatMessage[],
  said: ChatMessage[],
  awaited?: ChatMessage,
): { lines: ChatMessage[]; answered: Set<ChatMessage> } {
  const older = turnsOf(kept);
  const newer = turnsOf(said);
  const firstAwaited = newer.turns.findIndex(({ words }) => words === awaited);
  const arrived = firstAwaited < 0 ? newer.turns : newer.turns.slice(0, firstAwaited);

  // The assistant may say the same twice, so each line that was heard stands for one answer alone.
  const heard = said.filter(({ sender }) => sender === 'bot');
  const isNew = (answer: ChatMessage) => {
    const place = heard.findIndex((line) => isSame(answer, line));
    if (place >= 0) heard.splice(place, 1);
    return place < 0;
  };

  let first = Math.max(0, older.turns.length - newer.turns.length);
  let found = findKept(older.turns.slice(first), newer.turns);
  while (!found) found = findKept(older.turns.slice(++first), newer.turns);
  const answered = new Set<ChatMessage>();
  older.turns.splice(first).forEach(({ answers }, index) => {
    const turn = found[index]!;
    if (answers.some(({ text }) => text !== stillWorking)) answered.add(turn.words);
    if (arrived.includes(turn)) turn.answers.push(...answers.filter(isNew));
  });
  const lines = [older, newer].flatMap(({ opening, turns }) => [...opening, ...linesOf(turns)]);
  return { lines, answered };
}
