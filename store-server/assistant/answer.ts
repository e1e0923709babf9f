import { setTimeout } from 'node:timers/promises';

import type { WebSocket } from 'ws';

import type { Product } from '../catalog/types';
import { meetFaults } from '../control/faults';
import { isSentTo } from '../customers/isSentTo';
import type { Store } from '../openStore';
import { conversationOf } from './conversationOf';
import { writeEntry } from './writeEntry';
import { replyTo } from './replyTo';

/** How many milliseconds the assistant stays with each note. */
const thinkingTime = 600;

/** Answers what a customer sent over a socket. */
export async function answer(store: Store, line: WebSocket, frame: string): Promise<void> {
  const said = readFrame(frame);
  if (!said) {
    console.warn(`The assistant doesn't understand ${frame}`);
    line.close(1008, 'Not understood');
    return;
  }
  const say = (message: string | object) => {
    const { entry } = writeEntry(store, 'answer', message);
    if (line.readyState === line.OPEN) entry.status = 200;
    line.send(typeof message === 'string' ? message : JSON.stringify(message));
  };

  const { entry, name } = writeEntry(store, 'sendMessage', said);
  const fault = (await meetFaults(store.faults, name))?.kind;
  if (fault === 'drop') return line.terminate();
  if (fault === 'refuse') return;
  if (fault === 'error') return say('<html><body><h1>502 Bad Gateway</h1></body></html>');

  const conversation = conversationOf(store, said.userId);
  conversation.lines.push({ role: 'user', message: said.message });
  const products = productsFor(store, said.postalCode);
  const { notes, message, choices } = replyTo(said.message, conversation.choices, products);
  if (choices) conversation.choices = choices;

  // The gateway gives up before the assistant has an answer.
  if (fault === 'timeout') say({ message: 'Endpoint request timed out' });
  for (const note of notes) {
    say({ message: note, msg_type: 'status', is_response: false });
    await setTimeout(thinkingTime);
  }
  conversation.lines.push({ role: 'assistant', message });
  if (fault === 'lose-answer') return line.terminate();
  say({ message, is_response: true });
  entry.status = 200;
}

interface Said {
  message: string;
  userId: string;
  postalCode?: string;
}

function readFrame(frame: string): Said | undefined {
  try {
    const { action, data } = JSON.parse(frame);
    const isWhole = [data.message, data.userId].every((text) => text && typeof text === 'string');
    return action === 'sendMessage' && isWhole ? data : undefined;
  } catch {
    return undefined;
  }
}

/** What the main store sells and sends to a postal code. */
const productsFor = ({ assortments }: Store, postalCode = ''): Product[] =>
  assortments['1'].products.filter((product) => isSentTo(String(postalCode), product));
