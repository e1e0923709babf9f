import { join, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';

import { build } from 'esbuild';

import type { Blocks } from '@/framework/documents';

/** The app's own screens as plain data, as they are in a browser that has the app from `store`. */
export async function shippedScreens(store: string): Promise<Blocks> {
  const outfile = join('build', 'test', 'blocks.mjs');
  await build({
    entryPoints: ['src/content/blocks/index.ts'],
    outfile,
    bundle: true,
    format: 'esm',
    logLevel: 'error',
    plugins: [
      {
        name: 'settings of a browser',
        setup({ onLoad }) {
          onLoad({ filter: /settings\/builtWith\.ts$/ }, () => ({
            contents: 'export const builtWith = {};',
          }));
          onLoad({ filter: /settings\/localStore\.ts$/ }, () => ({
            contents: `export const localStoreUrl = ${JSON.stringify(store)};`,
          }));
        },
      },
    ],
  });
  return (await import(pathToFileURL(resolve(outfile)).href)).default;
}
