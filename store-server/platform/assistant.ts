import { genericError } from '../http/genericError';
import { json } from '../http/json';
import type { Area } from './area';

const eventTypes = ['rating', 'rating_comment', 'notification'];

/** The services around the shopping assistant: what she remembers, and how customers found her. She talks elsewhere. */
export const assistant: Area = {
  routes: {
    'POST /v1/api/personalshopper/record': ({ store, body }) =>
      json({ history: store.conversations.get(String(body?.userId))?.lines ?? [] }),

    'POST /v1/api/personalshopper/calification': ({ store, body }) => {
      const { userId, eventType, eventValue } = body ?? {};
      if (!userId || !eventTypes.includes(eventType) || !eventValue) {
        return genericError(400, 'An event is {"userId", "isLoggedIn", "eventType", "eventValue"}');
      }
      // Nothing is left to say after a comment: the next word begins a new conversation.
      if (eventType === 'rating_comment') store.conversations.delete(String(userId));
      return json({ ok: true });
    },
  },
};
