import { existsSync, mkdirSync, readFileSync, readdirSync, rmSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { join, relative } from 'node:path';

import { findChromium } from './chromium.mjs';
import { compileForPhones } from './compileForPhones.mjs';
import { exportPhoneApps, exportWebApp, fail, installDependencies, root, run } from './prepare.mjs';

/**
 * Everything that must hold before a change lands. With --quick only what needs no built app: the part
 * that one runs while writing code. With words only the tests whose paths have one of them.
 */
const quick = process.argv.includes('--quick');
/** They may be whole paths, as a shell completes them. */
const words = process.argv
  .slice(2)
  .filter((word) => !word.startsWith('--'))
  .map((word) => relative('', word));
const all = words.length === 0;
const output = join('build', 'test');
const totals = { passed: 0, failed: 0 };

/** Only for what hangs: no command takes a tenth of it on a quiet machine. */
const minutes = 20;

/** Resolves to whether all of the step's work has passed. */
async function step(name, work) {
  const start = Date.now();
  const {
    passed = 0,
    failed = 0,
    report = '',
  } = await work().catch((error) => ({ failed: 1, report: error.message }));
  totals.passed += passed;
  totals.failed += failed;
  const seconds = ((Date.now() - start) / 1000).toFixed(1);
  console.log(`${failed ? '✗' : '✓'} ${name} (${seconds} s)`);
  if (failed) console.log(report);
  return failed === 0;
}

/** A check that holds or doesn't. */
const check = (name, command, args, env) =>
  step(name, async () => {
    const { code, output: report } = await run(command, args, { env, minutes });
    return code === 0 ? { passed: 1 } : { failed: 1, report };
  });

const literally = (text) => text.replace(/\W/g, '\\$&');

const unitTests = () =>
  step('unit and component tests', async () => {
    const file = join(output, 'jest.json');
    // They are looked for in the whole path, where "home" may be a folder around all tests.
    const patterns = words.map((word) => `${literally(root)}.*${literally(word)}`);
    const meant = all ? [] : ['--passWithNoTests', ...patterns];
    rmSync(file, { force: true });
    const { code, output: report } = await run(
      'jest',
      ['--json', `--outputFile=${file}`, '--silent', '--forceExit', ...meant],
      { minutes },
    );
    const result = existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : undefined;
    const failed = (result?.numFailedTests ?? 0) + (result?.numRuntimeErrorTestSuites ?? 0);
    return {
      passed: result?.numPassedTests,
      failed: failed || (code === 0 ? 0 : 1),
      report: report.replace(/^(\{"num|PASS ).*\n?/gm, ''),
    };
  });

const build = (name, work) =>
  step(name, async () => {
    await work({ minutes });
    return { passed: 1 };
  });

/** Walks the journeys of one file. What its tests leave open ends with them. */
const journey = (folder, file, chromium) =>
  step(`${folder}: ${file.replace('.test.ts', '')}`, async () => {
    const { code, output: report } = await run(
      'node',
      ['--import', 'tsx', '--test-force-exit', '--test-reporter=spec', join('tests', folder, file)],
      { env: { ...process.env, CHROMIUM: chromium }, minutes },
    );
    const count = (word) => Number(report.match(new RegExp(`^ℹ ${word} (\\d+)`, 'm'))?.[1] ?? 0);
    const failed = count('fail') + count('cancelled');
    return {
      passed: count('pass'),
      failed: failed || (code === 0 ? 0 : 1),
      // The reporter repeats all failures at its end, without what the servers said meanwhile.
      report: report.split('✖ failing tests:').at(-1),
    };
  });

/** The files of a folder's journeys, as far as they are meant. */
const journeysIn = (folder) =>
  readdirSync(join('tests', folder)).filter((file) => {
    const path = join('tests', folder, file).toLowerCase();
    return (
      file.endsWith('.test.ts') && (all || words.some((word) => path.includes(word.toLowerCase())))
    );
  });

async function journeys(chromium) {
  const testsIn = (folder) =>
    journeysIn(folder).map((file) => () => journey(folder, file, chromium));
  const compilations = ['android', 'ios'].map(
    (system) => () =>
      build(`the phones' compiler: ${system}`, (limit) => compileForPhones(system, limit)),
  );
  const waiting = [...testsIn('phone'), ...(all ? compilations : []), ...testsIn('journeys')];
  const walk = async () => {
    for (let work = waiting.shift(); work; work = waiting.shift()) await work();
  };
  const atOnce = Math.ceil(availableParallelism() / 2);
  await Promise.all(Array.from({ length: atOnce }, walk));
}

installDependencies();
mkdirSync(output, { recursive: true });
const walks = quick ? [] : ['journeys', 'phone'].filter((folder) => journeysIn(folder).length > 0);
const chromium = walks.length > 0 ? findChromium() : undefined;
if (walks.length > 0 && !chromium) {
  fail('The journeys need Chromium or Chrome: install one, or name it in the variable CHROMIUM.');
}

const checks = () => [
  check('types', 'tsc', ['--noEmit', '-p', '.']),
  check('lint', 'eslint', ['.', '--max-warnings=0']),
  check('format', 'prettier', ['--check', '.']),
  check('import borders', 'depcruise', ['src', 'store-server', 'tests', 'index.ts']),
];
const builds = {
  journeys: () => [
    build('the app for browsers', exportWebApp),
    build('the app for developers', (limit) => exportWebApp({ forDevelopers: true, ...limit })),
  ],
  phone: () => [build('the app for phones', exportPhoneApps)],
};

await Promise.all([...(all ? checks() : []), unitTests()]);
if (walks.length > 0) {
  const built = await Promise.all(walks.flatMap((folder) => builds[folder]()));
  if (!built.includes(false)) await journeys(chromium);
}
if (totals.passed + totals.failed === 0) fail(`No test has ${words.join(' or ')} in its path.`);

console.log(`\n${totals.passed} passed, ${totals.failed} failed`);
process.exit(totals.failed ? 1 : 0);
