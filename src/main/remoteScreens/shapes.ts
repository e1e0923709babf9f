import type { JsonRecord } from '@/framework/documents';
import type { Shape } from '@/framework/utilities/ofShape';

const productList = { orderBy: { options: [{ name: 'text', value: 'text' }] } };

/** What `props` hold that cost a screen its content or its way back if they had another form. */
export const shapes: Partial<Record<string, Shape<JsonRecord>>> = {
  'header-custom': { headerTitle: 'text', subTitle: 'text' },
  'know-more-qp': { menuItems: [{ button: 'text', title: 'text', content: 'text' }] },
  'product-list': productList,
  'product-list-refactor': productList,
};
