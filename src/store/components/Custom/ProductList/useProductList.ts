import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { useCommons } from '@/framework/commerce/useCommons';
import type { CompiledHooks } from '@/framework/documents';
import { useRenewal } from '@/framework/navigation/useRenewal';
import { readPart, type Reply } from '@/framework/requests/Reply';
import {
  noSponsored,
  putFirst,
  reportImpressions,
  type Sponsored,
  type Winner,
  withoutWinners,
} from '@/state/catalog/auction';
import { findBySku, findSkusSoldIn, searchCatalog, skusOf } from '@/state/catalog/catalogRequests';
import { expressSession } from '@/state/catalog/expressSession';
import { type ParsedPath, parsePath } from '@/state/catalog/parsePath';
import { collectionId, type ListPlace, readPlace } from '@/state/catalog/readPlace';
import { fewestLetters } from '@/state/catalog/fewestLetters';
import type { CatalogSearchParams, NormalizedProduct, ProductPage } from '@/state/catalog/types';
import {
  type LoadedPage,
  type PageRequest,
  useProductPages,
} from '@/state/catalog/useProductPages';
import { expressStore } from '@/state/store/activeSalesChannel';
import { useIsExpress } from '@/state/store/useIsExpress';
import { useSalesPlace } from '@/state/store/useSalesPlace';
import { useShopChanges } from '@/state/store/useShopChanges';

import { logItemList } from './logItemList';
import type { ListSettings } from './types';

/** What the two layouts do differently with one and the same list. */
interface ListRules {
  hooks: CompiledHooks;
  /** What is searched for in place of what the address names. */
  term?: string;
  /** Whether the chosen order also holds for the next list on this screen. */
  keepsSort?: boolean;
  /** Which products are looked up in the express store, whose marks cards show. */
  marked: 'all' | 'sponsored' | 'none';
  /** Whether a search carries the region of the express store's session, besides its channel. */
  sendsRegion?: boolean;
  /** Where the first places are auctioned. It may wait for the products that the list will begin with. */
  ads?: {
    find(place: ParsedPath, search: Promise<Reply<ProductPage>>): Promise<Sponsored>;
    pathOf(place: ParsedPath): string;
  };
  /** Measures each load from the start of the list. */
  measure?(load: () => Promise<LoadedPage | 'failed' | 'dropped'>): unknown;
}

interface Choice {
  index: number;
  opening: object;
  /** It was made here, and not by a link. */
  isOwn?: boolean;
}

/** The products of the place that the screen's address names, as the customer sorts them. */
export function useProductList(settings: ListSettings, rules: ListRules) {
  const { StateMachine, Navigation } = useCommons();
  const route = Navigation.route();
  const isExpress = useIsExpress();
  const express = expressStore(StateMachine);
  const user = StateMachine.getData('authentication')?.context.user;
  const isNewAddress = StateMachine.getData('geoManager')?.context.addAddressForm?.reload;
  const shopChanges = useShopChanges();
  const source = useSalesPlace();
  const loadedFor = useRef(source);

  const { hooks, ads } = rules;
  const term = rules.term?.trim();
  // A blank after a short word ends it: "té " is a search.
  const needsLetters = !!term && rules.term!.length < fewestLetters;
  const tab = settings.selectedTab?.value;
  // A link makes a new record of parameters each time, also when it names the list that is open.
  const opening = useMemo(() => ({ params: route?.params, term, tab }), [route?.params, term, tab]);

  const { options = [] } = settings.orderBy ?? {};
  const [choice, setChoice] = useState<Choice>(() => ({
    index: options.findIndex(({ value }) => value === route?.params?.orderBy),
    opening,
  }));
  const isChosen = rules.keepsSort || choice.opening === opening;
  const sortIndex = isChosen ? choice.index : -1;
  const sort = options[sortIndex];

  const [auction, setAuction] = useState<{ place?: ParsedPath; winners: Winner[] }>(noSponsored);

  async function load({ from, to, isCurrent }: PageRequest): Promise<Reply<LoadedPage>> {
    const input: CatalogSearchParams = {
      ...(term
        ? { term, priceRange: { from: 0, to: 10_000_000 } }
        : placeOf(settings, route?.params)),
      ...(isExpress && (await expressSession(rules.sendsRegion))),
      orderBy: sort?.value,
      from,
      to,
    };
    const search = findPage(hooks, input);
    if (from > 0) {
      return readPart(toPage(await search, from), (page) => ({
        ...page,
        products: withoutWinners(page.products, auction.winners),
      }));
    }

    const place = ads && !isExpress && !term ? parsePath(route?.path, true) : undefined;
    const [reply, sponsored] = await Promise.all([
      search,
      place ? ads!.find(place, search) : noSponsored,
    ]);
    const page = toPage(reply, from);
    if (page.came !== 'answer' || page.answer.products.length === 0 || !isCurrent()) return page;
    setAuction({ place: place ?? undefined, winners: sponsored.winners });
    if (place && sponsored.products.length > 0) {
      reportImpressions(hooks, sponsored.winners, ads!.pathOf(place), user?.id);
    }
    return readPart(page, (organic) => ({
      ...organic,
      products: putFirst(sponsored, organic.products),
    }));
  }

  function findExpress(products: NormalizedProduct[]) {
    if (isExpress || !express || rules.marked === 'none') return undefined;
    const asked =
      rules.marked === 'all' ? products : products.filter(({ isSponsored }) => isSponsored);
    return findSkusSoldIn(hooks, express.sc, skusOf(asked));
  }

  const pages = useProductPages({
    size: settings.quantityPerPage ?? 9,
    load,
    findExpress,
    findBySku: (skuIds) => findBySku(hooks, skuIds),
  });
  const isAhead = useRef(false);
  useRenewal(async () => (needsLetters ? undefined : pages.renew(() => isAhead.current)));
  const { products } = pages;

  const start = useEffectEvent((load = () => pages.reload()) => {
    if (needsLetters) return pages.clear();
    loadedFor.current = source;
    if (isNewAddress) {
      StateMachine.send('geoManager', 'UPDATE-FIRST-GEO', { value: false });
    }
    if (rules.measure) rules.measure(load);
    else load();
  });
  /** Whoever has gone for an address, to buy something further down, finds that again. */
  async function startInPlace() {
    const page = await pages.reload({ keep: true, isAsLong: true });
    if (page === 'failed') pages.clear({ hasFailed: true });
    return page;
  }
  useEffect(() => start(), [opening, sort?.value]);

  const screen = use(NavigationContext);
  const comeBack = useEffectEvent(() => {
    // Another list may have taken the new address up before this one.
    const isOutdated = loadedFor.current !== source || (isNewAddress && pages.total !== undefined);
    if (isOutdated) start(startInPlace);
  });
  useEffect(() => screen?.addListener('focus', () => comeBack()), [screen]);
  // Store and shops may change under an open list, as when the express store closes. It waits a moment: a customer who
  // changes stores to open something is about to leave the list.
  useEffect(() => {
    const timer = setTimeout(() => screen?.isFocused() && comeBack());
    return () => clearTimeout(timer);
  }, [screen, isExpress, shopChanges]);

  // Marks of the express store change the records, but not what is listed.
  const shown = products.map(({ id }) => id).join();
  const logShown = useEffectEvent(() => {
    // A search has no address of its own: the route's is that of the page around it.
    if (!term) logItemList(products, route?.path);
  });
  useEffect(() => logShown(), [shown]);

  return {
    ...pages,
    needsLetters,
    isWaiting: pages.total === undefined && !pages.failed && !needsLetters,
    sortIndex,
    hasSorted: isChosen && !!choice.isOwn,
    noteScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      void (isAhead.current = nativeEvent.contentOffset.y > 0),
    /** The order that the next list begins with. */
    keptSort: rules.keepsSort ? sort?.value : undefined,
    chooseSort: (index: number) => setChoice({ index, opening, isOwn: true }),
    /** What cards tell the auction service when they are tapped. */
    auction: useMemo(
      () => ({ resolvedBidId: auction.winners, parsedPathState: auction.place }),
      [auction],
    ),
  };
}

export type ProductListData = ReturnType<typeof useProductList>;

function placeOf(settings: ListSettings, params?: Record<string, any>): ListPlace {
  const place = readPlace(params);
  return {
    ...place,
    department: settings.selectedTab?.value || settings.department || place.department,
    category: settings.category || place.category,
    subCategory: settings.subCategory || place.subCategory,
    collection: collectionId(settings.collection) || place.collection,
  };
}

/** Asks once more after a refusal: a platform in trouble often has the answer a moment later. */
async function findPage(hooks: CompiledHooks, input: CatalogSearchParams) {
  const reply = await searchCatalog(hooks, input);
  return reply.came === 'refusal' ? searchCatalog(hooks, input) : reply;
}

/** The search may count products that the store doesn't sell any more: a part without any ends the list. */
const toPage = (reply: Reply<ProductPage>, from: number): Reply<LoadedPage> =>
  readPart(reply, ({ products = [], recordsFiltered = 0 }) => ({
    products,
    total: products.length > 0 ? recordsFiltered : from,
  }));
