import type { BlockNode } from '@/framework/documents';
import type { PageParts } from '@/state/checkout/page/PageParts';
import { useCheckout } from '@/state/checkout/useCheckout';

import { CustomerPage, PageLoading } from './CustomerPage';

interface CheckoutNode extends BlockNode {
  props?: PageParts;
}

/** Where the customer pays: the web store's own checkout. */
export function Checkout({ props }: CheckoutNode) {
  const { page, view, ...handlers } = useCheckout(props);
  if (!page) return <PageLoading />;
  return (
    <CustomerPage
      {...handlers}
      ref={view}
      uri={page.uri}
      title="Pago"
      earlyScript={page.cookieScript}
      script={page.pageScript}
      lateFailure="Vuelve a intentar: si tu pago alcanzó a hacerse, te lo diremos."
    />
  );
}
