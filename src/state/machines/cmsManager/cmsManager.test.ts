import { startMachine } from '@/framework/machines/startMachine';

import { buildCatalog } from '../../../../store-server/catalog/buildCatalog';
import { drawPicture } from '../../../../store-server/catalog/drawPicture';
import actions from './actions';
import { shippedContent } from './content/shippedContent';
import { cmsManager } from './definition';
import type { CmsManagerContext, CustomFlag, MegaMenuEntry } from './types';

const flag = (id: string, fields?: Partial<CustomFlag>): CustomFlag => ({
  id,
  type: 'product',
  imgUrl: '',
  position: 'top-left',
  dateStart: '2024-01-01',
  dateEnd: '2024-01-31',
  status: true,
  ...fields,
});

function start(fields?: Partial<CmsManagerContext>) {
  const { config } = cmsManager;
  const machine = startMachine(
    { config: { ...config, context: { ...shippedContent, ...fields } } },
    actions,
  );
  return { context: machine.state().context as CmsManagerContext, send: machine.send };
}

describe('the custom flags', () => {
  afterEach(() => jest.useRealTimers());

  test.each([
    ['2024-01-01T00:00:00Z', ['a', 'b']],
    ['2024-01-31T00:00:00Z', ['a', 'b']],
    ['2024-01-31T00:00:00.001Z', []],
    ['2023-12-31T23:59:59.999Z', []],
  ])('at %s', (now, shown) => {
    jest.useFakeTimers({ now: new Date(now) });
    const { context, send } = start({
      customFlags: [
        flag('a'),
        flag('off', { status: false }),
        flag('b'),
        flag('nowhere', { position: 'constructor' }),
        flag('someday', { dateEnd: 'soon' }),
      ],
    });
    send({ type: 'FILTER_DATA' });
    const { 'top-left': topLeft, ...others } = context.flagsFiltered;
    expect(topLeft.map(({ id }) => id)).toEqual(shown);
    expect(others).toEqual({ 'top-rigth': [], 'bottom-left': [], 'bottom-rigth': [] });
  });

  test('are forgotten by a reset, which leaves the shipped logos as they are for the next one', () => {
    const { context, send } = start({
      customFlags: [flag('a')],
      flagsFiltered: { ...shippedContent.flagsFiltered, 'top-left': [flag('a')] },
    });
    for (const round of [1, 2]) {
      context.tCardPromotionFlags.tabladepreciostcn = `changed ${round}`;
      send({ type: 'RESET' });
      expect(context).toEqual({ ...shippedContent, customFlags: [] });
    }
  });
});

describe('the shipped content', () => {
  test('names pictures that the local store has', () => {
    const links = JSON.stringify(shippedContent).matchAll(/"http[^"]+\/_pictures\/([^"]+)\.svg"/g);
    const names = [...links].map(([, name]) => name!);
    expect(names).toContain('menu-supermercado');
    expect(names.filter((name) => !drawPicture(name))).toEqual([]);
  });

  test('has no flag that shows today', () => {
    const { context, send } = start();
    send({ type: 'FILTER_DATA' });
    expect(context.flagsFiltered).toEqual(shippedContent.flagsFiltered);
  });

  test.each([
    ['megaMenu', false],
    ['megaMenuVrumo', true],
  ] as const)('leads from %s to goods that the store sells', (menu, isExpress) => {
    const { products, expressProducts } = buildCatalog(1);
    const isSold = (path: string) => {
      const slugs = path.split('/').slice(1);
      return (isExpress ? expressProducts : products).some(({ categories }) =>
        slugs.every((slug, level) => categories[level]?.slug === slug),
      );
    };
    const pathsOf = ({ path, children = [] }: MegaMenuEntry): string[] => [
      ...(path ? [path] : []),
      ...children.flatMap(pathsOf),
    ];
    const { departments } = shippedContent[menu];
    expect(departments).toHaveLength(17);
    const paths = departments.flatMap(pathsOf);
    expect(paths).toContain('plp-search/supermercado/desayuno/lacteos');
    expect(paths.filter((path) => !isSold(path))).toEqual([]);
  });
});
