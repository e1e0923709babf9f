import type { BlockNode } from '@/framework/documents';

import { StorePage, type StorePageProps } from './StorePage';

export interface WebViewNode extends BlockNode {
  props: StorePageProps;
}

/** A legal or help page of the web store. */
export function WebViewComponent({ props }: WebViewNode) {
  return <StorePage {...props} />;
}
