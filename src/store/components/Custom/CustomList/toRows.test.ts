import type { SkuFinding } from '@/state/catalog/lookUpSkus';

import { toRows } from './toRows';

const findings: Record<string, SkuFinding> = { '!': 'failed', '-': 'unsold' };
const rowsOf = (list: string) =>
  toRows(
    [...list].map((sign) => ({ sign, found: findings[sign] })),
    2,
  ).map((row) => row.map(({ sign }) => sign).join(''));

test.each([
  ['abc', ['ab', 'c']],
  ['a-b-', ['ab']],
  ['abc!!!d', ['ab', 'c', '!!!', 'd']],
  ['!-!a', ['!!', 'a']],
  ['--', []],
])('%s', (list, rows) => expect(rowsOf(list)).toEqual(rows));
