import { drawPicture } from '../../../store-server/catalog/drawPicture';
import blocks from '.';

test('the local store has every picture that the screens show', () => {
  const links = JSON.stringify(blocks).matchAll(/\/_pictures\/([^"]+)\.svg"/g);
  const names = [...links].map(([, name]) => name!);
  expect(names).toContain('campana-despensa');
  expect(names.filter((name) => !drawPicture(name))).toEqual([]);
});
