import type { OrderFormLine } from '../types';
import { groupParts } from './joinParts';

test('units of one product stay apart where something else was wished for with them', () => {
  const cake = (uniqueId: string, name: string, sellingPrice = 100) =>
    ({
      id: '12',
      uniqueId,
      seller: '1',
      sellingPrice,
      attachments: [{ name: 'Mensaje', content: { name } }],
    }) as OrderFormLine;
  const groups = groupParts([cake('a', 'Eva'), cake('b', 'Ana'), cake('c', 'Eva', 0)]);
  expect(groups.map((parts) => parts.map(({ uniqueId }) => uniqueId))).toEqual([['a', 'c'], ['b']]);
});
