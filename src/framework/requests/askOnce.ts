import { since } from '@/device/clock';

import type { Reply } from './Reply';

interface Options {
  /** For how long an answer holds: after that the next one who wants to know asks again. */
  minutes?: number;
}

/**
 * Asks for each thing once, however many want to know it. What a failed request was to tell is asked for again by
 * the next one. Whatever the request needs beside the key doesn't tell one thing from another.
 */
export function askOnce<Answer, More extends unknown[]>(
  request: (key: string, ...more: More) => Promise<Reply<Answer>>,
  { minutes = Infinity }: Options = {},
) {
  const known = new Map<string, { reply: Promise<Reply<Answer>>; at: number }>();
  return (key: string, ...more: More): Promise<Reply<Answer>> => {
    const earlier = known.get(key);
    if (earlier && since(earlier.at) < minutes * 60_000) return earlier.reply;
    const asked = { reply: request(key, ...more), at: Date.now() };
    known.set(key, asked);
    const forget = () => {
      if (known.get(key) === asked) known.delete(key);
    };
    // It rejects when an answer makes no sense.
    asked.reply.then(({ came }) => came !== 'answer' && forget(), forget);
    return asked.reply;
  };
}
