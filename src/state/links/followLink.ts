import { systemName } from '@/device/platform';
import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import { openAddress } from '@/framework/links/openAddress';
import { webStorePath } from '@/framework/links/webStorePath';
import { hasRoute, linkTo } from '@/framework/navigation/linkTo';

import { orderGroupIn } from '../checkout/page/orderGroupIn';
import { isStorePage } from '../checkout/page/webStore';
import { returnFromBank } from '../checkout/returnFromBank';
import type { MegaMenuEntry } from '../machines/cmsManager/types';
import { activeHome, isExpressActive } from '../store/activeSalesChannel';

/**
 * Opens what a link in a text leads to: a product or a list of the store in the app, anything else where the system
 * opens it.
 */
export function followLink(address: string): void {
  const path = appPathOf(address);
  if (path) linkTo(path);
  else leaveToSystem(address);
}

/**
 * The app's path for a page of the web store that the system has handed over, if there is one to open now. iPhones hand
 * over all of its pages: those that only the web store has are left to the browser. Android would hand them over again.
 */
export function takePage(address: string): string | undefined {
  const group = orderGroupIn(address);
  if (group && returnFromBank(group)) return undefined;
  const path = appPathOf(address);
  if (!path && systemName === 'ios' && isStorePage(address)) leaveToSystem(address);
  return path;
}

const leaveToSystem = (address: string) =>
  openAddress(address).catch((error) => console.warn('Error al abrir la URL: ', error));

/** Nothing for other sites, and for pages that only the web store has. */
function appPathOf(address: string): string | undefined {
  if (!isStorePage(address)) return undefined;
  const { origin, pathname, search } = new URL(address);
  if (pathname === '/') return activeHome();
  const group = orderGroupIn(address);
  if (group) return `/order-placed/${group}`;
  if (hasRoute(pathname + search)) return pathname + search;
  const [, first = ''] = pathname.split('/');
  const isProductOrList = pathname.endsWith('/p') || /^\d+$/.test(first) || isDepartment(first);
  // The app's search takes terms in another form.
  const isSearch = search.includes('_q=');
  return isProductOrList && !isSearch
    ? webStorePath(origin + pathname + search, isExpressActive())
    : undefined;
}

/** The menu has all departments, if only by the lists within them. */
function isDepartment(slug: string): boolean {
  const leadsThere = ({ path, department, children = [] }: MegaMenuEntry): boolean =>
    department === slug || path?.split(/[/?]/)[1] === slug || children.some(leadsThere);
  const { context } = useCmsConfigStore.getState();
  return !!context?.megaMenu?.departments?.some(leadsThere);
}
