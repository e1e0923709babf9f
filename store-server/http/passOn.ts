import { request, type IncomingMessage, type ServerResponse } from 'node:http';
import { connect } from 'node:net';
import type { Duplex } from 'node:stream';

/** Hands a request on to the toolkit's development server. */
export function passOn(appServer: URL, incoming: IncomingMessage, outgoing: ServerResponse): void {
  const { method, url, headers } = incoming;
  const { hostname, port } = appServer;
  const onward = request({ hostname, port, method, path: url, headers }, (answer) => {
    delete answer.headers.connection;
    outgoing.writeHead(answer.statusCode ?? 502, answer.headers);
    answer.pipe(outgoing);
  });
  onward.on('error', () => {
    if (outgoing.headersSent) outgoing.destroy();
    // It takes a moment to start: the page asks again by itself.
    else outgoing.writeHead(502, { Refresh: '1' }).end('Waiting for the development server …');
  });
  outgoing.on('close', () => onward.destroy());
  incoming.pipe(onward);
}

/** Ties a WebSocket, of which nothing but the opening request has been read, to the same server. */
export function passOnSocket(
  appServer: URL,
  { method, url, rawHeaders }: IncomingMessage,
  socket: Duplex,
  head: Buffer,
): void {
  const onward = connect(Number(appServer.port), appServer.hostname, () => {
    const headers = rawHeaders.map((text, index) => text + (index % 2 ? '\r\n' : ': ')).join('');
    onward.write(`${method} ${url} HTTP/1.1\r\n${headers}\r\n`);
    onward.write(head);
    onward.pipe(socket).pipe(onward);
  });
  for (const [end, other] of [
    [onward, socket],
    [socket, onward],
  ] as const) {
    end.on('error', () => {});
    end.on('close', () => other.destroy());
  }
}
