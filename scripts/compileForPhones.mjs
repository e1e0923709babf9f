import { readdirSync } from 'node:fs';
import { join } from 'node:path';

import { run } from './prepare.mjs';

const folders = { darwin: 'osx-bin', linux: 'linux64-bin', win32: 'win64-bin' };
const compiler = join(
  'node_modules',
  'hermes-compiler',
  'hermesc',
  folders[process.platform],
  'hermesc',
);

/** Fails when the phones' own compiler doesn't take the code of the last build for them. */
export async function compileForPhones(system, options) {
  const folder = join('build', 'phones', '_expo', 'static', 'js', system);
  const file = readdirSync(folder).find((name) => name.endsWith('.js'));
  const output = join('build', 'test', `${system}.hbc`);
  const args = ['-O', '-w', '-emit-binary', '-out', output, join(folder, file)];
  const { code, output: report } = await run(compiler, args, options);
  if (code !== 0) throw new Error(report);
}
