import type { Store } from '../openStore';
import type { Conversation } from './types';

/** The assistant's conversation with a customer; a new one where there is none. */
export function conversationOf({ conversations }: Store, userId: string): Conversation {
  const known = conversations.get(userId);
  if (known) return known;
  const conversation: Conversation = { lines: [], choices: [] };
  conversations.set(userId, conversation);
  return conversation;
}
