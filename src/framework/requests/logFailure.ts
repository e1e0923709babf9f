import type { Reply } from './Reply';

/** Has the console tell of a request that has failed. */
export async function logFailure<Answer>(
  text: string,
  request: Promise<Reply<Answer>>,
): Promise<Reply<Answer>> {
  const reply = await request;
  if (reply.came !== 'answer') console.log(text, reply);
  return reply;
}
