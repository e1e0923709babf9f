import type { BlockNode } from '@/framework/documents';

import { drawable } from './drawable';

const header = { componentName: 'header' };
const title = {
  componentName: 'title-vrumo',
  props: { isActive: true, title: 'Vrumo vuelve mañana' },
};
const why = { componentName: 'rich-text', props: { text: 'Contamos lo que hay' } };
const shelf = { componentName: 'product-showcase' };
const expressShelf = { componentName: 'if-vrumo', children: [shelf] };

test.each<[string, boolean, BlockNode[]]>([
  ['only a notice', true, [header, title]],
  ['only a button', true, [header, { componentName: 'modal', props: { text: '¿Por qué?' } }]],
  ['a title that isn’t shown', false, [header, { ...title, props: { title: 'Vrumo' } }]],
  ['a title without words', false, [header, { ...title, props: { isActive: true } }]],
  ['a window over nothing', false, [header, { componentName: 'modal', children: [why] }]],
  [
    'a notice that the main store lacks',
    false,
    [header, { componentName: 'if-vrumo', children: [title], childrenNotVrumo: [] }],
  ],
  ['shelves that the main store lacks', true, [header, title, expressShelf]],
  [
    'a title beside a newer version’s shelf',
    false,
    [header, title, { componentName: 'next-shelf' }],
  ],
  ['a notice without the way to the main store', false, [title]],
  ['shelves without it', true, [title, shelf]],
])('an express home of %s is taken: %s', (_, isTaken, children) => {
  jest.spyOn(console, 'error').mockImplementation();
  expect('store.home_vrumo' in drawable({ 'store.home_vrumo': { children } })).toBe(isTaken);
});

test.each<[string, boolean, BlockNode[]]>([
  ['only a notice', true, [header, title]],
  ['a notice beside shelves that it lacks', false, [header, title, expressShelf]],
])('a home of the main store with %s is taken: %s', (_, isTaken, children) => {
  jest.spyOn(console, 'error').mockImplementation();
  expect('store.home' in drawable({ 'store.home': { children } })).toBe(isTaken);
});

test('nobody is shut out of the app by a notice', () => {
  jest.spyOn(console, 'error').mockImplementation();
  expect(drawable({ 'store.walkthrough': { children: [title] } })).toEqual({});
});
