import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';

import { type WebSocket, WebSocketServer } from 'ws';

import { meetFaults } from '../control/faults';
import type { Store } from '../openStore';
import { answer } from './answer';
import { writeEntry } from './writeEntry';

/** Takes the sockets on which customers talk with the shopping assistant. */
export function openAssistant() {
  const lines = new WebSocketServer({ noServer: true, maxPayload: 32 * 1024 });

  return {
    async pickUp(store: Store, incoming: IncomingMessage, socket: Duplex, head: Buffer) {
      socket.on('error', () => socket.destroy());
      const { entry, name } = writeEntry(store, 'openAssistant');
      const fault = (await meetFaults(store.faults, name))?.kind;
      if (fault) socket.destroy();
      if (socket.destroyed) return;
      entry.status = 101;
      lines.handleUpgrade(incoming, socket, head, (line: WebSocket) => {
        line.on('error', () => line.terminate());
        line.on('message', (data) =>
          answer(store, line, String(data)).catch((error) => {
            console.error(error);
            line.close(1008, 'Not understood');
          }),
        );
      });
    },

    hangUp() {
      for (const line of lines.clients) line.terminate();
    },
  };
}
