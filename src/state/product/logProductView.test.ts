import { reduceAnalyticsAppsFlyer } from './logProductView';
import { productWith } from './productFixtures';
import { showSku } from './showSku';

test('the attribution service hears the name of the SKU that is shown', () => {
  const shirt = productWith(['Talla'], {
    s: { values: ['S'], stock: 5, name: 'Talla S' },
    m: { values: ['M'], stock: 5, name: 'Talla M' },
  });
  expect(reduceAnalyticsAppsFlyer(showSku(shirt, shirt.items[1]))).toMatchObject({
    af_content: 'Talla M',
    af_content_id: 'm',
  });
});
