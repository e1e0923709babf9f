/*
 * Holds stateOfPath to the library's getStateFromPath: for the same link and screens both must
 * give the same state. pathsOf makes paths from a tree of link routes, `variants` bends each of
 * them, and the test compares the two answers for every pair, on the app's own routes and on a
 * tree made to be ambiguous.
 */
import { getStateFromPath } from '@react-navigation/native';

import { routes } from '@/content/routes';

import { getNavigatorLinkingConfig, type LinkPaths } from './getNavigatorLinkingConfig';
import { stateOfPath } from './stateOfPath';

/** Paths of all routes, as they stand there: the name of a variable part serves as its value. */
const pathsOf = (screens: LinkPaths, above = ''): string[] =>
  Object.values(screens).flatMap((entry) => {
    const { path = '', screens: inner = {} } = typeof entry === 'string' ? { path: entry } : entry;
    const own = `${above}/${path}`;
    // Gives each path whole, cut before its first variable part, and again without what stands
    // above it: `all` below `shop` yields "/shop/all" and "/all" among others.
    return [own, own.replace(/\/:.*/, ''), ...pathsOf(inner, own), ...pathsOf(inner)];
  });

/**
 * The escapes turn "home" into "h%6fm%65", and the last two add a part too many and a broken
 * escape.
 */
const variants = [
  (path: string) => path,
  (path: string) => path.slice(1),
  (path: string) => `${path}/`,
  (path: string) => `/${path}//?name=Caf%C3%A9&name=b&orderId=7&screen=cart&empty#here`,
  (path: string) => `${path}?from=/home/home?x`,
  (path: string) => `${path}#here`,
  (path: string) => path.replace(/[aeo]/g, (letter) => `%${letter.charCodeAt(0).toString(16)}`),
  (path: string) => path.toUpperCase(),
  (path: string) => `${path}/more`,
  (path: string) => `${path}/%`,
];

/** Several routes take the same path, and navigators name a first screen below the one that is opened. */
const overlapping: LinkPaths = {
  'all-offers': 'shop/all',
  shop: {
    path: 'shop',
    initialRouteName: 'offers',
    screens: {
      shelf: 'shelf/:name',
      offers: { path: 'offers', alias: [''] },
      all: 'all/:page?/:order?',
      help: {
        path: 'help',
        exact: true,
        initialRouteName: 'answer',
        screens: { questions: { path: '', alias: ['questions'] }, answer: 'questions/:id?' },
      },
      group: { screens: { inner: 'inner', 'shelf-of-all': 'shelf/all' } },
    },
  },
  anything: '*',
};

test.each([
  ['shipped', getNavigatorLinkingConfig(routes)],
  ['overlapping', overlapping],
])('a path opens of the %s routes what the library opens', (_, screens) => {
  const config = { screens };
  // A second object with the same screens, so that nothing kept by one configuration object can
  // serve both calls.
  const same = { screens };
  // A path without variable parts comes out of pathsOf twice, and the set drops the second.
  for (const path of new Set(pathsOf(screens))) {
    for (const variant of variants) {
      const link = variant(path);
      // The link stands on both sides only so that a failure shows which one it was.
      expect([link, stateOfPath(link, config)]).toEqual([link, getStateFromPath(link, same)]);
    }
  }
});
