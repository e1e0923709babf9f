import { StorePage } from './StorePage';
import type { WebViewNode } from './WebViewComponent';

/** The questions and answers, which the page draws one after the other: links that come later go nowhere too. */
export function WebViewComponentFAQ({ props }: WebViewNode) {
  return <StorePage {...props} stopsLaterLinks />;
}
