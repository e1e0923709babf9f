import type { Address } from '../machines/geoManager/definition';
import { askChain } from '../session/askChain';

/** What somebody is about to buy, and where it goes. */
interface CheckoutWish {
  userId: string;
  itemId: string;
  category_l1: string;
  category_l2: string;
  category_l3: string;
  postalCode: string;
  geoCoordinates: Address['geoCoordinates'];
}

/** The ids of products that go with what the customer is about to pay; nothing when the service gives none. */
export async function getPersonalizeCheckout(wish: CheckoutWish): Promise<string[] | undefined> {
  const answer = await askAnyway('/v1/api/personalizeservice/graph-model-recommendations', {
    body: { request: { ...wish, country: 'COL' } },
  });
  if (!answer) return undefined;
  console.log('response recommended checkout ', answer);
  return answer.recommendations?.productList ?? [];
}

/** The two collections whose products are paid for to be shown before the checkout. */
export async function getCategoriesSponsoredProducts(): Promise<
  { collection1: string; collection2: string } | undefined
> {
  const answer = await askAnyway('/app/file/settings?cache=1', {
    cookies: () => 'VtexWorkspace=master%3A-',
  });
  const { collection = '', secondCollection = '' } = answer?.cravings ?? {};
  return answer && { collection1: collection, collection2: secondCollection };
}

async function askAnyway(...request: Parameters<typeof askChain>): Promise<any> {
  const reply = await askChain(...request);
  if (reply.came === 'answer') return reply.answer;
  console.warn('Error retrieving recommended products in checkout - Personalize', reply);
  return undefined;
}
