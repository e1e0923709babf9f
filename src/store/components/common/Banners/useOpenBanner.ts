import { useCommons } from '@/framework/commerce/useCommons';
import { listLink } from '@/framework/links/listLink';
import { openAddress } from '@/framework/links/openAddress';
import { hasRoute } from '@/framework/navigation/linkTo';
import { isExpressActive } from '@/state/store/activeSalesChannel';

/** Opens where a banner leads: a list of the store that the customer is in, or a page outside the app. */
export function useOpenBanner() {
  const { Navigation, StateMachine } = useCommons();
  return (link?: string, title?: string, isOutside = false): void => {
    if (isOutside || /http/.test(String(link))) {
      openAddress(String(link ?? '')).catch((error) =>
        console.warn('Error al abrir la URL: ', error),
      );
    } else {
      const path = listLink(link, title, isExpressActive(StateMachine));
      // Pages such as those of the loyalty programme are there once, for both stores.
      const common = listLink(link, title, false);
      Navigation.linkTo(hasRoute(common) && !hasRoute(path) ? common : path);
    }
  };
}
