/*
 * Reads one SKU from the catalogue, with the app's keys and the shopper's cookies in the headers.
 * A refusal, a failing status and a broken connection all end the same way: logged, and answered
 * with undefined.
 */
import { cookieJar } from '@/device/cookies';
import { httpRequest } from '@/device/http';
import { commerceConfig } from '@/framework/config/commerceConfig';

import { shopperCookies } from '../session/shopperCookies';
import type { WarrantySku } from './types';

/** The catalogue's record of the SKU that a warranty is sold as; nothing when it can't be read. */
export async function getProductWarrantyInfo(id: string): Promise<WarrantySku | undefined> {
  const { domain, ...keys } = commerceConfig.variables;
  try {
    // The id is encoded to stay one segment of the path: "a/b" is sent as "a%2Fb".
    const answer = await httpRequest(
      `${domain}/api/catalog_system/pvt/sku/stockkeepingunitbyid/${encodeURIComponent(id)}`,
      {
        cookies: 'omit',
        headers: {
          Accept: 'application/vnd.vtex.ds.v10+json',
          'Content-Type': 'application/json',
          'X-VTEX-API-AppKey': keys['X-VTEX-API-AppKey'] ?? '',
          'X-VTEX-API-AppToken': keys['X-VTEX-API-AppToken'] ?? '',
          Cookie: shopperCookies(await cookieJar.get(domain)),
        },
      },
    );
    const record = await answer.json();
    // A refusal is recognised by the code in its body. It is checked before the status so that the
    // log gets the catalogue's own message.
    if (record.code === 'GenericError') throw new Error(record.message);
    if (!answer.ok) throw new Error(`HTTP error! status: ${answer.status}`);
    return record;
  } catch (error) {
    console.error('error in catch ', error);
    return undefined;
  }
}
