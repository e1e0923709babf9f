import { readFile } from 'node:fs/promises';
import { extname, resolve, sep } from 'node:path';

import type { Answer } from './types';

const types: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.map': 'application/json',
  '.otf': 'font/otf',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};
const carriesHash = /[-.][0-9a-f]{32}\.\w+$/;

/**
 * A file of the exported app; nothing for a path that has none or that leads out of the folder. A page
 * without a file is one of the app's screens, which the app itself finds by its path.
 */
export async function appFile(
  folder: string,
  path: string,
  isPage: boolean,
): Promise<Answer | undefined> {
  const root = resolve(folder);
  const file = resolve(root, `.${path}`);
  const body = file.startsWith(root + sep) && (await readFile(file).catch(() => undefined));
  if (!body) return isPage ? appFile(folder, '/index.html', false) : undefined;
  return {
    headers: {
      'Content-Type': types[extname(file)] ?? 'application/octet-stream',
      ...(carriesHash.test(file) && { 'Cache-Control': 'public, max-age=31536000, immutable' }),
    },
    body,
  };
}
