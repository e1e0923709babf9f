import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';

import { useCommons } from '@/framework/commerce/useCommons';
import type { StateMachineAccess } from '@/framework/machines/stateMachineAccess';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { useHasBeenSeen } from '@/framework/screens/FirstSight';
import { useBeforePaint } from '@/framework/screens/useBeforePaint';
import { traceScreenMount } from '@/framework/telemetry/traceScreenMount';
import { timeAtAddress } from '@/state/address/rememberDelivery';
import { findBySku, findSkusSoldIn, skusOf } from '@/state/catalog/catalogRequests';
import { measureHooks } from '@/state/catalog/measureHooks';
import { readPlace } from '@/state/catalog/readPlace';
import { useProductPages } from '@/state/catalog/useProductPages';
import { readShopper } from '@/state/recommendations/readShopper';
import { isExpressSelling } from '@/state/store/admitToExpress';

import { isLiquors } from './findMostPopular';
import { findShelfProducts } from './findShelfProducts';
import { reportShelf } from './shelfReports';
import type { ShelfWish } from './types';

const pageSize = 9;
/** Fewer products than this look like a mistake of the catalogue. */
const fewest = 3;
const attempts = 4;
const pause = 1000;
/** How long the home waits: by then a new address has reached the platform, and with it what is sold there. */
const homeDelay = 4000;

const component = 'ProductListShowCase';

/** The products of a shelf, and what it takes to get them. `onEmpty` hears that there are none. */
export function useShelf(wish: ShelfWish, onEmpty: () => void) {
  const { StateMachine, Navigation } = useCommons();
  const { hooks } = useExtension();
  const { postalCode, geoCoordinates } =
    StateMachine.getData('geoManager')?.context.addAddressForm ?? {};
  /** A whole city has one postal code, but several shops serve it. */
  const destination = postalCode && [postalCode, geoCoordinates].join();
  /** Until there is an answer that counts, or no attempt is left. */
  const [isTrying, setIsTrying] = useState(true);
  const nextAttempt = useRef<ReturnType<typeof setTimeout>>(undefined);

  const measured = () => {
    const popular = 'ProductListShowcase_getMostPopularProducts';
    const services = {
      useSearch: 'ProductListShowcase_useSearch',
      useProductsByIdentifierSC: 'ProductListShowcase_useProductsByIdentifierSC',
      useGetMostPopular: isLiquors(wish) ? `${popular}_Liquors` : popular,
      useProductsByIdentifier: 'ProductListShowcase_useProductsByIdentifier_MostPopular',
    };
    return measureHooks(hooks, services, component, readShopper(StateMachine).user);
  };

  const pages = useProductPages({
    size: pageSize,
    async load({ from, to, show }) {
      const place = readPlace(Navigation.route()?.params);
      const shopper = readShopper(StateMachine);
      const range = { from, to, show };
      const reply = await findShelfProducts(measured(), wish, place, shopper, range);
      if (reply.came !== 'answer') {
        const description = reply.reason ?? 'Fallo en carga de productos';
        reportShelf('DATA_FETCH_ERROR', shopper.user, { description });
      }
      return reply;
    },
    findExpress(products) {
      const channel = expressChannelFor(wish, StateMachine);
      return channel ? findSkusSoldIn(measured(), channel, skusOf(products)) : undefined;
    },
    findBySku: (skuIds) => findBySku(hooks, skuIds),
  });

  async function load(kind: 'first' | 'more', attempt = 1): Promise<void> {
    const answer =
      kind === 'first'
        ? pages.reload({ keep: true, isAsLong: !wish.isMostPopular })
        : pages.failed
          ? pages.retry()
          : pages.loadMore();
    if (!answer) return;
    clearTimeout(nextAttempt.current);
    setIsTrying(true);
    const page = await answer;
    if (page === 'dropped') return;

    const { user } = readShopper(StateMachine);
    const isFirst = kind === 'first';
    if (page === 'failed') {
      console.warn(`Error loading shelf ${attempt}, retrying...`);
    } else if (isFirst && page.products.length === 0 && !wish.isMostPopular) {
      reportShelf('NO_PRODUCTS_FOUND', user);
      return onEmpty();
    } else if (isFirst && page.products.length < fewest) {
      reportShelf('LOW_PRODUCT_COUNT', user);
    } else {
      return setIsTrying(false);
    }
    if (attempt === attempts) return setIsTrying(false);
    nextAttempt.current = setTimeout(() => load(kind, attempt + 1), pause);
  }

  const loadedFor = useRef<string>(undefined);
  const start = () => {
    loadedFor.current = destination;
    const { user } = readShopper(StateMachine);
    const begin = () => load('first');
    traceScreenMount('ProductListShowcase', begin, 4000, 'LOW', user?.email, user?.id, component);
  };

  // The request is on its way while the screen is painted.
  useBeforePaint(start);
  useEffect(() => () => clearTimeout(nextAttempt.current), []);

  const isHome = Navigation.route()?.name === 'home';
  /** Loads the products again if need be. False means that it must be called again later. */
  const refresh = useEffectEvent((): boolean => {
    const isNewAddress = destination !== loadedFor.current;
    // Loads that begin anew each time would never end on a slow network.
    if (pages.loading && !isNewAddress) return false;
    // A customer who has scrolled on would lose their place.
    const hasGrown = !wish.isMostPopular && pages.products.length > pageSize;
    if (!hasGrown || isNewAddress) start();
    return true;
  });
  const hasBeenSeen = useHasBeenSeen();
  useEffect(() => {
    // Only a screen that has been in front: the home is what sends the address to the platform.
    if (!destination || !hasBeenSeen) return;
    const isNewAddress = destination !== loadedFor.current;
    if (!isHome && !isNewAddress) return;
    // A shelf below other screens may hear of the address only after the delay: then it loads at once.
    if (isNewAddress && timeAtAddress() >= homeDelay) return void refresh();
    const timer = setInterval(() => refresh() && clearInterval(timer), homeDelay);
    return () => clearInterval(timer);
  }, [isHome, destination, hasBeenSeen]);

  const { products, mayBeExpress } = pages;
  // Only what is loaded decides anew: buttons that come or go at any other time would move the shelf.
  const leadsToExpress = useMemo(
    () => isExpressSelling() && mayBeExpress(products),
    [products, mayBeExpress],
  );
  return {
    ...pages,
    isTrying,
    /** Whether its cards lead to the express store, or may do so soon. */
    besideExpress:
      products.length > 0
        ? leadsToExpress
        : isExpressSelling() && !!expressChannelFor(wish, StateMachine),
    loadMore() {
      if (!pages.failed) load('more');
    },
    retry: () => load(pages.failed ?? 'first'),
  };
}

/** Where to ask which of its products the express store sells too. Customers who are there needn't know. */
function expressChannelFor({ isMostPopular }: ShelfWish, machines: StateMachineAccess) {
  const { isExpress, expressChannel } = readShopper(machines);
  return isMostPopular || isExpress ? undefined : expressChannel;
}
