import { commerceConfig } from '@/framework/config/commerceConfig';

/**
 * Carts and orders name their pictures without a protocol, or with `http:`, which phones load nothing from. They get
 * the store's own.
 */
export function pictureUrl(address: string): string {
  const [protocol] = commerceConfig.variables.domain.split('//');
  return address.replace(/^(http:)?(?=\/\/)/i, protocol!);
}
