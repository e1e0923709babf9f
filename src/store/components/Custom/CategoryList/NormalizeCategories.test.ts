import NormalizeCategories from './NormalizeCategories';

test('names the departments in capitals and leaves what lies under them', () => {
  const children = [{ id: 2, name: 'Pañales', slug: 'panales' }];
  const baby = { id: 1, name: 'Mundo del bebé', slug: 'bebe', titleTag: 'Bebé', children };
  expect(NormalizeCategories([baby])).toEqual([
    { id: 1, name: 'MUNDO DEL BEBÉ', slug: 'bebe', children },
  ]);
});
