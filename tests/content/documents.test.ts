/*
 * Runs findMistakes over the content that ships with the app and expects an empty list, then shows
 * that the same function does report faults. For the second part a small sound Content refers only
 * to names that it holds itself. Each row of the table replaces one or two of its top-level parts
 * and names the message that must follow. A separate test compares the path prefixes in the
 * Android intent filters with the first segments of the paths of the top-level screens.
 */
import { buildSchema } from 'graphql';

import blocks from '@/content/blocks';
import { rawHooks } from '@/content/hooks';
import customQueries from '@/content/queries/customQueries';
import { vtexDefaultQueries } from '@/content/queries/vtexDefaultQueries';
import { routes } from '@/content/routes';
import { sharedComponents } from '@/content/sharedComponents';
import { styles } from '@/content/styles';
import theme from '@/theme';
import type { BlockNode, ExecStep, RouteTree } from '@/framework/documents';
import { machine } from '@/state/machines/machine';

import { schema } from '../../store-server/platform/graphql';
import { findMistakes } from './mistakes/findMistakes';
import type { Content } from './mistakes/types';

/**
 * In queries the custom documents are spread last, so one with the name of a default document
 * replaces it, and only the one that wins is examined.
 */
const shipped: Content = {
  routes,
  blocks,
  rawHooks,
  queries: { ...vtexDefaultQueries, ...customQueries },
  styles,
  theme,
  machine,
  sharedComponents,
  schema,
};

test('the documents that ship with the app name nothing that nobody knows', () => {
  // Comparing with an empty array, not counting, makes a failure print each message along with its
  // place.
  expect(findMistakes(shipped)).toEqual([]);
});

test('Android hands over links to all screens, and of the checkout to single pages alone', () => {
  // A static import of the config would run before this assignment, so the module is required only
  // once the variable has its value.
  process.env.NORVANTA_WEB_STORE = 'https://www.store.example';
  const { default: config } =
    jest.requireActual<typeof import('../../app.config')>('../../app.config');
  const data = config.android?.intentFilters?.flatMap((filter) => filter.data ?? []) ?? [];
  // Takes the first run of characters other than a slash: "/checkout/x" gives "checkout", "home"
  // gives "home", and "/" or a missing path gives undefined.
  const beginningOf = (path?: string) => /[^/]+/.exec(path ?? '')?.[0];
  const handedOver = data.map(({ pathPrefix }) => beginningOf(pathPrefix));
  const opened = Object.values(routes.screens).map(({ path }) => beginningOf(path));
  // Several filters or screens may share a beginning, so duplicates are folded, and the undefined
  // ones are dropped before sorting.
  const sorted = (names: unknown[]) => [...new Set(names)].filter((name) => !!name).sort();
  // Filter data without a pathPrefix yields undefined and drops out, so the checkout is added by
  // hand. A screen with a new beginning fails here until a filter has its prefix, and so does a
  // prefix that no screen begins with.
  expect(sorted([...handedOver, 'checkout'])).toEqual(sorted(opened));
});

describe('each mistake is told with its place', () => {
  const block = { children: [{ componentName: 'title' }] };
  const page = (path: string) => ({ type: 'Component', path });
  // The parts depend on each other: the screen home needs the block "store.home", its node needs
  // ui.title, "{spacing[1]}" needs the second entry of theme.spacing, and the query needs the
  // fields of the schema. Renaming one of them here means changing its counterpart and the rows
  // below.
  const sound: Content = {
    routes: { rootType: 'Stack', initialRouteName: 'home', screens: { home: page('home') } },
    blocks: { 'store.home': block },
    rawHooks: { hooks: [{ name: 'useCart', exec: [{ name: 'useCart' }] }] },
    queries: { cart: '{ cart { id } }' },
    styles: { 'styles.card': { box: { margin: '{spacing[1]}' } } },
    theme: { spacing: [0, 4], fontSize: [], fonts: {}, palette: { type: 'main' } },
    machine: {
      cart: {
        config: {
          id: 'cart',
          initial: 'open',
          context: {},
          states: { open: { on: { CLEAR: {} } } },
        },
      },
    },
    sharedComponents: {
      ui: { title: () => null },
      icons: { HomeIcon: () => null },
      utils: { Date: { Format: () => '' } },
    },
    schema: buildSchema('type Query { cart: Cart } type Cart { id: ID }'),
  };
  // The empty node in front puts the tested one at children[1], so the expected messages also
  // prove that the index is counted.
  const withNode = (node: BlockNode) => ({ blocks: { 'store.home': { children: [{}, node] } } });
  const withSteps = (...exec: ExecStep[]) => ({ rawHooks: { hooks: [{ name: 'useCart', exec }] } });
  // Both blocks are supplied, so a screen named offers isn't reported for lacking one. The given
  // screens are spread after home and may replace it, yet home keeps its first place in the order.
  const withScreens = (screens: RouteTree['screens']) => ({
    routes: { ...sound.routes, screens: { home: page('home'), ...screens } },
    blocks: { 'store.home': block, 'store.offers': block },
  });

  // Many rows miss a sound name by a letter or by its case, such as "CLEAN" for CLEAR or
  // "Date.format" for Date.Format. In the row with ":home" and ":offer", the link to offers is
  // "/offer", since the colon is stripped to fill in the parameter. The path ":home" takes any
  // single segment and comes first, so that link opens home.
  test.each<[string, Partial<Content>]>([
    ['routes › home: there is no block "store.home"', { blocks: {} }],
    [
      'blocks › store.offers: no route shows it',
      { blocks: { ...sound.blocks, 'store.offers': block } },
    ],
    [
      'routes › offers: its link /offer opens home',
      withScreens({ home: page(':home'), offers: page(':offer') }),
    ],
    [
      'routes › offers › tabBarIconName: there is no icon "Home"',
      withScreens({ offers: { ...page('offers'), options: { tabBarIconName: 'Home' } } }),
    ],
    [
      'blocks › store.home › children[1] › componentName: there is no component "Title"',
      withNode({ componentName: 'Title' }),
    ],
    [
      'blocks › store.home › children[1] › props › style: there is no sheet "cards"',
      withNode({ props: { style: 'cards' } }),
    ],
    [
      'blocks › store.home › children[1] › props › context: the block doesn\'t import "useCart"',
      withNode({ props: { context: 'useCart' } }),
    ],
    [
      'blocks › store.home › children[1] › props › href: no route takes the link "offers/1"',
      withNode({ props: { href: 'offers/1' } }),
    ],
    [
      "blocks › store.home › children[1] › props › since: JSON can't hold it: undefined",
      withNode({ props: { since: undefined } }),
    ],
    [
      'blocks › store.home › importContext[0]: there is no hook "useCarts"',
      { blocks: { 'store.home': { ...block, importContext: ['useCarts'] } } },
    ],
    [
      'hooks › useCart › exec[0] › onError[0]: there is no helper "Date.format"',
      withSteps({ name: 'useCart', onError: [{ name: 'Date', function: 'format' }] }),
    ],
    [
      'hooks › useCart › exec[0]: "cart" has no event "CLEAN"',
      withSteps({ name: 'StateMachine', function: 'send', params: ['cart', 'CLEAN'] }),
    ],
    [
      'hooks › useCart › exec[0]: "cart" has no state "closed"',
      withSteps({
        name: 'StateMachine',
        function: 'listener',
        params: [
          'cart',
          'closed',
          { function: 'send', params: ['cart', 'CLEAR'] },
          { waitFor: 'CLEAR' },
        ],
      }),
    ],
    [
      'hooks › useCart › exec[0]: no route takes the link "/offers"',
      withSteps({ name: 'Navigation', function: 'linkTo', params: ['/offers'] }),
    ],
    [
      'hooks › useCart › exec[0]: no step leaves a result under "useCarts"',
      withSteps({ name: 'useCart', dependsOn: 'useCarts' }),
    ],
    [
      'hooks › useCart › fetchOptions › query: there is no GraphQL document "carts"',
      { rawHooks: { hooks: [{ name: 'useCart', exec: [], fetchOptions: { query: 'carts' } }] } },
    ],
    [
      'queries › cart: Cannot query field "name" on type "Cart".',
      { queries: { cart: '{ cart { name } }' } },
    ],
    [
      'styles › styles.card › margin: the theme has no "spacing[9]"',
      { styles: { 'styles.card': { margin: '{spacing[9]}' } } },
    ],
  ])('%s', (mistake, changed) => {
    // The sound content is checked again in each row, so the expected message can only come from
    // the change.
    expect(findMistakes(sound)).toEqual([]);
    // The spread is shallow: a changed part replaces the whole sound one. One change may cause
    // further mistakes, so the message only has to be among them.
    expect(findMistakes({ ...sound, ...changed })).toContain(mistake);
  });
});
