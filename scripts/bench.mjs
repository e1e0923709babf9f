import { mkdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { findChromium } from './chromium.mjs';
import {
  buildWebApp,
  exportPhoneApps,
  fail,
  installDependencies,
  quietToolkit,
  run,
} from './prepare.mjs';

/** Counts, and measures side by side in one run of one browser: both say the same on any machine. */
installDependencies();
const chromium = findChromium();
if (!chromium) fail('The bench needs Chromium or Chrome: install one, or name it in CHROMIUM.');

async function bundle(name, output) {
  const files = ['--entry-file', join('tests', 'bench', name), '--bundle-output', output];
  const build = await run(
    'expo',
    ['export:embed', '--platform', 'web', '--dev', 'false', ...files],
    { env: quietToolkit },
  );
  if (build.code !== 0) fail(build.output);
}

/** What a measurement that runs by itself prints. */
async function measure(name, ...args) {
  const { code, output } = await run('tsx', [join('tests', 'bench', name), ...args], {
    env: { ...process.env, CHROMIUM: chromium },
  });
  if (code !== 0) fail(output);
  return JSON.parse(output.trim().split('\n').at(-1));
}

mkdirSync('build', { recursive: true });
await exportPhoneApps().catch((error) => fail(error.message));
const starts = await measure('start.ts');
const line = (...columns) =>
  console.log(columns.map((column) => String(column).padStart(10)).join(''));
console.log("From the app's opening on a phone to the home's first product:");
for (const [screens, { customer, guest }] of Object.entries(starts)) {
  line('customer', 'guest', `  on ${screens} screens`);
  for (const [name, count] of Object.entries(customer)) line(count, guest[name], `  ${name}`);
}

console.log('What customers wait for on a phone:');
const answers = await run('tsx', [join('tests', 'bench', 'answers.ts')], { show: true });
if (answers.code !== 0) process.exit(1);

const opened = await measure('productPage.ts', '9', await buildWebApp());
console.log("From the tap on a card to the product's page, to a bare screen with the same texts:");
for (const tap of ['first', 'later']) {
  const [page, bare] = [opened.page[tap], opened.bare[tap]];
  console.log(
    `  ${tap} ${(page.ms / bare.ms).toFixed(2)} (${page.ms.toFixed(0)} ms to ${bare.ms.toFixed(0)} ms; ${page.components} components to ${bare.components})`,
  );
}
console.log(
  "Components that draw again on a product's page, without its header and bar, for a change of the cart:",
);
console.log(`  ${opened.redrawn}`);

const screens = join('build', 'bench.js');
await bundle('page.tsx', screens);

const { chromium: browsers } = await import('playwright-core');
const browser = await browsers.launch({ executablePath: chromium });
const page = await browser.newPage({ viewport: { width: 360, height: 640 } });
await page.addInitScript({ path: join('tests', 'bench', 'countDraws.js') });
await page.route('http://bench.localhost/', (request) =>
  request.fulfill({ contentType: 'text/html', body: '<div id="root"></div>' }),
);
await page.goto('http://bench.localhost/');
await page.addScriptTag({ content: readFileSync(screens, 'utf8') });

const { first, again } = await page.evaluate(() => window.compareScreens(100));
const unread = await page.evaluate(() => window.countRedraws(0));
const read = await page.evaluate(() => window.countRedraws(3));
const carts = await page.evaluate(() => window.compareCarts(20));
const writes = await page.evaluate(() => window.countWrites());
await browser.close();

const ratio = ({ byHand, byEngine }) =>
  `${(byEngine / byHand).toFixed(2)} (${byEngine.toFixed(1)} ms to ${byHand.toFixed(1)} ms)`;
console.log('A screen of 200 nodes, drawn from its document, to the same screen written by hand:');
console.log(`  first draw ${ratio(first)}`);
console.log(`  redraw of every node ${ratio(again)}`);
console.log('Components that draw again when a machine changes:');
console.log(`  ${unread} where no visible component reads it`);
console.log(`  ${read} where three do, with what these consist of`);
console.log(
  'From the tap that adds a product until the screen shows it, in a cart of 200 lines to one of 5:',
);
console.log(
  `  ${(carts.full / carts.small).toFixed(2)} (${carts.full.toFixed(3)} ms to ${carts.small.toFixed(3)} ms)`,
);
console.log('Writes of the storage for a change of the cart:');
for (const [change, count] of Object.entries(writes)) console.log(`  ${count} for ${change}`);
