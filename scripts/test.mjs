import { existsSync, mkdirSync, readFileSync, readdirSync, rmSync } from 'node:fs';
import { join } from 'node:path';

import { findChromium } from './chromium.mjs';
import { buildWebApp, fail, installDependencies, quietToolkit, run } from './prepare.mjs';

/**
 * Everything that must hold before a change lands. With --quick only what needs no built app: the part
 * that one runs while writing code.
 */
const quick = process.argv.includes('--quick');
const output = join('build', 'test');
const totals = { passed: 0, failed: 0 };

async function step(name, work) {
  const start = Date.now();
  const { passed = 0, failed, report = '' } = await work();
  totals.passed += passed;
  totals.failed += failed;
  const seconds = ((Date.now() - start) / 1000).toFixed(1);
  console.log(`${failed ? '✗' : '✓'} ${name} (${seconds} s)`);
  if (failed) console.log(report);
}

/** A check that holds or doesn't. */
const check = (name, command, args, options) =>
  step(name, async () => {
    const { code, output: report } = await run(command, args, options);
    return code === 0 ? { passed: 1, failed: 0 } : { failed: 1, report };
  });

const unitTests = () =>
  step('unit and component tests', async () => {
    const file = join(output, 'jest.json');
    rmSync(file, { force: true });
    const { code, output: report } = await run('jest', [
      '--json',
      `--outputFile=${file}`,
      '--silent',
    ]);
    const result = existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : undefined;
    const failed = (result?.numFailedTests ?? 0) + (result?.numRuntimeErrorTestSuites ?? 0);
    return {
      passed: result?.numPassedTests ?? 0,
      failed: failed || (code === 0 ? 0 : 1),
      report: report.replace(/^\{"num.*$/m, ''),
    };
  });

const journeys = (chromium) =>
  step('journeys in a browser', async () => {
    const folder = join('tests', 'journeys');
    const files = readdirSync(folder).filter((name) => name.endsWith('.test.ts'));
    const { code, output: report } = await run(
      'node',
      [
        '--import',
        'tsx',
        '--test',
        '--test-reporter=tap',
        '--test-timeout=120000',
        ...files.map((name) => join(folder, name)),
      ],
      { env: { ...process.env, CHROMIUM: chromium } },
    );
    const count = (word) => Number(report.match(new RegExp(`^# ${word} (\\d+)`, 'm'))?.[1] ?? 0);
    return { passed: count('pass'), failed: count('fail') || (code === 0 ? 0 : 1), report };
  });

installDependencies();
mkdirSync(output, { recursive: true });
const chromium = quick ? undefined : findChromium();
if (!quick && !chromium) {
  fail('The journeys need Chromium or Chrome: install one, or name it in the variable CHROMIUM.');
}

await Promise.all([
  check('types', 'tsc', ['--noEmit', '-p', '.']),
  check('lint', 'eslint', ['.', '--max-warnings=0']),
  check('format', 'prettier', ['--check', '.']),
  check('import borders', 'depcruise', ['src', 'store-server', 'tests', 'index.ts']),
  unitTests(),
]);
if (!quick) {
  await Promise.all([buildWebApp(), buildWebApp({ forDevelopers: true })]);
  await journeys(chromium);
  const phones = ['export', '-p', 'android', '-p', 'ios', '--output-dir', join('build', 'phones')];
  await check('Android and iOS bundles', 'expo', phones, { env: quietToolkit });
}

console.log(`\n${totals.passed} passed, ${totals.failed} failed`);
process.exit(totals.failed ? 1 : 0);
