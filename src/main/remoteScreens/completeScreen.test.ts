import blocks from '@/content/blocks';
import { rawHooks } from '@/content/hooks';
import type { BlockNode } from '@/framework/documents';

import { completeScreen } from './completeScreen';

const complete = (screen: string, ...children: BlockNode[]) =>
  completeScreen(`store.${screen}`, { children }).children;
const completeProps = (screen: string, node: BlockNode) => complete(screen, node)[0]!.props;

test('a screen has all hooks, whatever it names', () => {
  const { importContext } = completeScreen('store.cart.customer', {
    importContext: ['useOrderForm', 'useCartOfTomorrow'],
    children: [],
  });
  expect(importContext).toEqual(rawHooks.hooks.map(({ name }) => name));
});

test('who comes to a code without an address is led back there, once', () => {
  const leadsBack = (...children: BlockNode[]) =>
    complete('signup-third-step', ...children).filter(
      ({ componentName }) => componentName === 'given-address',
    );
  const wayBack = { componentName: 'given-address', props: { first: '/auth/signup/first-step' } };
  expect(leadsBack({ componentName: 'store-form' })).toEqual([wayBack]);
  expect(leadsBack(wayBack)).toEqual([wayBack]);
});

test('a null reads like what is not there, but where it says something', () => {
  const slides = [{ image: '/a.png', href: null }, null];
  expect(
    complete(
      'home',
      { componentName: 'slider', autoplay: null, props: { slides } },
      null as never,
      { componentName: 'stories', props: { storylyId: null, active: null } },
      {
        componentName: 'category-list',
        props: { style: 'category-slider', data: [null, { name: 'Aseo', status: null }] },
      },
      { componentName: 'if-vrumo', props: null as never, children: null as never },
    ),
  ).toEqual([
    { componentName: 'slider', props: { slides: [{ image: '/a.png' }] } },
    { componentName: 'stories', props: { storylyId: null } },
    {
      componentName: 'category-list',
      props: { style: 'category-slider', data: [null, { name: 'Aseo' }] },
    },
    { componentName: 'if-vrumo', props: {} },
  ]);
});

test.each(['Entrar', 7, { componentName: 'image' }])(
  'children that are %j and no list read like none',
  (children) => {
    const node = { componentName: 'if-vrumo', children, childrenNotVrumo: children };
    expect(complete('home', node as never)).toEqual([{ componentName: 'if-vrumo', props: {} }]);
  },
);

test.each([
  ['header-custom', { headerTitle: 7, subTitle: { es: 'Ofertas' } }, { headerTitle: '7' }],
  ['know-more-qp', { menuItems: 'x' }, {}],
  ['know-more-qp', { menuItems: [{ id: 1, content: ['x'] }] }, { menuItems: [{ id: 1 }] }],
  ['product-list-refactor', { orderBy: { options: 7 } }, { orderBy: {} }],
  ['product-list', ['x'], {}],
])('a %s with %j has %j', (componentName, props, sound) => {
  const {
    style: _,
    stylesProductList: __,
    ...found
  } = completeProps('tomorrow', { componentName, props } as never)!;
  expect(found).toEqual(sound);
});

test.each([
  ['the one of our screen of that name', 'home_vrumo', 'category-list', 'category-slider-vrumo'],
  ['the one of most screens', 'tomorrow', 'header-custom', 'header-custom-mainText'],
  ['none, on a plain thing', 'home', 'grid', undefined],
  ['none, where ours name none', 'home', 'stories', undefined],
  ["that of a sign-in's steps", 'login', 'grid', 'sign-in-page'],
])('a sheet that is missing becomes %s', (_, screen, componentName, style) => {
  for (const said of [{}, { style: 'sheet-of-tomorrow' }]) {
    const given = style ? said : {};
    expect(completeProps(screen, { componentName, props: given })).toEqual(style ? { style } : {});
  }
  const own = { style: 'header-plp' };
  expect(completeProps(screen, { componentName, props: own })).toEqual(own);
});

/** The fields that name sheets, from the first node to the last. */
const looksOf = (nodes: BlockNode[]): unknown[] =>
  nodes.flatMap(({ style, styles, props = {}, children = [] }) => [
    [style, styles, props.style, props.stylesProductList],
    ...looksOf(children),
  ]);
const withoutLooks = (node: BlockNode): BlockNode => {
  const { style, ...props } = node.props ?? {};
  return { ...node, props, children: node.children?.map(withoutLooks) };
};

test.each(['login', 'signup-second-step', 'recover.password', 'cart.customer'] as const)(
  'the parts of "%s" look as on our own screen',
  (screen) => {
    const { children } = blocks[`store.${screen}`];
    const found = complete(screen, ...children.map(withoutLooks));
    expect(looksOf(found)).toEqual(looksOf(children));
  },
);

test.each([
  ['order-detail', 'contextCancel', 'useOrderCancellation', 'useCancelOrder'],
  ['order-detail', 'contextCancel', 'useLogout', 'useLogout'],
  ['order-detail', 'contextCancel', undefined, undefined],
  ['product-detail', 'context', undefined, 'useProduct'],
  ['logout', 'context', undefined, 'useLogout'],
  ['delete-account', 'context', undefined, 'useDeleteAccount'],
  ['validate-session', 'context', undefined, 'useLogout'],
  // No hook takes its place, because each of our forms has another one.
  ['store-form', 'context', 'useFormOfTomorrow', 'useFormOfTomorrow'],
])('%s, whose %s is %s, calls %s', (componentName, field, said, called) => {
  const props = said === undefined ? {} : { [field]: said };
  expect(completeProps('order-detail', { componentName, props })?.[field]).toBe(called);
});
