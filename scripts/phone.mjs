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
await exportPhoneApps().catch((error) => fail(error.message));
const env = { ...process.env, PHONE_LETTERS: values.letters };
if (values.small) env.PHONE_SIZE = '360x640';
if (values.pictures)
  Object.assign(env, { PHONE_PICTURES: 'build/pictures', CHROMIUM: findChromium() });
const files = ['android', 'ios'].map((system) => `tests/phone/${system}.test.ts`);
const { code } = await run(
  'node',
  ['--import', 'tsx', '--test', '--test-force-exit', '--test-reporter=spec', ...files],
  { env, show: true },
);
process.exit(code);
