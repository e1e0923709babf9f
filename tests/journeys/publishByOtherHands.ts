import { byOtherHands } from '../content/byOtherHands';

import { importContent } from './importContent';
import { publish, type Shop } from './shopper';

/** Has the app get its screens from people who don't know its code. */
export async function publishByOtherHands(shop: Pick<Shop, 'url' | 'control'>) {
  const { default: blocks } = await importContent('blocks', shop.url());
  await publish(shop, { content: byOtherHands(blocks) });
}
