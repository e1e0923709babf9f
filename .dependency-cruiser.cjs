/**
 * The import arrows point one way: device → storefront provider → framework → theme → state → shared
 * components → features → content → gallery. src/main stands above them all. A layer imports itself and those before it.
 */
const layers = [
  'src/device',
  'src/providers',
  'src/framework',
  'src/theme',
  'src/state',
  'src/store/components/common',
  'src/store/components/(?!common/)',
  'src/content',
  'src/gallery',
  'src/main',
];

module.exports = {
  forbidden: [
    ...layers.slice(0, -1).map((layer, index) => ({
      name: `${layer.replace(/[^a-zA-Z/]/g, '')}-imports-upwards`,
      severity: 'error',
      from: { path: `^${layer}`, pathNot: '\\.test\\.tsx?$' },
      to: { path: layers.slice(index + 1).map((above) => `^${above}`) },
    })),
    {
      name: 'circular',
      severity: 'error',
      from: { path: '^(src|store-server)' },
      to: { circular: true, viaOnly: { dependencyTypesNot: ['type-only'] } },
    },
    {
      name: 'app-and-store-server-know-only-addresses',
      severity: 'error',
      from: { path: '^src', pathNot: '\\.test\\.tsx?$' },
      to: { path: '^(store-server|scripts|tests)' },
    },
    {
      name: 'store-server-stands-alone',
      severity: 'error',
      from: { path: '^store-server' },
      to: { path: '^src' },
    },
    {
      name: 'unresolvable',
      severity: 'error',
      from: {},
      to: { couldNotResolve: true },
    },
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    tsPreCompilationDeps: true,
    tsConfig: { fileName: 'tsconfig.json' },
    enhancedResolveOptions: {
      extensions: ['.ts', '.tsx', '.js', '.json'],
      conditionNames: ['import', 'require', 'node', 'default', 'react-native'],
      exportsFields: ['exports'],
    },
  },
};
