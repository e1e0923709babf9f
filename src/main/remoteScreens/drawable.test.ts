import { drawable } from './drawable';

test.each([
  ['a notice', [], true],
  ['what is left of a newer version’s screen', [{ componentName: 'next-shelf' }], false],
])('a title alone is %s', (_, others, isShown) => {
  jest.spyOn(console, 'error').mockImplementation();
  const title = { componentName: 'title-vrumo', props: { title: 'Vrumo vuelve mañana' } };
  const children = [{ componentName: 'header' }, title, ...others];
  expect(Object.keys(drawable({ 'store.home_vrumo': { children } }))).toHaveLength(isShown ? 1 : 0);
});
