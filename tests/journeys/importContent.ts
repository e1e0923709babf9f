import { join, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';

import { build } from 'esbuild';

/** A document of the app as plain data, as it is in a browser that has the app from `store`. */
export async function importContent(folder: 'blocks' | 'routes', store: string): Promise<any> {
  const outfile = join('build', 'test', `${folder}.mjs`);
  await build({
    entryPoints: [`src/content/${folder}/index.ts`],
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
  return import(pathToFileURL(resolve(outfile)).href);
}
