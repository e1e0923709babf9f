import { useCommons } from '@/framework/commerce/useCommons';
import { listLink } from '@/framework/links/listLink';
import { openAddress } from '@/framework/links/openAddress';
import { isExpressActive } from '@/state/store/activeSalesChannel';

/** Opens where a banner leads: a list of the store that the customer is in, or a page outside the app. */
export function useOpenBanner() {
  const { Navigation, StateMachine } = useCommons();
  return (link?: string, title?: string, isOutside = false): void => {
    if (isOutside) {
      openAddress(String(link ?? '')).catch((error) =>
        console.warn('Error al abrir la URL: ', error),
      );
    } else {
      const isExpress = isExpressActive(StateMachine);
      Navigation.linkTo(listLink(link, title, isExpress));
    }
  };
}
