import type { Store } from '../openStore';
import type { Conversation } from './types';

/** What the assistant and a customer have said so far. */
export function conversationOf({ conversations }: Store, userId: string): Conversation {
  const known = conversations.get(userId);
  if (known) return known;
  const conversation: Conversation = { lines: [], choices: [] };
  conversations.set(userId, conversation);
  return conversation;
}
