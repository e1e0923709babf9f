import { findChromium } from './chromium.mjs';
import { buildWebApp, fail, installDependencies, run } from './prepare.mjs';

/** Takes the pictures of README.md and docs/pictures.md anew. */
installDependencies();
const chromium = findChromium();
if (!chromium) fail('The pictures need Chromium or Chrome: install one, or name it in CHROMIUM.');
const taken = await run('tsx', ['tests/journeys/pictures.ts', await buildWebApp()], {
  show: true,
  env: { ...process.env, CHROMIUM: chromium },
});
process.exit(taken.code);
