import { validateVrumoCoverage } from './validateVrumoCoverage';

const seller = { id: '1' };

test.each([
  ['a list of regions', [{ sellers: [] }, { sellers: [seller] }], true],
  ['one region', { id: 'v1.A', sellers: [seller] }, true],
  ['a region without sellers', { id: 'v1.A', sellers: [] }, false],
  ['no region', [], false],
])(
  'the express store delivers where the platform tells of %s: %j',
  async (told, regions, isCovered) => {
    globalThis.fetch = (async () => new Response(JSON.stringify(regions))) as typeof fetch;
    // Each point is asked about once.
    expect(await validateVrumoCoverage([-74, told.length])).toBe(isCovered);
  },
);
