import { shelfFilter, tabFilter } from './shelfFilter';

const levels = { department: 'hogar', category: 'cocina', subCategory: 'ollas', collection: '7' };

test.each([
  [{ type: 'department', value: 'Moda', redirecTo: 'plp-search/moda' }, { department: 'Moda' }],
  [
    { type: 'subCategory', value: '29238', redirecTo: 'plp-search/?collection=29238' },
    { collection: '29238' },
  ],
  [{ type: 'subCategory', value: 'ollas' }, { subCategory: 'ollas' }],
  [{ ...levels, value: 'Moda' }, levels],
  [{ ...levels, type: 'department' }, levels],
])('%j shows %j', (content, filter) => {
  expect(shelfFilter(content)).toEqual(filter);
});

test('a tab names a department unless it says otherwise', () => {
  expect(tabFilter({ text: 'Moda', value: 'moda' })).toEqual({ department: 'moda' });
  expect(tabFilter({ type: 'collection', value: '7' })).toEqual({ collection: '7' });
  expect(tabFilter({ text: 'Ollas', ...levels })).toEqual(levels);
});
