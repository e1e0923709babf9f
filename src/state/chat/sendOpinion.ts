import { type ChatEvent, postCalificationPersonalShopper } from './assistantServices';

/** Tells the assistant's service how a conversation was. Resolves to whether it took that. */
export async function sendOpinion(
  userId: string,
  isLoggedIn: boolean,
  kind: Exclude<ChatEvent, 'notification'>,
  value: string,
): Promise<boolean> {
  const answer = await postCalificationPersonalShopper(userId, isLoggedIn, kind, value);
  return Array.isArray(answer) ? answer.length > 0 : !!answer;
}
