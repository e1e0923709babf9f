import { parseArgs } from 'node:util';

import { findChromium } from './chromium.mjs';
import { exportPhoneApps, fail, installDependencies, run } from './prepare.mjs';

/**
 * Walks through the app as phones load it. With --pictures each screen is drawn into build/pictures;
 * --small is a phone of 360 × 640 points, --letters 2 one whose owner wants them twice as large.
 */
const { values } = parseArgs({
  options: {
    pictures: { type: 'boolean' },
    small: { type: 'boolean' },
    letters: { type: 'string', default: '1' },
  },
});

installDependencies();
const chromium = values.pictures && findChromium();
if (values.pictures && !chromium) {
  fail('The pictures need Chromium or Chrome: install one, or name it in CHROMIUM.');
}
await exportPhoneApps().catch((error) => fail(error.message));
const env = { ...process.env, PHONE_LETTERS: values.letters };
if (values.small) env.PHONE_SIZE = '360x640';
if (chromium) Object.assign(env, { PHONE_PICTURES: 'build/pictures', CHROMIUM: chromium });
const files = ['android', 'ios'].map((system) => `tests/phone/${system}.test.ts`);
const { code } = await run(
  'node',
  ['--import', 'tsx', '--test', '--test-force-exit', '--test-reporter=spec', ...files],
  { env, show: true },
);
process.exit(code);
