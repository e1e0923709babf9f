import { request } from 'node:http';

interface Init {
  method?: string;
  headers?: Record<string, string>;
  body?: string;
}

/** As much of `fetch` as the app uses; the test environment's own needs a phone. */
export const exchange = (url: string, { method, headers, body }: Init = {}) =>
  new Promise<Response>((resolve, refuse) => {
    // Rejects with a `TypeError`, as `fetch` does. Node's own errors would fail `instanceof` in the tests' environment.
    const reject = ({ message }: Error) => refuse(new TypeError(message));
    const sent = request(url, { method, headers }, (answer) => {
      const chunks: Buffer[] = [];
      answer.on('error', reject);
      answer.on('data', (chunk) => chunks.push(chunk));
      answer.on('end', () => {
        const { statusCode: status = 0, statusMessage: statusText } = answer;
        resolve({
          status,
          statusText,
          ok: status >= 200 && status < 300,
          headers: {
            get: (name: string) => answer.headers[name.toLowerCase()]?.toString() ?? null,
          },
          text: async () => Buffer.concat(chunks).toString(),
        } as Response);
      });
    });
    sent.on('error', reject);
    sent.end(body);
  });
