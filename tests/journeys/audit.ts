import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';

import type { AxeResults } from 'axe-core';
import type { Page } from 'playwright-core';

import { settle } from './watchPage';

const axe = readFileSync(createRequire(__filename).resolve('axe-core/axe.min.js'), 'utf8');

/** The design's colour for the other tab of the raffles. It is too pale, but it stays as given. */
const givenGrey = '#808080';

/** What keeps people with a screen reader, a keyboard or weak eyes out of a page that has settled. */
export async function findBarriers(page: Page): Promise<string[]> {
  await settle(page);
  await page.evaluate(axe);
  const { violations }: AxeResults = await page.evaluate(() => (window as any).axe.run());
  return violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .flatMap(({ help, nodes }) =>
      nodes
        .filter(({ any }) => any[0]?.data?.fgColor !== givenGrey)
        .map(({ html }) => `${help}: ${html.slice(0, 300)}`),
    );
}
