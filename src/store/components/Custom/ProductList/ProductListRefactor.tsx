import { useMemo } from 'react';

import { useCommons } from '@/framework/commerce/useCommons';
import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import type { Reply } from '@/framework/requests/Reply';
import { traceScreenMount } from '@/framework/telemetry/traceScreenMount';
import { findSponsored, mobilePath, noSponsored } from '@/state/catalog/auction';
import { measureHooks } from '@/state/catalog/measureHooks';
import type { ParsedPath } from '@/state/catalog/parsePath';
import type { ProductPage } from '@/state/catalog/types';
import { isInCoverage } from '@/state/store/admitToExpress';
import { useOpenStore } from '@/state/storeSwitch/useOpenStore';
import { useFootRoom } from '@/store/components/common/Layout/useFootRoom';

import { ListHeader } from './ListHeader';
import { ListPage } from './ListPage';
import { columnsFor } from './ProductGrid';
import { PageSkeleton, ProductSkeletons } from './Skeleton';
import type { ProductListRefactorNode } from './types';
import { useProductList } from './useProductList';

const component = 'ProductListRefactor';

const services = {
  useSearch: 'ProductList_getSearches',
  useCategoryOrSearchAuction: 'ProductList_getSponsoredProducts',
  useProductsByIdentifier: 'ProductList_useProductsById',
  useProductsByIdentifierSC: 'ProductList_useProductsByIdentifier',
};

/** The page of a list with grey shapes while it loads. Its requests are measured. */
export function ProductListRefactor({ props }: ProductListRefactorNode) {
  const extension = useExtension();
  const { StateMachine, Navigation } = useCommons();
  const user = StateMachine.getData('authentication')?.context.user;
  const isCovered = isInCoverage(StateMachine);
  const hasAds = useCmsConfigStore(({ context }) => context?.topSortActive?.isActive);
  // The express store's customers get here too, as from a coupon.
  useOpenStore();
  const isCollection = !!(props.collection || Navigation.route()?.params?.collection);
  const hooks = useMemo(
    () => measureHooks(extension.hooks, services, component, user),
    [extension.hooks, user],
  );

  /** The auction is told which products the sponsored ones will stand among. */
  async function find(place: ParsedPath, search: Promise<Reply<ProductPage>>) {
    const reply = await search;
    const products = reply.came === 'answer' ? reply.answer.products : undefined;
    if (!products?.length) return noSponsored;
    return findSponsored(hooks, {
      ...place,
      opaqueUserId: user?.id,
      products: { ids: products.map(({ id }) => id) },
      page: { type: 'other', pageId: 'mobile' },
    });
  }

  const list = useProductList(props, {
    hooks,
    keepsSort: true,
    marked: isCovered ? 'all' : 'none',
    sendsRegion: true,
    ads: hasAds && !isCollection ? { find, pathOf: mobilePath } : undefined,
    measure(load) {
      const mount = async () => {
        if ((await load()) === 'failed') throw new Error('The list could not be loaded');
      };
      traceScreenMount('ProductList', mount, 4000, 'LOW', user?.email, user?.id, component);
    },
  });

  const columns = columnsFor();
  const atFoot = useFootRoom();
  if (list.isWaiting) return <PageSkeleton columns={columns} />;
  return (
    <ListPage
      // Always a page, and never one row that is moved sideways.
      settings={{ ...props, horizontal: false }}
      list={list}
      columns={columns}
      header={<ListHeader settings={props} list={list} hasSearch />}
      contentContainerStyle={atFoot}
      waiting={<ProductSkeletons count={6} columns={columns} />}
      waitingForMore={<ProductSkeletons count={2} columns={columns} isStill={!list.loading} />}
    />
  );
}
