import { isRecord } from '@/framework/utilities/isRecord';

import { recordHistory } from './assistantServices';
import { readBotText } from './readBotText';
import type { ChatMessage } from './types';

/** What the service has kept of the conversation; nothing when it can't be read. */
export async function readHistory(userId: string): Promise<ChatMessage[] | undefined> {
  const answer: unknown = await recordHistory(userId);
  if (!isRecord(answer)) return undefined;
  const history: unknown[] = Array.isArray(answer.history) ? answer.history : [];
  return history.filter(isRecord).map(({ message, role }, index) => ({
    key: `kept-${index}`,
    sender: role === 'user' ? 'user' : 'bot',
    ...readBotText(typeof message === 'string' ? message : ''),
  }));
}
