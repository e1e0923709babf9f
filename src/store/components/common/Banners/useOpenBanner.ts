import { useCommons } from '@/framework/commerce/useCommons';
import { listLink } from '@/framework/links/listLink';
import { isAddress, openAddress } from '@/framework/links/openAddress';
import { isExpressActive } from '@/state/store/activeSalesChannel';

/**
 * Opens where a banner or a title leads: a list of the store that the customer is in, whose path `write` gives, or
 * what the system has for an address.
 */
export function useOpenBanner(write = listLink) {
  const { Navigation, StateMachine } = useCommons();
  return (link?: string, title?: string, isOutside = false): void => {
    const address = String(link ?? '').trim();
    if (isOutside || isAddress(address)) {
      openAddress(address).catch((error) => console.warn('Error al abrir la URL: ', error));
    } else {
      Navigation.linkTo(write(address, title, isExpressActive(StateMachine)));
    }
  };
}
