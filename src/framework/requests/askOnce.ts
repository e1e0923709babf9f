import type { Reply } from './Reply';

/**
 * Asks for each thing once, however many want to know it. What a failed request was to tell is asked for again by
 * the next one.
 */
export function askOnce<Answer>(request: (key: string) => Promise<Reply<Answer>>) {
  const replies = new Map<string, Promise<Reply<Answer>>>();
  return (key: string): Promise<Reply<Answer>> => {
    const known = replies.get(key);
    if (known) return known;
    const reply = request(key);
    replies.set(key, reply);
    reply.then(({ came }) => came !== 'answer' && replies.delete(key));
    return reply;
  };
}
