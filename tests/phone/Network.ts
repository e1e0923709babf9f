import { once } from 'node:events';
import { request } from 'node:http';
import { text } from 'node:stream/consumers';

import { WebSocket } from 'ws';

export interface Call {
  url: string;
  method: string;
  headers: [string, string][];
  body?: string;
}

/** Where the app believes the store to be. */
export const knownStore = 'http://localhost:4000';

/** Takes requests from a phone to the store, and to no other address. */
export class Network {
  /** The requests that the store is working on. */
  private readonly exchanges = new Set<Promise<unknown>>();
  private readonly sockets = new Map<number, WebSocket>();

  constructor(private readonly store: string) {}

  /** Replaces the port that the app knows by the store's own. Fails for any other host. */
  private addressOf(url: string): URL {
    const address = new URL(url);
    if (address.host !== new URL(knownStore).host) throw new Error(`There is no way to ${url}`);
    address.port = new URL(this.store).port;
    return address;
  }

  /** Resolves once everything is answered that has been asked. */
  async answered(): Promise<void> {
    while (this.exchanges.size > 0) await Promise.allSettled(this.exchanges);
  }

  /** Gives what the app's HTTP client knows of an answer, as JSON. */
  send(json: string): Promise<string> {
    return this.follow(this.exchange(JSON.parse(json)));
  }

  private follow<Result>(exchange: Promise<Result>): Promise<Result> {
    this.exchanges.add(exchange);
    const forget = () => this.exchanges.delete(exchange);
    exchange.then(forget, forget);
    return exchange;
  }

  private async exchange({ url, method, headers, body }: Call): Promise<string> {
    const address = this.addressOf(url);
    return new Promise((resolve, reject) => {
      const call = request(address, {
        method,
        headers: { ...Object.fromEntries(headers), Host: new URL(url).host },
        agent: false,
      });
      call.on('error', reject);
      call.on('response', (answer) => {
        const { statusCode: status, statusMessage: statusText, rawHeaders } = answer;
        const headers = rawHeaders.flatMap((name, at) =>
          at % 2 ? [] : [[name, rawHeaders[at + 1]]],
        );
        const give = (body: string) =>
          resolve(JSON.stringify({ status, statusText, url, headers, body }));
        text(answer).then(give, reject);
      });
      call.end(body);
    });
  }

  openSocket(id: number, url: string, tell: (event: string, json: string) => void): void {
    const socket = new WebSocket(this.addressOf(url));
    const events = {
      open: () => tell('websocketOpen', JSON.stringify({ id, protocol: '' })),
      message: (data: Buffer) =>
        tell('websocketMessage', JSON.stringify({ id, type: 'text', data: String(data) })),
      close: (code: number) => tell('websocketClosed', JSON.stringify({ id, code, reason: '' })),
      error: ({ message }: Error) => tell('websocketFailed', JSON.stringify({ id, message })),
    };
    for (const [event, hear] of Object.entries(events)) socket.on(event, hear);
    socket.on('close', () => this.sockets.delete(id));
    this.sockets.set(id, socket);
    this.follow(Promise.race([once(socket, 'open'), once(socket, 'close')]));
  }

  /** How many connections are open. */
  get connections(): number {
    return this.sockets.size;
  }

  sendOverSocket(id: number, text: string): void {
    this.sockets.get(id)?.send(text);
  }

  /** As on Android, a socket that isn't open yet can't be closed. */
  closeSocket(id: number): void {
    const socket = this.sockets.get(id);
    if (socket?.readyState !== WebSocket.OPEN) return;
    this.follow(once(socket, 'close'));
    socket.close();
  }

  close(): void {
    for (const socket of this.sockets.values()) socket.terminate();
  }
}
