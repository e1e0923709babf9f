import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { setTimeout } from 'node:timers/promises';

import { type WebSocket, WebSocketServer } from 'ws';

import { meetFaults } from '../control/faults';
import { variablesToShow } from '../control/hideSecrets';
import type { LogEntry, Store } from '../openStore';
import { conversationOf } from './conversationOf';
import { replyTo } from './replyTo';

export const assistantPath = '/prod/';

/** How long she needs for each thing that she does. */
const thinkingTime = 600;

/** The shopping assistant on a lasting connection, on which she answers when she is ready. */
export function openAssistant() {
  const lines = new WebSocketServer({ noServer: true, maxPayload: 32 * 1024 });

  return {
    async pickUp(store: Store, incoming: IncomingMessage, socket: Duplex, head: Buffer) {
      socket.on('error', () => socket.destroy());
      const entry = note(store, 'open');
      const fault = await meetFaults(store.faults, nameOf(entry));
      if (fault) socket.destroy();
      if (socket.destroyed) return;
      entry.status = 101;
      lines.handleUpgrade(incoming, socket, head, (line) => {
        line.on('error', () => line.terminate());
        line.on('message', (data) => answer(store, line, String(data)));
      });
    },
    hangUp() {
      for (const line of lines.clients) line.terminate();
    },
  };
}

async function answer(store: Store, line: WebSocket, frame: string) {
  const said = readFrame(frame);
  if (!said) {
    console.warn(`The assistant doesn't understand ${frame}`);
    line.close(1008, 'Not understood');
    return;
  }
  const entry = note(store, 'sendMessage', said);
  const fault = await meetFaults(store.faults, nameOf(entry));
  if (fault === 'drop') return line.terminate();
  if (fault === 'refuse') return;
  const say = (message: object | string) => {
    note(store, 'answer', message).status = 200;
    line.send(typeof message === 'string' ? message : JSON.stringify(message));
  };
  if (fault === 'error') return say('<html><body>502 Bad Gateway</body></html>');

  const conversation = conversationOf(store, said.userId);
  const { notes, message, found } = replyTo(
    said.message,
    conversation,
    store.assortments['1'].products,
  );
  conversation.lines.push({ role: 'user', message: said.message });
  if (found) conversation.found = found;
  if (fault === 'timeout') say({ message: 'Endpoint request timed out' });
  for (const message of notes) {
    say({ message, msg_type: 'status', is_response: false });
    await setTimeout(thinkingTime);
  }
  conversation.lines.push({ role: 'assistant', message });
  if (fault === 'lose-answer') return line.terminate();
  say({ message, is_response: true });
  entry.status = 200;
}

function readFrame(frame: string): { message: string; userId: string } | undefined {
  try {
    const { action, data } = JSON.parse(frame);
    const { message, userId } = data;
    const isWhole = action === 'sendMessage' && typeof message === 'string' && userId;
    return isWhole ? { ...data, userId: String(userId) } : undefined;
  } catch {
    return undefined;
  }
}

function note(store: Store, field: string, variables?: unknown): LogEntry {
  const entry: LogEntry = {
    method: 'SOCKET',
    path: assistantPath,
    field,
    variables: variablesToShow(variables),
    status: null,
  };
  store.log.push(entry);
  return entry;
}

const nameOf = ({ method, path, field }: LogEntry) => [method, path, field].join(' ');
