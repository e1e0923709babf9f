import { genericError } from '../http/genericError';
import { json } from '../http/json';
import type { Area } from './area';

const eventTypes = ['rating', 'rating_comment', 'notification'];

/** The history of the talks with the shopping assistant, and what customers thought of her. They talk over a socket. */
export const assistant: Area = {
  routes: {
    'POST /v1/api/personalshopper/record': ({ store, body }) =>
      json({ history: store.conversations.get(String(body?.userId))?.lines ?? [] }),

    'POST /v1/api/personalshopper/calification': ({ store, body }) => {
      const { userId, eventType, eventValue } = body ?? {};
      if (!userId || !eventTypes.includes(eventType) || !eventValue) {
        return genericError(400, 'An event is {"userId", "isLoggedIn", "eventType", "eventValue"}');
      }
      // A comment ends the conversation. The next message begins a new one.
      if (eventType === 'rating_comment') store.conversations.delete(String(userId));
      return json({ ok: true });
    },
  },
};
