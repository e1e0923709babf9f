import { settings } from '@/device/settings';
import type { JsonRecord } from '@/framework/documents';

import { fields } from './steps';
import { template } from './template';

const service = `${settings.NORVANTA_WEB_STORE}/v1/api/personalizeservice`;

/** Who the recommendation service knows the customer as; `env.id` is empty while nobody is signed in. */
export const useGetUserID = template({
  name: 'useGetUserID',
  fetchOptions: { url: `${service}/users?id={id}`, method: 'GET' },
  requires: ['userId'],
  exec: [{ name: 'useGetUserID' }],
});

const place = ['postalCode', 'geoCoordinates'];
const level = ['category_l1', 'category_l2', 'category_l3', 'filter_level'];
const person = ['userName', 'userDateOfBirth', 'userGender'];

/** Asks for the ids of products that suit the customer, the best first. */
const recommend = <const Name extends string>(name: Name, wishes: JsonRecord = {}) =>
  template({
    name,
    fetchOptions: { url: `${service}/graph-model-recommendations`, method: 'POST' },
    reads: true,
    requires: ['recommendations'],
    exec: [{ name, params: [{ request: { ...fields('userId', ...place, ...level), ...wishes } }] }],
  });

export const useGetMostPopular = recommend('useGetMostPopular');
export const useAlsoViewedRecommender = recommend('useAlsoViewedRecommender', fields(...person));

/** Recommends something beside a product, which `itemId` names by its first SKU. */
const beside = (recommendationType: 'alsoViewed' | 'crossSelling') => ({
  ...fields('itemId'),
  recommendationType,
});
export const useAlsoViewedUpsell = recommend('useAlsoViewedUpsell', beside('alsoViewed'));
export const useCrossellingProducts = recommend('useCrossellingProducts', beside('crossSelling'));
