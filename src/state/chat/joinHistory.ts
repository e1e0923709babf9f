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

/**
 * Puts what the service has kept above what was said here meanwhile. It may have kept some of that too: no line stands
 * there twice, and an answer that was lost on its way takes its place. Those to `awaited`, and to what follows it, may
 * still arrive.
 */
export function joinHistory(
  kept: ChatMessage[],
  said: ChatMessage[],
  awaited?: ChatMessage,
): ChatMessage[] {
  const older = turnsOf(kept);
  const newer = turnsOf(said);
  let common = Math.min(older.turns.length, newer.turns.length);
  const isKept = (count: number) =>
    older.turns
      .slice(older.turns.length - count)
      .every(({ words }, index) => isSame(words, newer.turns[index]?.words));
  while (!isKept(common)) common--;

  const keptTurns = older.turns.splice(older.turns.length - common);
  const firstAwaited = newer.turns.findIndex(({ words }) => words === awaited);
  const arrived = firstAwaited < 0 ? newer.turns.length : firstAwaited;
  newer.turns.slice(0, arrived).forEach(({ answers }, index) => {
    const lost = keptTurns[index]?.answers.filter(
      (answer) => !said.some((line) => isSame(answer, line)),
    );
    answers.push(...(lost ?? []));
  });
  return [...older.opening, ...linesOf(older.turns), ...newer.opening, ...linesOf(newer.turns)];
}
