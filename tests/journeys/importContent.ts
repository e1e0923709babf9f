import { build } from 'esbuild';

/** A document of the app as plain data, as it is in a build with the present settings and the store at this address. */
export async function importContent(folder: 'blocks' | 'routes', store: string): Promise<any> {
  const builtWith = Object.fromEntries(
    // An empty one counts as absent.
    Object.entries(process.env).filter(([name, value]) => name.startsWith('NORVANTA_') && value),
  );
  const { outputFiles } = await build({
    entryPoints: [`src/content/${folder}/index.ts`],
    write: false,
    bundle: true,
    format: 'esm',
    logLevel: 'error',
    plugins: [
      {
        name: 'settings',
        setup({ onLoad }) {
          onLoad({ filter: /settings\/builtWith\.ts$/ }, () => ({
            contents: `export const builtWith = ${JSON.stringify(builtWith)};`,
          }));
          onLoad({ filter: /settings\/localStore\.ts$/ }, () => ({
            contents: `export const localStoreUrl = ${JSON.stringify(store)};`,
          }));
        },
      },
    ],
  });
  // The code is passed in the address and not in a file, because several tests may import it at the same time.
  return import(`data:text/javascript,${encodeURIComponent(outputFiles[0]!.text)}`);
}
