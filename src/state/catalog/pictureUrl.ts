import { commerceConfig } from '@/framework/config/commerceConfig';

/** Carts and orders leave the protocol out of the addresses of their pictures: it is the store's own. */
export function pictureUrl(address: string): string {
  const [protocol] = commerceConfig.variables.domain.split('//');
  return address.startsWith('//') ? `${protocol}${address}` : address;
}
