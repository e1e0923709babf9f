import { httpRequest } from '@/device/http';
import { commerceConfig } from '@/framework/config/commerceConfig';
import { ask } from '@/framework/requests/ask';
import { readJson } from '@/framework/requests/readJson';
import { nothing, type Reply } from '@/framework/requests/Reply';

import type { OrderDocument } from '../../orders/OrderDocument';
import { meansCancelled } from '../../orders/statusLabels';
import { readTime } from '../../orders/times';
import { isSignedIn } from '../../session/isSignedIn';

/** The phone's clock may be ahead of the platform's. */
const day = 24 * 60 * 60_000;

/** The orders that the customer has placed since a day before then, the newest first. Guests are told nothing. */
export async function ordersSince(time: number): Promise<Reply<OrderDocument[]>> {
  if (!isSignedIn()) return nothing;
  return ask(async (signal) => {
    const read = async (path: string) => {
      const url = `${commerceConfig.variables.domain}/api/oms/user/orders${path}`;
      return readJson(await httpRequest(url, { signal }));
    };
    const { list }: { list: OrderDocument[] } = await read('?page=1');
    const placed = list.filter(
      ({ creationDate, status }) =>
        Number(readTime(creationDate)) >= time - day && !meansCancelled(status),
    );
    return Promise.all<OrderDocument>(placed.map(({ orderId }) => read(`/${orderId}`)));
  });
}
