import { request, type IncomingMessage, type ServerResponse } from 'node:http';
import { connect } from 'node:net';
import { pipeline, type Duplex } from 'node:stream';

/** Hands a request on to the toolkit's development server. */
export function passOn(appServer: URL, incoming: IncomingMessage, outgoing: ServerResponse): void {
  const { method, url, headers } = incoming;
  const { hostname, port } = appServer;
  const onward = request({ hostname, port, method, path: url, headers }, (answer) => {
    delete answer.headers.connection;
    outgoing.writeHead(answer.statusCode!, answer.headers);
    pipeline(answer, outgoing, () => {});
  });
  onward.on('error', () => {
    if (outgoing.headersSent) return;
    // It takes a moment to start: the page asks again by itself.
    outgoing.writeHead(502, { 'Content-Type': 'text/plain', Refresh: '1' });
    outgoing.end('Waiting for the development server');
  });
  outgoing.on('close', () => onward.destroy());
  incoming.pipe(onward);
}

/** Ties a WebSocket, of which nothing but the opening request has been read, to the same server. */
export function passOnSocket(
  { hostname, port }: URL,
  { method, url, rawHeaders }: IncomingMessage,
  socket: Duplex,
  head: Buffer,
): void {
  const onward = connect(Number(port), hostname);
  const headers = rawHeaders.map((text, index) => text + (index % 2 ? '\r\n' : ': ')).join('');
  onward.write(`${method} ${url} HTTP/1.1\r\n${headers}\r\n`);
  onward.write(head);
  pipeline(socket, onward, socket, () => {});
}
